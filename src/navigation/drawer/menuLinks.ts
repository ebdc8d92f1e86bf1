import { getToken } from '@/api/tokens';
import { openLink } from '@/helpers/openLink';
import { learningPortalUrl } from '@/helpers/outsideLinks';
import { showAlert } from '@/platform/alert';

const CHAT_CONDITIONS = [
  '- добавить имя пользователя (никнейм) в настройках в Telegram',
  '- указать этот никнейм в профиле в приложении RA Rover',
  '- перейти в чат и присоединиться',
].join(' \n \n ');

export async function openLearningPortal() {
  const token = await getToken();
  if (token) await openLink(learningPortalUrl(token));
}

export function handleOpenChat(link: string) {
  const buttons = [
    { text: 'Перейти в чат', onPress: () => openLink(link) },
    { text: 'Отмена', style: 'cancel' as const },
  ];
  showAlert('Условия для вступления в чат:', CHAT_CONDITIONS, buttons, { cancelable: true });
}
