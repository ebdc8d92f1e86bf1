// One path per weight: a package's index would pull all its eighteen files into the bundle.
import { Inter_100Thin } from '@expo-google-fonts/inter/100Thin';
import { Inter_200ExtraLight } from '@expo-google-fonts/inter/200ExtraLight';
import { Inter_300Light } from '@expo-google-fonts/inter/300Light';
import { Inter_400Regular } from '@expo-google-fonts/inter/400Regular';
import { Inter_500Medium } from '@expo-google-fonts/inter/500Medium';
import { Inter_700Bold } from '@expo-google-fonts/inter/700Bold';
import { Inter_900Black } from '@expo-google-fonts/inter/900Black';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';

export const fontFiles = {
  Montserrat: Montserrat_400Regular,
  MontserratMedium: Montserrat_500Medium,
  MontserratBold: Montserrat_700Bold,
  Roboto: Roboto_400Regular,
  RobotoMedium: Roboto_500Medium,
  RobotoBold: Roboto_700Bold,
  // ALS Hauss needs a paid licence; Inter stands in under its names.
  ALSHaussVF: Inter_400Regular,
  ALSHaussBlack: Inter_900Black,
  ALSHaussBold: Inter_700Bold,
  ALSHaussBook: Inter_400Regular,
  ALSHaussLight: Inter_300Light,
  ALSHaussMedium: Inter_500Medium,
  ALSHaussRegular: Inter_400Regular,
  ALSHaussHairline: Inter_100Thin,
  ALSHaussThin: Inter_200ExtraLight,
};
