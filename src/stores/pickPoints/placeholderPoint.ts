import { ClosePickPointStatus, LotStatus, SubsidyHexType, TypePoint, USER_PERMISSION } from '@/stores/enums';
import { PickPoint } from './PickPoint';

/** Stands as the current point until the user chooses one. */
export const createPlaceholderPoint = () =>
  new PickPoint({
    id: 0,
    role: USER_PERMISSION.PERM_NONE,
    description: '',
    timetable: '',
    district: '',
    brandedDate: '',
    inactiveReason: '',
    created: '',
    restrictionReason: '',
    blockReason: '',
    courierWay: '',
    alarmSystem: '',
    users: [],
    permissions: [],
    paymentInfo: [],
    dressingRoomsCount: 0,
    rate: 0,
    area: 0,
    warehouseArea: 0,
    shkLimitBase: 0,
    regionRate: 0,
    isBranded: false,
    zlCompany: false,
    haveSubsidy: false,
    closePickpointStatus: ClosePickPointStatus.none,
    lotStatus: LotStatus.none,
    subsidyHexType: SubsidyHexType.SUBSIDY_HEX_TYPE_NONE,
    typePoint: TypePoint.TYPE_POINT_NONE,
  });
