import { requests } from '@/api/requests';
import { BaseStore } from '@/stores/BaseStore';
import type { HINT_GRADLE_TYPE } from '@/stores/enums';
import { LoadBehavior } from '@/stores/LoadBehavior';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { Hint } from './Hint';

export type HintGrade = { id: number; gradle: HINT_GRADLE_TYPE };

export class HintStore extends BaseStore<Hint> {
  readonly #loader: LoadBehavior<Hint>;

  constructor(readonly rootStore: RootStore) {
    super();
    this.#loader = new LoadBehavior(this, rootStore);
    track(this, HintStore);
  }

  loadList() {
    return this.#loader.loadList(requests.getMyHints(), (records) => records.map(Hint.create), true);
  }

  async registerHintView(id: number) {
    return (await requests.registerHintView(id)).data;
  }

  async setGradeToHint(grade: HintGrade) {
    return (await requests.setGradeToHint(grade)).data;
  }
}
