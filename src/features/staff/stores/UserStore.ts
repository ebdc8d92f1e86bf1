import { requests } from '@/api/requests';
import type { NewColleague } from '@/api/requests/staff.types';
import { BaseStore } from '@/stores/BaseStore';
import { LoadBehavior } from '@/stores/LoadBehavior';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { User } from './User';

/** By character codes, not by the rules of a language. */
const byName = (a: User, b: User) => Number(a.name > b.name) - Number(a.name < b.name);

/** The colleagues of every point loaded so far, one entry for a person. */
export class UserStore extends BaseStore<User> {
  readonly loadBehavior: LoadBehavior<User>;

  constructor(readonly rootStore: RootStore) {
    super();
    this.loadBehavior = new LoadBehavior(this, rootStore);
    track(this, UserStore);
  }

  get ofCurrentPoint() {
    const { currentPickPointId } = this.rootStore.appStore;
    return this.list.filter((user) => user.pickPointId === currentPickPointId).sort(byName);
  }

  loadList(pickPointId: number, isWanted?: () => boolean) {
    return this.loadBehavior.loadList(
      requests.getMyPickPointUsers(),
      (records) => records.map((record) => User.create(record, pickPointId)),
      false,
      isWanted,
    );
  }

  verifyColleague(form: NewColleague) {
    return requests.verifyColleague(form);
  }

  addColleague(form: NewColleague & { token: string; code: string }) {
    return requests.addColleague(form);
  }

  async deleteColleague(userId: number) {
    const answer = await requests.deleteColleague(userId);
    this.removeEntity(userId);
    return answer;
  }

  restoreColleague(userId: number) {
    return requests.restoreColleague(userId);
  }

  getColleagueTgNickname(userId: number) {
    return requests.getColleagueTgNickName(userId);
  }

  addColleagueTgNickname(userId: number, nickname: string) {
    return requests.addColleagueTgNickName(userId, nickname);
  }

  async checkEmployeeRate(phone: number) {
    return { rating: (await requests.checkEmployeeRate(phone))?.rating ?? 0 };
  }
}
