import { showInfo } from '@/helpers/messages';
import { Latest } from '@/stores/Latest';
import type { RootStore } from '@/stores/RootStore';

const visits = new Latest();

/** Fills the video surveillance form with what the order has. Returns the function that the closing screen calls. */
export function openOrderCameras({ vsUiStore }: RootStore, pickpointOrderId: number): () => void {
  const leave = visits.claim(() => vsUiStore.clear());
  const isLastVisit = visits.watch();
  vsUiStore.clear();
  vsUiStore.setPickpointId({ pickpointOrderId }).then(
    () => isLastVisit() && vsUiStore.videoSecurity && vsUiStore.editVideo(vsUiStore.videoSecurity),
    // The response policy has said why, and the fields can be filled by hand.
    () => {},
  );
  return leave;
}

export async function saveOrderCameras({ vsUiStore }: RootStore, failure: string): Promise<boolean> {
  const isSaved = (await vsUiStore.tryAddEditVideoSecurity()) === true;
  if (!isSaved) showInfo(failure, 'danger');
  return isSaved;
}
