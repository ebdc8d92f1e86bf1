import type { SignboardFormat, SignboardSize } from '@/stores/enums';

export interface WorkloadRecord {
  pickpointId: number;
  /** Per cent of `limitDelivery`. */
  workload?: number;
  limitDelivery?: number;
}

export interface Signboard {
  signboard_format: SignboardFormat;
  signboard_size?: SignboardSize;
}

export interface LimitRecord {
  limitCoef?: number;
  area?: number;
  shkLimit?: number;
  reasonUnableChangeCoef?: string;
}

export interface NeighbourRecord {
  id: number;
  lat: number | string;
  long: number | string;
  address: string;
}

/** The order to open a point when its id is given, else the point. */
export interface CameraOwner {
  pickpointId?: number;
  pickpointOrderId?: number;
}

export interface CameraAccess {
  url: string;
  login: string;
  password: string;
  description?: string;
}

export interface CameraRecord extends CameraAccess {
  id: number;
  created: string;
  updated: string;
  pickpointId?: number;
  status?: unknown;
}

export interface FeedbackRecord {
  id: number;
  stars: number;
  weight: number;
  rateDt: string;
  comment?: string;
  reasons?: number[];
  photos?: string[];
  employeeId?: number | null;
  userId?: number;
  goods?: { id: number; name: string; price: number }[];
  canBeChallenged?: boolean;
  canBeAutoClosed?: boolean;
  isUserEmployee?: boolean;
}
