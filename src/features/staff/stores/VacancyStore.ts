import { requests } from '@/api/requests';
import { listOf } from '@/helpers/answers';
import { BaseStore } from '@/stores/BaseStore';
import type { VacancyDisableReasons, VacancyState } from '@/stores/enums';
import { LoadBehavior } from '@/stores/LoadBehavior';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import { Respondent } from './Respondent';
import { Vacancy } from './Vacancy';

/** No request names a vacancy: each concerns the vacancy of the point whose external id it carries. */
export class VacancyStore extends BaseStore<Vacancy> {
  readonly loadBehavior: LoadBehavior<Vacancy>;

  constructor(readonly rootStore: RootStore) {
    super();
    this.loadBehavior = new LoadBehavior(this, rootStore);
    track(this, VacancyStore);
  }

  loadList(externalId: number, isWanted?: () => boolean) {
    return this.loadBehavior.loadList(requests.getVacancyList(externalId), (records) => records.map(Vacancy.create), false, isWanted);
  }

  /** Newest first. */
  async loadRespondentList(externalId: number) {
    const answer = await this.loadBehavior.precessLoadRequest(requests.getRespondentList(externalId));
    if (!answer) return [];
    const respondents = listOf(answer.data).map(Respondent.create);
    return respondents.sort((a, b) => Date.parse(b.created) - Date.parse(a.created));
  }

  /** Opens a vacancy, changes its salary, or with the state "active" opens a closed one again. */
  addVacancy(vacancy: { salary: number; externalId: number; state?: VacancyState }) {
    return requests.addVacancy(vacancy);
  }

  disableVacancy(vacancy: { externalId: number; disableReason: VacancyDisableReasons }) {
    return requests.disableVacancy(vacancy);
  }

  extendVacancy(externalId: number) {
    return requests.extendVacancy(externalId);
  }
}
