import { useStore } from '@/stores/context';
import { startIssueByQr } from '../stores/startIssue';

export function useGiveGoods() {
  const root = useStore();
  return (buyerId: string, code1?: string, code2?: string) => startIssueByQr(root, { buyerId, code1, code2 });
}
