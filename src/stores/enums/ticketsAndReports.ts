export enum TicketTypeId {
  acceptance = 2,
  delivery = 3,
  return = 4,
  payment = 8,
  opening = 9,
  balance = 10,
  boxDelivery = 11,
  furniture = 12,
  limits = 13,
  forceMajor = 16,
  holding = 17,
  hangingGoods = 18,
  hangingGoodsFirm = 29,
  ownerChange = 19,
  offer = 20,
  nds = 21,
  videoSecurity = 22,
  workWithClient = 23,
  callcenter = 24,
  closedPwz = 25,
  firstDelivery = 28,
  pickPointDelivery = 31,
  workInRARover = 33,
  blackList = 34,
  electronicLocks = 35,
  managerPoint = 36,
  fines = 38,
  exspensiveGoods = 40,
  replace = 37,
  openingOrder = 62,
  rating = 61,
  repkg = 63,
  defectGood = 70,
  roomLayout = 72,
}

export enum TicketReasonId {
  noBarcodeOnGoods = 6,
  reactivation = 7,
  openingPickpoint = 8,
  signBoard = 9,
  goodsDoubled = 10,
  incorrectBalanceAccrual = 12,
  anotherBalanceIssue = 14,
  unableReturnGoods = 16,
  firstDeliveryDelay = 17,
  deliveryDelay = 18,
  rareDeliveries = 19,
  notPickingUpReturnBoxes = 20,
  problemWithOvernightDelivery = 21,
  noInstructions = 22,
  functionalityNotClear = 23,
  goodsNotacceptedByBarcode = 24,
  changeEntity = 31,
  salePickpoint = 32,
  holdAcceptance = 97,
}

export enum TTicketReason {
  ConnectionIssueLock = 30,
  Reactivation = 7,
  OpenPVZQuestion = 8,
  Billboard = 9,
  LegalEntityChange = 31,
  SellPVZ = 32,
  DuplicateItems = 10,
  DefectiveRevision = 33,
  SubsidyNotReceived = 13,
  ReplacementRevision = 34,
  ReturnIssue = 16,
  InventoryRevision = 35,
  NoBarcode = 6,
  FirstDeliveryDelay = 17,
  NightDeliveryProblem = 21,
  HangingRevision = 36,
  ExpensiveRevision = 37,
  NoInstructions = 22,
  UnexplainedFunctionality = 23,
  BarcodeNotAccepted = 24,
  LogisticsDelivery = 38,
  ItemNotAddedReturnBox = 1,
  WrongBarcodeDisplay = 2,
  ExcessItemAfterScan = 3,
  AnotherBarcodeDisplay = 4,
  ItemAlreadyDelivered = 5,
  PaymentNotReceived = 11,
  ScannedItemMismatch = 15,
  TariffCalculationIssue = 14,
  NonFirstDeliveryDelay = 18,
  RareDeliveries = 19,
  ClosedPVZLogistics = 39,
  IncorrectBalanceCharge = 12,
  LockPurchaseAdvice = 25,
  LockModelSelectionIssue = 26,
  InstallationProblem = 27,
  LockConnectionQuestion = 28,
  OtherLockQuestion = 29,
  Fraud = 40,
  UnfairCompetition = 41,
  IncorrectBehavior = 42,
  HonestPartnership = 43,
  BarcodeLimits = 99,
  CourierComplaint = 96,
  WithholdingForReceipt = 97,
  DeliveryIssues = 98,
  UnreturnedBoxes = 20,
  SignboardIssue = 100,
}

/** The filter of the ticket list; `none` is not sent. */
export enum TicketState {
  none = -1,
  open = 1,
  inProgress = 2,
  closed = 3,
  waitForClose = 4,
}

export const TicketSupportState = { open: 1, inProgress: 2, closed: 3, waitForClose: 4 } as const;

export type TicketSupportState = (typeof TicketSupportState)[keyof typeof TicketSupportState];

export enum TicketStatus {
  none = 'none',
  open = 'open',
  inProcess = 'in_process',
  closed = 'closed',
}

export enum HINT_TYPE {
  HINT_NONE = 'HINT_NONE',
  HINT_OFFER = 'HINT_OFFER',
  HINT_OPENING_PICKPOINT = 'HINT_OPENING_PICKPOINT',
  HINT_ACCEPTANCE = 'HINT_ACCEPTANCE',
  HINT_DELIVERY = 'HINT_DELIVERY',
  HINT_RETURN = 'HINT_RETURN',
  HINT_BOXES = 'HINT_BOXES',
  HINT_BALANCE = 'HINT_BALANCE',
  HINT_OVERDUE_GOODS = 'HINT_OVERDUE_GOODS',
  HINT_RATING = 'HINT_RATING',
  HINT_TICKETS = 'HINT_TICKETS',
  HINT_UPDATE_APP = 'HINT_UPDATE_APP',
  HINT_FINES = 'HINT_FINES',
}

export enum HINT_GRADLE_TYPE {
  HINT_GRADE_NONE = 'HINT_GRADE_NONE',
  HINT_GRADE_LIKE = 'HINT_GRADE_LIKE',
  HINT_GRADE_DISLIKE = 'HINT_GRADE_DISLIKE',
}

export enum FILTER_STATUS {
  GOODS_NONE = 'GOODS_NONE',
  GOODS_CANCELED = 'GOODS_CANCELED',
  GOODS_DECLINED = 'GOODS_DECLINED',
  GOODS_RETURNED = 'GOODS_RETURNED',
  GOODS_DELIVERED = 'GOODS_DELIVERED',
  GOODS_ONWAY = 'GOODS_ONWAY',
  GOODS_RECIEVED = 'GOODS_RECIEVED',
  GOODS_CREATED = 'GOODS_CREATED',
  GOODS_ASSEMBLED = 'GOODS_ASSEMBLED',
  GOODS_ASSEMBLING = 'GOODS_ASSEMBLING',
  GOODS_READY = 'GOODS_READY',
  GOODS_UNKNOWN = 'GOODS_UNKNOWN',
  GOODS_ACCEPT_ERROR = 'GOODS_ACCEPT_ERROR',
  GOODS_RETURN_ERROR = 'GOODS_RETURN_ERROR',
}

export enum STATISTICS_PERIOD {
  DIAGRAM_DAY = 'DIAGRAM_DAY',
  DIAGRAM_WEEK = 'DIAGRAM_WEEK',
  DIAGRAM_MONTH = 'DIAGRAM_MONTH',
  DIAGRAM_YEAR = 'DIAGRAM_YEAR',
}

export enum STATISTICS_TYPE {
  TYPE_COUNT = 'TYPE_COUNT',
  TYPE_PRICE = 'TYPE_PRICE',
  TYPE_PRICE_CURRENCY = 'TYPE_PRICE_CURRENCY',
}

export enum EGroupBy {
  BY_DAY = 'BY_DAY',
  BY_HOUR = 'BY_HOUR',
}

export enum EDeliveryType {
  acceptStatDay = 'ACCEPT_STAT_DAY',
  acceptStatNight = 'ACCEPT_STAT_NIGHT',
  acceptStatMiddle = 'ACCEPT_STAT_MIDDLE',
}

export enum StatType {
  acceptStatAll = 'ACCEPT_STAT_TYPE_ALL',
  acceptStatInTime = 'ACCEPT_STAT_TYPE_IN_TIME',
  acceptStatLate = 'ACCEPT_STAT_TYPE_LATE',
}

export enum MustDurationColor {
  none = 'ColorNone',
  green = 'ColorGreen',
  red = 'ColorRed',
}

export enum WithdrawalRequestStatus {
  PROCESSING = 0,
  APPROVED = 1,
  REJECTED = 2,
  SUCCESS = 3,
  ERROR = 4,
  AWAITING = 100,
}

export enum FileEntityType {
  pickPointOrder = 1,
  user = 2,
  newOwner = 3,
  pickPoint = 4,
  ticket = 5,
  goods = 6,
  kiz = 7,
  act = 8,
  tax = 9,
  offlineComplaints = 10,
  possport = 12,
  defect = 13,
  dumpRequest = 14,
  document = 15,
}
