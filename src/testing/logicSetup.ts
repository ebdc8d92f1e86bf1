import { emptyAllTables } from '@/platform/sqlite.node';

beforeEach(emptyAllTables);
