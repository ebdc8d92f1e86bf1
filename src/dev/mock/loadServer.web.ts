/** A file of its own, which keeps the data sets out of the page's first one. */
export const loadServer = () => import('./server');
