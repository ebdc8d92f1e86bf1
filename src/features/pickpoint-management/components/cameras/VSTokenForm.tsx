import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppTextInput } from '@/Components/inputs/AppTextInput';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { Description } from '@/Components/text/Description';
import { isEmptyField } from '../../shared/VSForm';
import { emptyVendorOption, type VSUiStore } from '../../stores/VSUiStore';

export const VSTokenForm = observer(({ uiStore }: { uiStore: VSUiStore }) => (
  <>
    <Description style={styles.lead}>Внесите необходимые данные, токен и выбранный видеосервис.</Description>
    <FromItem label="Выберите сервис">
      <SingleDropDown
        items={uiStore.vendorOptions}
        value={(uiStore.selectedVendorOption ?? emptyVendorOption).value}
        onSelectItem={({ value }) => uiStore.setSelectedVendor(value)}
      />
    </FromItem>
    <FromItem label="Токен" valid={isEmptyField(uiStore.isTokenEmpty)}>
      <AppTextInput
        secureTextEntry
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        placeholder="*****"
        value={uiStore.token}
        onChangeText={uiStore.setToken}
      />
    </FromItem>
  </>
));

const styles = StyleSheet.create({ lead: { marginTop: 24 } });
