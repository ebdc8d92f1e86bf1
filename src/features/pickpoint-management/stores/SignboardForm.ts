import { runInAction } from 'mobx';
import { requests } from '@/api/requests';
import type { PickPoint } from '@/stores/pickPoints/PickPoint';
import type { RootStore } from '@/stores/RootStore';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { PickPointPhotosViewModel } from '../shared/PickPointPhotosViewModel';
import { signboardFormatOptions, signboardSizeOptions } from '../shared/vocabulary';

/** What one visit of the signboard screen holds. */
export class SignboardForm {
  readonly photoList = new PickPointPhotosViewModel();
  format?: (typeof signboardFormatOptions)[number];
  size?: (typeof signboardSizeOptions)[number];
  /** The two photos as they were last loaded or saved. */
  #baseline?: string;

  setFormat = setter(this, 'format');
  setSize = setter(this, 'size');

  constructor(readonly rootStore: RootStore) {
    track(this, SignboardForm);
  }

  private get shownPhotos() {
    return `${this.photoList.generalPhotoPickPoint.url}\n${this.photoList.nightlyGeneralPhotoPickPoint.url}`;
  }

  takePhotos({ photos, documents }: PickPoint) {
    this.photoList.setPhotos([...photos, ...documents]);
    this.#baseline = this.shownPhotos;
  }

  /** Never fails, and fills only what the user has not chosen meanwhile. */
  async load(externalId: number): Promise<void> {
    const stored = await requests.getPickPointSignboard(externalId).catch(() => undefined);
    runInAction(() => {
      this.format ??= signboardFormatOptions.find(({ value }) => value === stored?.signboard_format);
      this.size ??= signboardSizeOptions.find(({ value }) => value === stored?.signboard_size);
    });
  }

  async save(): Promise<void> {
    const [sent, before] = [this.shownPhotos, this.#baseline];
    const isSaved = await this.rootStore.pickPointsUiStore.updatePickPointSignboard(
      this.format,
      this.size,
      this.photoList,
      sent !== before,
    );
    // The reload after a save may have moved the baseline already, to the addresses on the server.
    if (isSaved && this.#baseline === before) this.#baseline = sent;
  }
}
