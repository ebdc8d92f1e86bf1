import { observer } from 'mobx-react-lite';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { AppModal } from '@/Components/sheets/AppModal';
import { globalsStyles } from '@/Components/theme';

export interface VoiceMenuStore {
  actionsMenu: boolean;
  setActionsMenu(open: boolean): void;
  emitVoice: boolean;
  setEmitVoice(emitVoice: boolean): void;
}

export const VoiceMenuModal = observer(function VoiceMenuModal({ uiStore }: { uiStore: VoiceMenuStore }) {
  return (
    <AppModal isVisible={uiStore.actionsMenu} onSwipeComplete={() => uiStore.setActionsMenu(false)}>
      <Checkbox checked={uiStore.emitVoice} onChange={(checked) => uiStore.setEmitVoice(checked)} style={globalsStyles.fillWidth}>
        Голосовое уведомление о номере ячейки
      </Checkbox>
    </AppModal>
  );
});
