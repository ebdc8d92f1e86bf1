import { observer } from 'mobx-react-lite';
import { IconAcceptBox } from '@/Components/icons';
import { EmptyList } from '@/Components/lists/EmptyList';
import { LongList } from '@/Components/lists/LongList';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { useStore } from '@/stores/context';
import { ActFilesControl } from '../../components/acts/ActFilesControl';
import { noticeStyle } from '../../components/acts/actStyles';
import { TransportBoxItem } from '../../components/acts/TransportBoxItem';
import { useGoIntoBox } from '../../components/acts/useGoIntoBox';

const VIDEO_NEEDED = 'К актам расхождения по коробкам, необходимо прикреплять видео доставки коробок курьером, с камер ПВЗ';

export const ActDiscrepancyScreen = observer(function ActDiscrepancyScreen() {
  const { selectedBoxAct: act, loading } = useStore().actsDiscrepancyUiStore;
  const goIntoBox = useGoIntoBox();
  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding showSpinner={loading}>
      {act && <MsgAlert style={noticeStyle}>{act.files.length > 0 ? 'Файлы отправлены' : VIDEO_NEEDED}</MsgAlert>}
      {act && <ActFilesControl act={act} />}
      <LongList
        data={act?.boxes.slice() ?? []}
        keyExtractor={({ boxID }) => String(boxID)}
        renderItem={({ item }) => <TransportBoxItem box={item} onPress={goIntoBox} />}
        ListEmptyComponent={<EmptyList source={IconAcceptBox} text="В Акте расхождения нет коробок/товаров" />}
      />
    </BaseScreen>
  );
});
