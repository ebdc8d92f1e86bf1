import { reaction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { BaseScreen } from '@/Components/screen/BaseScreen';
import { useLoadAtPoint } from '@/Components/screen/useLoadAtPoint';
import { MsgAlert } from '@/Components/text/MsgAlert';
import { useStore } from '@/stores/context';
import { ChatBotBody } from '../components/chatBot/ChatBotBody';
import { ChatBotFooter } from '../components/chatBot/ChatBotFooter';

export const ChatBotScreen = observer(function ChatBotScreen() {
  const { appStore, chatBotUiStore: store } = useStore();

  useLoadAtPoint(() => store.loadBotAction());
  useEffect(() => {
    const stop = reaction(
      () => store.lastSelectedActionId,
      () => store.followChoice(),
    );
    return () => {
      stop();
      store.setSelectedActionId(0);
    };
  }, [store]);

  if (!appStore.currentPickPointId) {
    return (
      <BaseScreen>
        <MsgAlert highlight type="blue">
          В боковом меню выберите ПВЗ
        </MsgAlert>
      </BaseScreen>
    );
  }

  return (
    <BaseScreen disableScroll noHorizontalPadding noVerticalPadding showKeyboardAvoiding>
      <ChatBotBody />
      <ChatBotFooter />
    </BaseScreen>
  );
});
