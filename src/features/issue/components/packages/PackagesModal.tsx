import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/Components/buttons/AppButton';
import { Spinner } from '@/Components/screen/Spinner';
import { AppModal } from '@/Components/sheets/AppModal';
import { Description } from '@/Components/text/Description';
import { Header } from '@/Components/text/Header';
import { globalsStyles } from '@/Components/theme';
import { useStore } from '@/stores/context';
import { PackageUiModel } from '../../stores/PackageUiModel';
import { PackagesSwiper } from './PackagesSwiper';

interface PackagesModalProps {
  isVisible: boolean;
  onSwipeComplete: () => void;
  title: string;
  subtitle: string;
  addButtonTitle: string;
  /** Covers the sheet while its choice is being sent. */
  showSpinner?: boolean;
  onAddPackages: (rows: PackageUiModel[]) => unknown;
  onClearPackages?: () => void;
}

export const PackagesModal = observer(function PackagesModal(props: PackagesModalProps) {
  const { isVisible, onSwipeComplete, onClearPackages } = props;
  const { packagesUiStore, giveGoodsUiStore } = useStore();
  const { packagesList, loading } = packagesUiStore;

  const build = () => ({ isVisible, packagesList, rows: packagesList.map((type) => new PackageUiModel(type, giveGoodsUiStore.packages)) });
  const [built, setBuilt] = useState(build);
  // A sheet that opened under the spinner gets its pages when the types arrive. A closing one keeps what it shows.
  if (isVisible && (!built.isVisible || built.packagesList !== packagesList)) setBuilt(build());
  else if (!isVisible && built.isVisible) setBuilt({ ...built, isVisible });

  const clear = () => {
    onClearPackages?.();
    setBuilt(build());
  };

  return (
    <AppModal
      propagateSwipe
      hideFreeSpaceHeight
      noVerticalPadding
      isVisible={isVisible}
      onSwipeComplete={onSwipeComplete}
      showSpinner={props.showSpinner}
      actions={
        <>
          <AppButton type="primary" size="full" title={props.addButtonTitle} onPress={() => props.onAddPackages(built.rows)} />
          {onClearPackages && <AppButton type="danger" size="full" title="Убрать все" onPress={clear} />}
          <AppButton type="black" size="full" title="Отменить" onPress={onSwipeComplete} />
        </>
      }
    >
      <Header style={styles.centered}>{props.title}</Header>
      <Description noMargin level="first" style={[styles.centered, styles.subtitle]}>
        {props.subtitle}
      </Description>
      {loading ? (
        <View style={[globalsStyles.centered, styles.waiting]}>
          <Spinner />
        </View>
      ) : (
        <PackagesSwiper packages={built.rows} />
      )}
    </AppModal>
  );
});

const styles = StyleSheet.create({ centered: { textAlign: 'center' }, subtitle: { marginTop: 8 }, waiting: { height: 250 } });
