/*
 * Joins the route arrays of the subjects into the single list `routes`. The subjects are loaded
 * first and their arrays are then copied in, once, when this module is evaluated. A route added to
 * a subject's array after that does not reach the list. A subject that imported this module back
 * could be read before its constant is set, which would stop the loading.
 */
import { acceptance } from './acceptance';
import { account } from './account';
import { acts } from './acts';
import { balance } from './balance';
import { buyerRatings } from './buyerRatings';
import { cameras } from './cameras';
import { catalogue } from './catalogue';
import { chatBot } from './chatBot';
import { couriers } from './couriers';
import { deductions } from './deductions';
import { employeeStatistics } from './employeeStatistics';
import { geocoder } from './geocoder';
import { goods } from './goods';
import { goodsCare } from './goodsCare';
import { hangingGoods } from './hangingGoods';
import { help } from './help';
import { inventories } from './inventories';
import { issue } from './issue';
import { lock } from './lock';
import { lots } from './lots';
import { news } from './news';
import { notices } from './notices';
import { offer } from './offer';
import { orders } from './orders';
import { outside } from './outside';
import { owners } from './owners';
import { packages } from './packages';
import { payouts } from './payouts';
import { pointActions } from './pointActions';
import { pointDetails } from './pointDetails';
import { pointForms } from './pointForms';
import { pointRating } from './pointRating';
import { points } from './points';
import { queue } from './queue';
import { returnBoxes } from './returnBoxes';
import { returns } from './returns';
import { samples } from './samples';
import { sessions } from './sessions';
import { signIn } from './signIn';
import { staff } from './staff';
import { statistics } from './statistics';
import { stories } from './stories';
import { tickets } from './tickets';
import { uploads } from './uploads';
import { vacancies } from './vacancies';

/**
 * A new subject needs both its import and its line here; the import alone adds no routes. Within a
 * subject the routes keep their own order, and subjects follow one another as listed: the four of
 * `goodsCare` come directly after the three of `goods`.
 */
export const routes = [
  // One subject a line.
  ...acceptance,
  ...account,
  ...acts,
  ...balance,
  ...buyerRatings,
  ...cameras,
  ...catalogue,
  ...chatBot,
  ...couriers,
  ...deductions,
  ...geocoder,
  ...employeeStatistics,
  ...goods,
  ...goodsCare,
  ...hangingGoods,
  ...inventories,
  ...help,
  ...lock,
  ...lots,
  ...news,
  ...notices,
  ...issue,
  ...offer,
  ...orders,
  ...outside,
  ...owners,
  ...packages,
  ...payouts,
  ...pointActions,
  ...pointDetails,
  ...pointForms,
  ...pointRating,
  ...points,
  ...returnBoxes,
  ...returns,
  ...samples,
  ...queue,
  ...sessions,
  ...signIn,
  ...staff,
  ...statistics,
  ...stories,
  ...tickets,
  ...uploads,
  ...vacancies,
];
