import type { StoryRecord } from '@/api/requests/support.types';

export enum STORY_GRADE_TYPE {
  STORIES_GRADE_NONE = 0,
  STORIES_GRADE_LIKE = 1,
  STORIES_GRADE_DISLIKE = 2,
}

export interface StoryItem {
  /** The id of its story. */
  id: number;
  /** Absent in the one item of a story without blocks. */
  url?: string;
  type: 'image' | 'video';
  swipeText: string;
  customProps: { link?: string | null; currentGrade: STORY_GRADE_TYPE; isSeen: boolean };
}

export interface Story {
  id: number;
  username: string;
  profile: string;
  stories: StoryItem[];
}

function createStory({ id, preview, blocks, link, current_grade, is_read }: StoryRecord): Story {
  const urls = blocks.length > 0 ? blocks.map((block) => block.content_hls || block.content) : [undefined];
  const stories = urls.map(
    (url): StoryItem => ({
      id,
      url,
      type: /(mp4|m3u8)$/i.test(url ?? '') ? 'video' : 'image',
      swipeText: 'ПОДРОБНЕЕ',
      customProps: {
        link: url && link,
        currentGrade: (url && current_grade) || STORY_GRADE_TYPE.STORIES_GRADE_NONE,
        isSeen: Boolean(is_read),
      },
    }),
  );
  return { id, username: 'RARover', profile: preview, stories };
}

/** The newest first, without those that have a block which is not on the web. */
export const storiesToShow = (records: readonly StoryRecord[]): Story[] =>
  records
    .filter(({ blocks }) => blocks.every(({ content }) => content.includes('http')))
    .sort((a, b) => b.id - a.id)
    .map(createStory);
