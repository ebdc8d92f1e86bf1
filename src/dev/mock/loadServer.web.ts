// Installs the loader of further files, which nothing else has needed this early in the start.
import 'expo';

/** A file of its own, which keeps the data sets out of the page's first one. */
export const loadServer = () => import('./server');
