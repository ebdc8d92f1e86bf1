const PAGE_SIZE = 40;

/** How many news the page at `skip` asks for; 0 after the last page. A total of 0 is one that is not known yet. */
export const newsPageSize = (skip: number, total: number) => (total === 0 ? PAGE_SIZE : Math.max(Math.min(PAGE_SIZE, total - skip), 0));
