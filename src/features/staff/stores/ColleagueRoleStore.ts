import { requests } from '@/api/requests';
import { BaseStore } from '@/stores/BaseStore';
import { LoadBehavior } from '@/stores/LoadBehavior';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { ColleaguePickPointRole } from './ColleaguePickPointRole';

/** One colleague's role on each point that the user can see. */
export class ColleagueRoleStore extends BaseStore<ColleaguePickPointRole> {
  readonly loadBehavior: LoadBehavior<ColleaguePickPointRole>;

  constructor(readonly rootStore: RootStore) {
    super();
    this.loadBehavior = new LoadBehavior(this, rootStore);
    track(this, ColleagueRoleStore);
  }

  loadList(params: { employee_id: number }, isWanted?: () => boolean) {
    const request = requests.getUserPickPointsRoles(params);
    return this.loadBehavior.loadList(
      request,
      (records) => records.map((record) => ColleaguePickPointRole.create(record, this.getEntity(record.pickpointId))),
      false,
      isWanted,
    );
  }
}
