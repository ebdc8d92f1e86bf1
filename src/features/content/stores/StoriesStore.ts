import { requests } from '@/api/requests';
import { BaseStore } from '@/stores/BaseStore';
import type { RootStore } from '@/stores/RootStore';
import { track } from '@/stores/track';
import type { STORY_GRADE_TYPE, Story } from './Story';

export type StoryGrade = { id: number; grade: STORY_GRADE_TYPE };

/** Only carries the calls: the stories themselves stand in `StoriesUiStore`. */
export class StoriesStore extends BaseStore<Story> {
  constructor(readonly rootStore: RootStore) {
    super();
    track(this, StoriesStore);
  }

  loadList() {
    return requests.getStories();
  }

  registerStoryView(id: number) {
    return requests.registerStoryView(id);
  }

  gradeStory(grade: StoryGrade) {
    return requests.gradeStory(grade);
  }
}
