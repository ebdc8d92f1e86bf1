import { View } from 'react-native';
import { Chat } from '@/Components/chat/Chat';
import { ChatMsg } from '@/Components/chat/ChatMsg';
import { AppLink } from '@/Components/text/AppLink';
import { AppText } from '@/Components/text/AppText';
import { Link } from '@/Components/text/Link';
import { openLink } from '@/helpers/openLink';
import { PageView } from '@/platform/PageView';
import { layout } from './layout';
import { sample } from './sample';

const picture = sample('photo.png');
const serverText = [
  'Правила: https://example.com/rules и www.example.org',
  'Читайте [инструкцию](https://example.com/guide), но не [это](javascript:alert`1`).',
  `Схема зала: ${picture}`,
].join('\n');

export function LinksSection() {
  return (
    <>
      <Chat>
        <ChatMsg name="Поддержка" text={Link.getTextWithWebLinks(serverText)} time="26.12.2026 в 10:15" />
        <ChatMsg me text="Спасибо!" time="26.12.2026 в 10:16" />
        <ChatMsg me text="Вот вывеска" files={[picture]} time="26.12.2026 в 10:17" />
      </Chat>
      <AppText>{Link.getTextWithPhones('Водитель: 8 900 123 45 67.')}</AppText>
      <AppLink>Ссылка внутри приложения</AppLink>
      <View style={layout.window}>
        <PageView source={{ url: sample('page.html') }} openOutside={openLink} />
      </View>
      <View style={layout.window}>
        <PageView
          source={{
            html: '<h3>Ответ</h3><a href="https://example.com/faq">Подробнее</a><script>document.body.append("Скрипт выполнен")</script>',
          }}
          openOutside={openLink}
        />
      </View>
    </>
  );
}
