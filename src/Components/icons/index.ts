// Written by scripts/icons.mjs: change the table there.
import type { ImageRequireSource } from 'react-native';

// Named one by one: `export *` would load the SVG library together with the first raster icon.
export { BaseIcon } from './BaseIcon';
export { type VectorIconProps, vectorIcon } from './vectorIcon';
export {
  AlertRemoveIcon,
  ArrowDownIcon,
  BarCodeCheckIcon,
  BarCodeGoIcon,
  BarCodeIcon,
  BarCodeRemoveIcon,
  BarCodeTimeIcon,
  BellIcon,
  BoxCheckIcon,
  BoxesIcon,
  BoxTimeIcon,
  CarWithZSymbolIcon,
  CheckCircleIcon,
  ClockIcon,
  CrossIcon,
  FlashlightIcon,
  HintAcceptanceIcon,
  HintBalanceIcon,
  HintBoxesIcon,
  HintDeliveryIcon,
  HintFinesIcon,
  HintOffertaIcon,
  HintOpeningPickpointIcon,
  HintOverdueGoodsIcon,
  HintRatingIcon,
  HintReturnIcon,
  HintTicketsIcon,
  HintUpdateAppIcon,
  HintZLIcon,
  MoonIcon,
  PencilIcon,
  QuestionCircleIcon,
  ShopRemoveIcon,
  StarAltIcon,
  StickerIcon,
  SunIcon,
  TimeSecondsCheckIcon,
  TimeSecondsGoIcon,
  TimeSecondsIcon,
  TruckIcon,
  WalletIcon,
  WalletInIcon,
  WalletOpenCheckIcon,
  WalletOpenRemoveIcon,
  WalletOpenTimeIcon,
  WalletOutIcon,
  WayIcon,
} from './vectors';

export const AccordionCloseIcon: ImageRequireSource = require('../../../assets/img/icons/icon-accordion-close.png');
export const AccordionOpenIcon: ImageRequireSource = require('../../../assets/img/icons/icon-accordion-open.png');
export const IconAdd: ImageRequireSource = require('../../../assets/img/icons/icon-add.png');
export const IconAddPhoto: ImageRequireSource = require('../../../assets/img/icons/icon-add-photo.png');
export const IconArrowInCircleLeft: ImageRequireSource = require('../../../assets/img/icons/icon-arrow-in-circle-left.png');
export const IconArrowInCircleRight: ImageRequireSource = require('../../../assets/img/icons/icon-arrow-in-circle-right.png');
export const IconCalendar: ImageRequireSource = require('../../../assets/img/icons/icon-calendar.png');
export const IconCaretGrey: ImageRequireSource = require('../../../assets/img/icons/icon-caret-grey.png');
export const IconCaretWhite: ImageRequireSource = require('../../../assets/img/icons/icon-caret-white.png');
export const IconChevronLeft: ImageRequireSource = require('../../../assets/img/icons/icon-chevron-left.png');
export const IconChevronLeftW: ImageRequireSource = require('../../../assets/img/icons/icon-chevron-left-w.png');
export const IconChevronRight: ImageRequireSource = require('../../../assets/img/icons/icon-chevron-right.png');
export const IconChevronRightW: ImageRequireSource = require('../../../assets/img/icons/icon-chevron-right-w.png');
export const IconClose: ImageRequireSource = require('../../../assets/img/icons/icon-close.png');
export const IconDelete: ImageRequireSource = require('../../../assets/img/icons/icon-delete.png');
export const IconDownload: ImageRequireSource = require('../../../assets/img/icons/icon-download.png');
export const IconEdit: ImageRequireSource = require('../../../assets/img/icons/icon-edit.png');
export const IconEdit2: ImageRequireSource = require('../../../assets/img/icons/icon--edit.png');
export const IconEditPrimary: ImageRequireSource = require('../../../assets/img/icons/icon-edit-primary.png');
export const IconEllips: ImageRequireSource = require('../../../assets/img/icons/icon-ellips.png');
export const IconEllipsis: ImageRequireSource = require('../../../assets/img/icons/icon-ellipsis.png');
export const IconFilter: ImageRequireSource = require('../../../assets/img/icons/icon-filter.png');
export const IconInfo: ImageRequireSource = require('../../../assets/img/icons/icon-info.png');
export const IconInputCheckbox: ImageRequireSource = require('../../../assets/img/icons/icon-input-checkbox.png');
export const IconInputCheckboxChecked: ImageRequireSource = require('../../../assets/img/icons/icon-input-checked.png');
export const IconInputCheckboxCircle: ImageRequireSource = require('../../../assets/img/icons/icon-input-checkbox-circle.png');
export const IconLoaderImg: ImageRequireSource = require('../../../assets/img/icons/icon-loader.png');
export const IconLoaderWImg: ImageRequireSource = require('../../../assets/img/icons/icon-loader-w.png');
export const IconMapPin: ImageRequireSource = require('../../../assets/img/icons/icon-map-pin.png');
export const IconMenu: ImageRequireSource = require('../../../assets/img/icons/icon-menu.png');
export const IconMinus: ImageRequireSource = require('../../../assets/img/icons/icon-minus.png');
export const IconPhoneCall: ImageRequireSource = require('../../../assets/img/icons/icon-phone.png');
export const IconPhoto: ImageRequireSource = require('../../../assets/img/icons/icon-photo.png');
export const IconPlus: ImageRequireSource = require('../../../assets/img/icons/icon-plus.png');
export const IconPlusW: ImageRequireSource = require('../../../assets/img/icons/icon-plus-white.png');
export const IconQuestionMark: ImageRequireSource = require('../../../assets/img/icons/question.png');
export const IconQuestionWhite: ImageRequireSource = require('../../../assets/img/icons/icon-question-white.png');
export const IconQuotes: ImageRequireSource = require('../../../assets/img/icons/icon-quotes.png');
export const IconRemoveFromSuspendImg: ImageRequireSource = require('../../../assets/img/icons/to-place-512.png');
export const IconRestore: ImageRequireSource = require('../../../assets/img/icons/icon-restore.png');
export const IconScan: ImageRequireSource = require('../../../assets/img/icons/icon--scanner.png');
export const IconScanImg: ImageRequireSource = require('../../../assets/img/icons/icon-scan.png');
export const IconSearchW: ImageRequireSource = require('../../../assets/img/icons/icon-search-white.png');
export const IconSendButton: ImageRequireSource = require('../../../assets/img/icons/icon-send-button.png');
export const IconSettings: ImageRequireSource = require('../../../assets/img/icons/icon-settings.png');
export const IconSmallCheck: ImageRequireSource = require('../../../assets/img/icons/icon-check.png');
export const IconSmallCross: ImageRequireSource = require('../../../assets/img/icons/icon-small-cross.png');
export const IconStrikeAltActive: ImageRequireSource = require('../../../assets/img/icons/icon-strike-alt-active.png');
export const IconTrash: ImageRequireSource = require('../../../assets/img/icons/icon-trash.png');
export const IconVertPointsWhiteImg: ImageRequireSource = require('../../../assets/img/icons/icon-vert-points-white.png');
export const IconWhiteNews: ImageRequireSource = require('../../../assets/img/icons/icon-white-news.png');
export const IconAllDocument: ImageRequireSource = require('../../../assets/img/icons/icon--file-docs.png');
export const IconDocument: ImageRequireSource = require('../../../assets/img/icons/icon-document.png');
export const IconPdfDocument: ImageRequireSource = require('../../../assets/img/icons/icon--file-pdf.png');
export const IconVideoFile: ImageRequireSource = require('../../../assets/img/icons/icon--file-video.png');
export const NoPhoto: ImageRequireSource = require('../../../assets/img/icons/no-photo.jpg');
export const IconAboutApp: ImageRequireSource = require('../../../assets/img/icons/icon-about-app.png');
export const IconBalance: ImageRequireSource = require('../../../assets/img/icons/icon-balance.png');
export const IconBell: ImageRequireSource = require('../../../assets/img/icons/icon-bell.png');
export const IconChange: ImageRequireSource = require('../../../assets/img/icons/icon-change.png');
export const IconFindGoodsBySHK: ImageRequireSource = require('../../../assets/img/icons/icon-find-goods-by-shk.png');
export const IconFines: ImageRequireSource = require('../../../assets/img/icons/menu/icon-fines.png');
export const IconHanged: ImageRequireSource = require('../../../assets/img/icons/icon-hanged.png');
export const IconInventory: ImageRequireSource = require('../../../assets/img/icons/icon-inventory.png');
export const IconInventoryAudit: ImageRequireSource = require('../../../assets/img/icons/icon-inventory-audit.png');
export const IconMenuBot: ImageRequireSource = require('../../../assets/img/icons/menu/bot.png');
export const IconMenuBrandingChat: ImageRequireSource = require('../../../assets/img/icons/menu/icon--chat-branding.png');
export const IconMenuDocs: ImageRequireSource = require('../../../assets/img/icons/menu/icon-docs.png');
export const IconMenuDocuments: ImageRequireSource = require('../../../assets/img/icons/menu/icon-documents.png');
export const IconMenuEmployee: ImageRequireSource = require('../../../assets/img/icons/menu/icon-employee.png');
export const IconMenuEmployeeStat: ImageRequireSource = require('../../../assets/img/icons/menu/user-statistics--icon.png');
export const IconMenuGoods: ImageRequireSource = require('../../../assets/img/icons/menu/icon-goods.png');
export const IconMenuOwnersChat: ImageRequireSource = require('../../../assets/img/icons/menu/icon--chat-owners.png');
export const IconMenuPointBuySell: ImageRequireSource = require('../../../assets/img/icons/menu/icon-point-buy-sell.png');
export const IconMenuQuestion: ImageRequireSource = require('../../../assets/img/icons/menu/icon-question.png');
export const IconMenuReplaces: ImageRequireSource = require('../../../assets/img/icons/menu/icon-replaces.png');
export const IconMenuTickets: ImageRequireSource = require('../../../assets/img/icons/menu/icon-ticket.png');
export const IconNews: ImageRequireSource = require('../../../assets/img/icons/icon--news--l-grey.png');
export const IconPayments: ImageRequireSource = require('../../../assets/img/icons/icon-payments.png');
export const IconPMap: ImageRequireSource = require('../../../assets/img/icons/icon-p-map.png');
export const IconPointWeb: ImageRequireSource = require('../../../assets/img/icons/icon-point-web.png');
export const IconPromo: ImageRequireSource = require('../../../assets/img/icons/icon-promo.png');
export const IconStatsAccept: ImageRequireSource = require('../../../assets/img/icons/icon-stats-accept.png');
export const IconStatsBox: ImageRequireSource = require('../../../assets/img/icons/icon-stats-box.png');
export const IconStatsGetGiv: ImageRequireSource = require('../../../assets/img/icons/stat-get-giv.png');
export const IconStrikeAlt: ImageRequireSource = require('../../../assets/img/icons/icon-strike-alt.png');
export const IconWithdrawal: ImageRequireSource = require('../../../assets/img/icons/icon-withdrawal.png');
export const IconZLBrand: ImageRequireSource = require('../../../assets/img/icons/icon-zl-brand.png');
export const likeRateIcon: ImageRequireSource = require('../../../assets/img/icons/like_rate_icon.png');
export const IconActsDiscrepancy: ImageRequireSource = require('../../../assets/img/icons/icon-acts-discrepancy.png');
export const IconChEditPickPoint: ImageRequireSource = require('../../../assets/img/icons/chl-pick-point-edit.png');
export const IconChLRules: ImageRequireSource = require('../../../assets/img/icons/icon-ch-l-rules.png');
export const IconCloseOrder: ImageRequireSource = require('../../../assets/img/icons/icon-close-order.png');
export const IconClosePickPoint: ImageRequireSource = require('../../../assets/img/icons/icon-close-pick-point.png');
export const IconCodeLimit: ImageRequireSource = require('../../../assets/img/icons/icon-code-limit.png');
export const IconDisabled2: ImageRequireSource = require('../../../assets/img/icons/icon-disabled2.png');
export const IconEye: ImageRequireSource = require('../../../assets/img/icons/icon-eye.png');
export const IconInactiveReason: ImageRequireSource = require('../../../assets/img/icons/icon-inactive-reason.png');
export const IconLock: ImageRequireSource = require('../../../assets/img/icons/icon-lock.png');
export const IconMovePickPoint: ImageRequireSource = require('../../../assets/img/icons/icon-move-pick-point.png');
export const IconNoSubsidyProvided: ImageRequireSource = require('../../../assets/img/icons/icon-no-subsidy-provided.png');
export const IconPause2: ImageRequireSource = require('../../../assets/img/icons/icon-pause2.png');
export const IconPickPointQR: ImageRequireSource = require('../../../assets/img/icons/icon-pick-point-qr.png');
export const IconPickPointZL: ImageRequireSource = require('../../../assets/img/icons/point-zl-logo.png');
export const IconPoint: ImageRequireSource = require('../../../assets/img/icons/icon-point.png');
export const IconPointLocation: ImageRequireSource = require('../../../assets/img/icons/icon-point-location.png');
export const IconRating: ImageRequireSource = require('../../../assets/img/icons/icon-rating.png');
export const IconRules: ImageRequireSource = require('../../../assets/img/icons/icon-rules.png');
export const IconSelect: ImageRequireSource = require('../../../assets/img/icons/icon-select.png');
export const IconSubsidyProvided: ImageRequireSource = require('../../../assets/img/icons/icon-subsidy-provided.png');
export const IconTariff: ImageRequireSource = require('../../../assets/img/icons/icon-tariff.png');
export const IconTariffHistory: ImageRequireSource = require('../../../assets/img/icons/icon-tariff-history.png');
export const IconZlApprove: ImageRequireSource = require('../../../assets/img/icons/icon-zl-approve.png');
export const IconZlUnApprove: ImageRequireSource = require('../../../assets/img/icons/icon-zl-un-approve.png');
export const PickPointRatingIcon: ImageRequireSource = require('../../../assets/img/icons/pickpointRating.png');
export const IconGiveKey: ImageRequireSource = require('../../../assets/img/icons/icon-give-key.png');
export const IconAcceptedSignboard: ImageRequireSource = require('../../../assets/img/icons/icon-accepted-signboard.png');
export const IconPaidSignboard: ImageRequireSource = require('../../../assets/img/icons/icon-paid-signboard.png');
export const IconPendingSignboard: ImageRequireSource = require('../../../assets/img/icons/icon-pending-signboard.png');
export const IconRemarkSignboard: ImageRequireSource = require('../../../assets/img/icons/remarked-signboard.png');
export const IconSignboard: ImageRequireSource = require('../../../assets/img/icons/icon-signboard.png');
export const IconOrderStatusBack: ImageRequireSource = require('../../../assets/img/icons/back.png');
export const IconOrderStatusExclaim: ImageRequireSource = require('../../../assets/img/icons/exclaim.png');
export const IconOrderStatusFailure: ImageRequireSource = require('../../../assets/img/icons/failure.png');
export const IconOrderStatusSuccess: ImageRequireSource = require('../../../assets/img/icons/success.png');
export const IconOrderStatusWait: ImageRequireSource = require('../../../assets/img/icons/wait.png');
export const IconDontHaveToken: ImageRequireSource = require('../../../assets/img/icons/icon--no-token.png');
export const IconHaveToken: ImageRequireSource = require('../../../assets/img/icons/icon--token.png');
export const IconNotValidToken: ImageRequireSource = require('../../../assets/img/icons/icon-not-valid-token.png');
export const IconVideoSecurity: ImageRequireSource = require('../../../assets/img/icons/icon-video-security.png');
export const IconVideoSecurityFail: ImageRequireSource = require('../../../assets/img/icons/handing-wrong-time--icon.png');
export const IconVideoSecurityInProgress: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--in-progress.png');
export const IconVideoSecuritySuccess: ImageRequireSource = require('../../../assets/img/icons/icon-video-security-success.png');
export const IconAcceptBox: ImageRequireSource = require('../../../assets/img/icons/icon-accept-box.png');
export const IconAcceptGoods: ImageRequireSource = require('../../../assets/img/icons/icon-accept-goods.png');
export const IconAlarmClock: ImageRequireSource = require('../../../assets/img/icons/icon-alarm-clock.png');
export const IconBox: ImageRequireSource = require('../../../assets/img/icons/icon-box.png');
export const IconBox2: ImageRequireSource = require('../../../assets/img/icons/icon-box2.png');
export const IconHandingBlueClock: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--in-progress.png');
export const IconHandingGreenClock: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--success.png');
export const IconHandingWrongTime: ImageRequireSource = require('../../../assets/img/icons/handing-wrong-time--icon.png');
export const IconHandingYellowClock: ImageRequireSource = require('../../../assets/img/icons/icon-handing-yellow-clock.png');
export const IconNoReturn: ImageRequireSource = require('../../../assets/img/icons/icon-no-return.png');
export const IconPackage: ImageRequireSource = require('../../../assets/img/icons/icon-package.png');
export const IconQrCode: ImageRequireSource = require('../../../assets/img/icons/icon-qr-code.png');
export const IconRepackaging: ImageRequireSource = require('../../../assets/img/icons/icon-repackaging.png');
export const IconReturn: ImageRequireSource = require('../../../assets/img/icons/icon-return.png');
export const futureDeliveriesIcon: ImageRequireSource = require('../../../assets/img/icons/icon-future-deliveries.png');
export const IconEmptySearch: ImageRequireSource = require('../../../assets/img/icons/emp-search.png');
export const darkOrangeIcon: ImageRequireSource = require('../../../assets/img/icons/darkorange-circle--icon.png');
export const darkRedIcon: ImageRequireSource = require('../../../assets/img/icons/darkred-circle--icon.png');
export const darkYellowIcon: ImageRequireSource = require('../../../assets/img/icons/darkyellow-circle--icon.png');
export const orangeIcon: ImageRequireSource = require('../../../assets/img/icons/orange-circle--icon.png');
export const purpleIcon: ImageRequireSource = require('../../../assets/img/icons/purple-circle--icon.png');
export const redIcon: ImageRequireSource = require('../../../assets/img/icons/red-circle--icon.png');
export const yellowIcon: ImageRequireSource = require('../../../assets/img/icons/yellow-circle--icon.png');
export const IconAcceptanceBalance: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-balance.png');
export const IconAcceptanceBonus: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-bonus.png');
export const IconAcceptanceBoxCheckGreen: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-box-check-green.png');
export const IconAcceptanceBoxes: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-boxes.png');
export const IconAcceptanceBoxTimeRed: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-box-time-red.png');
export const IconAcceptanceBus: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-bus.png');
export const IconAcceptanceCheck: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-check.png');
export const IconAcceptanceClock: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-clock.png');
export const IconAcceptanceClockBlue: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-clock-blue.png');
export const IconAcceptanceClockCheck: ImageRequireSource = require('../../../assets/img/icons/acceptance-clock-green.png');
export const IconAcceptanceClockCheckGreen: ImageRequireSource = require('../../../assets/img/icons/acceptance-clock-check-green.png');
export const IconAcceptanceClockCheckRed: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-clock-check-red.png');
export const IconAcceptanceClockRed: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-clock-red.png');
export const IconAcceptanceClockWarn: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-clock-warn.png');
export const IconAcceptanceCoin: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-coin.png');
export const IconAcceptanceCoinGrey: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-coin-grey.png');
export const IconAcceptanceFine: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-fine.png');
export const IconAcceptanceGoodsCount: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-goods-count.png');
export const IconAcceptancePP: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-pp.png');
export const IconAcceptanceRouble: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-rouble.png');
export const IconAcceptanceSpeed: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-speed.png');
export const IconAcceptanceTime: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-time.png');
export const IconAcceptanceTimeWarn: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-time-warn.png');
export const IconAcceptanceUser: ImageRequireSource = require('../../../assets/img/icons/icon-acceptance-user.png');
export const IconAccepted: ImageRequireSource = require('../../../assets/img/icons/accepted-stat--icon.png');
export const IconAcceptedGood: ImageRequireSource = require('../../../assets/img/icons/acceptedgood-stats--icon.png');
export const IconBadRate: ImageRequireSource = require('../../../assets/img/icons/icon-bad-rate.png');
export const IconContactListImg: ImageRequireSource = require('../../../assets/img/icons/icon-contact-list.png');
export const IconDefectStatGood: ImageRequireSource = require('../../../assets/img/icons/icon-defect-good.png');
export const IconDelievered: ImageRequireSource = require('../../../assets/img/icons/delievered-stat--icon.png');
export const IconGoodRate: ImageRequireSource = require('../../../assets/img/icons/icon-good-rate.png');
export const IconHanging: ImageRequireSource = require('../../../assets/img/icons/hanging-goods-count--icon.png');
export const IconHangingSumm: ImageRequireSource = require('../../../assets/img/icons/hanging-goods-summ--icon.png');
export const IconPointAction: ImageRequireSource = require('../../../assets/img/icons/icon-point-action.png');
export const IconPrimaryImg: ImageRequireSource = require('../../../assets/img/icons/icon-primary.png');
export const IconRatingStar: ImageRequireSource = require('../../../assets/img/icons/icon-rating-star.png');
export const IconRatingStats: ImageRequireSource = require('../../../assets/img/icons/statistics--icon.png');
export const IconRecievedGood: ImageRequireSource = require('../../../assets/img/icons/recievedgood-stats--icon.png');
export const IconReturnCount: ImageRequireSource = require('../../../assets/img/icons/return-goods-count--icon.png');
export const IconReturnedCount: ImageRequireSource = require('../../../assets/img/icons/returned-stat--icon.png');
export const IconReturnedSumm: ImageRequireSource = require('../../../assets/img/icons/returned-stat--icon2.png');
export const IconTelegramLogo: ImageRequireSource = require('../../../assets/img/icons/icon-telegram-logo.png');
export const IconUserStats: ImageRequireSource = require('../../../assets/img/icons/icon-user-stats.png');
export const IconAttachFile: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--attach.png');
export const IconNoComments: ImageRequireSource = require('../../../assets/img/icons/icon-no-comments.png');
export const IconNoTickets: ImageRequireSource = require('../../../assets/img/icons/icon-no--ticket.png');
export const IconTicketNotification: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--notifiacation.png');
export const IconTicketRate1: ImageRequireSource = require('../../../assets/img/icons/icon-ticket-rate1.png');
export const IconTicketRate2: ImageRequireSource = require('../../../assets/img/icons/icon-ticket-rate2.png');
export const IconTicketRate3: ImageRequireSource = require('../../../assets/img/icons/icon-ticket-rate3.png');
export const IconTicketRate4: ImageRequireSource = require('../../../assets/img/icons/icon-ticket-rate4.png');
export const IconTicketRate5: ImageRequireSource = require('../../../assets/img/icons/icon-ticket-rate5.png');
export const IconTicketSend: ImageRequireSource = require('../../../assets/img/icons/icon-ticket-send.png');
export const IconTicketStatusInProgress: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--in-progress.png');
export const IconTicketStatusNew: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--new.png');
export const IconTicketStatusSuccess: ImageRequireSource = require('../../../assets/img/icons/icon-ticket--success.png');
export const filledThumbDown: ImageRequireSource = require('../../../assets/img/icons/red-thumbs-down.png');
export const filledThumbUp: ImageRequireSource = require('../../../assets/img/icons/green-thumbs-up.png');
export const greyThumbDown: ImageRequireSource = require('../../../assets/img/icons/grey-thumbs-down.png');
export const greyThumbUp: ImageRequireSource = require('../../../assets/img/icons/grey-thumbs-up.png');
export const HintsBackground: ImageRequireSource = require('../../../assets/img/icons/background-hints.png');
export const IconHintDisLike: ImageRequireSource = require('../../../assets/img/icons/icon-hint--dislike.png');
export const IconHintLike: ImageRequireSource = require('../../../assets/img/icons/icon-hint--like.png');
export const IconNoNews: ImageRequireSource = require('../../../assets/img/icons/icon-no-news.png');
export const IconMobile: ImageRequireSource = require('../../../assets/img/icons/icon-mobile.png');
export const IconSessionDelete: ImageRequireSource = require('../../../assets/img/icons/icon-session-delete.png');
export const IconUnknown: ImageRequireSource = require('../../../assets/img/icons/icon-unknown.png');
export const IconWeb: ImageRequireSource = require('../../../assets/img/icons/icon-web.png');
export const IconAM: ImageRequireSource = require('../../../assets/img/icons/icon--country-am.png');
export const IconBY: ImageRequireSource = require('../../../assets/img/icons/icon--country-by.png');
export const IconKG: ImageRequireSource = require('../../../assets/img/icons/icon--country-kg.png');
export const IconKZ: ImageRequireSource = require('../../../assets/img/icons/icon--country-kz.png');
export const IconRU: ImageRequireSource = require('../../../assets/img/icons/icon--country-ru.png');
export const IconUZ: ImageRequireSource = require('../../../assets/img/icons/icon--country-uz.png');
export const IconSort: ImageRequireSource = require('../../../assets/img/icons/icon-sort.png');
export const splashScreenImg: ImageRequireSource = require('../../../assets/img/splashscreen.png');
export const ScanAnimateImg: ImageRequireSource = require('../../../assets/img/scan-animate.png');
export const NewsImg: ImageRequireSource = require('../../../assets/img/news.png');
export const HelpImg: ImageRequireSource = require('../../../assets/img/help.png');
export const NewsCountImg: ImageRequireSource = require('../../../assets/img/news-count.png');
export const Barcode: ImageRequireSource = require('../../../assets/img/barcode.png');
export const Passport: ImageRequireSource = require('../../../assets/img/passport.png');
