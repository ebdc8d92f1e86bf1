export type Permission = 'PERM_NONE' | 'PERM_EMPLOYEE' | 'PERM_OWNER' | 'PERM_FIRM_EMPLOYEE' | 'PERM_FIRM_OWNER' | 'PERM_AUDITOR';
export type Role = { pickpoint_id: number; permission: Permission; is_owner: boolean };

/** Records are kept in their wire form, so a test changes exactly what the application will read. */
export type UserRecord = {
  user_id: number;
  phone: number;
  name: string;
  first_name: string;
  last_name: string;
  middle_name: string;
  country: string;
  owner: 'ROLE_NONE' | 'ROLE_ACCEPTED' | 'ROLE_NOT_ACCEPTED';
  roles: Role[];
  last_push_id: number;
  [key: string]: unknown;
};

export type User = {
  record: UserRecord;
  flags: Record<string, boolean>;
  companies: Record<string, unknown>[];
};

export type PointRecord = { id: number; external_id: number; name: string; shard: number; shk_limit: number; [key: string]: unknown };

export type Point = {
  record: PointRecord;
  /** Per cent of `shk_limit` that buyers have ordered today. */
  workload: number;
  signboard?: { signboard_format: string; signboard_size?: string };
  /** A change of owner that waits for its code. */
  handover?: { token: string; to: User };
};

export type OrderRecord = {
  id: number;
  status: string;
  deleted: string | null;
  comments: { comment: string; dt: string; send_by: string }[];
  /** JSON text. */
  actual_urls: string;
  [key: string]: unknown;
};

/** An order to open a point. `payBefore` ends the wait for its guarantee fee. */
export type Order = { ownerId: number; record: OrderRecord; payBefore?: number };

/** A file on its way in. Once it is whole, `bytes` takes the place of the chunks. */
export type Upload = {
  uuid: string;
  name: string;
  entityType: number;
  entityId?: number | string;
  chunks: string[];
  received: number;
  bytes?: Buffer;
};

/** One signed-in device. Its tokens all end with it. */
export type Session = { userId: number; deviceUuid: string; active: boolean };

/** A token from sign-in names no point; one from a switch names the point it was given for. */
export type Token = { kind: 'access' | 'refresh' | 'ws'; session: Session; pointId?: number };

export function emptyState() {
  return {
    lastId: 1_000_000,
    users: new Map<number, User>(),
    points: new Map<number, Point>(),
    orders: new Map<number, Order>(),
    uploads: new Map<string, Upload>(),
    tokens: new Map<string, Token>(),
    /** Sign-ins that wait for their code: login token → phone. */
    logins: new Map<string, number>(),
    signIn: { code: '123456', codeInAnswer: false },
    /** The two leading digits and the last one frame the version: 3.49.0 is 1034900. */
    versions: { android_actual: 1034900, android_min: 1030000, ios_actual: 1034900, ios_min: 1030000 },
    appSettings: {} as Record<string, unknown>,
  };
}

export type State = ReturnType<typeof emptyState>;

export const nextId = (state: State) => ++state.lastId;
