import { showInfo } from '@/helpers/messages';
import type { RootStore } from '@/stores/RootStore';

let visits = 0;

/** Fills the video surveillance form with what the order has. The result empties it, unless a later screen has filled it. */
export function openOrderCameras({ vsUiStore }: RootStore, pickpointOrderId: number): () => void {
  const visit = ++visits;
  vsUiStore.clear();
  vsUiStore.setPickpointId({ pickpointOrderId }).then(
    () => visit === visits && vsUiStore.videoSecurity && vsUiStore.editVideo(vsUiStore.videoSecurity),
    // The response policy has said why, and the fields can be filled by hand.
    () => {},
  );
  return () => {
    if (visit !== visits) return;
    visits++;
    vsUiStore.clear();
  };
}

export async function saveOrderCameras({ vsUiStore }: RootStore, failure: string): Promise<boolean> {
  const isSaved = (await vsUiStore.tryAddEditVideoSecurity()) === true;
  if (!isSaved) showInfo(failure, 'danger');
  return isSaved;
}
