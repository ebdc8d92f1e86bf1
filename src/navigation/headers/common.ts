import type { RouteHeader } from '../route';
import type { HeaderBackProps } from './HeaderBack';
import type { HeaderDefaultProps } from './HeaderDefault';
import type { HeaderOrderProps } from './HeaderOrder';
import type { HeaderTextProps } from './HeaderText';

// The shell's headers in the form that a `routes.ts` needs: `header: headerBack({ screen: Screens.goods })`.

export const headerDefault = (props?: HeaderDefaultProps): RouteHeader => ({
  getComponent: () => require('./HeaderDefault').HeaderDefault,
  props,
});

export const headerBack = (props?: HeaderBackProps): RouteHeader => ({ getComponent: () => require('./HeaderBack').HeaderBack, props });

export const headerText = (props?: HeaderTextProps): RouteHeader => ({ getComponent: () => require('./HeaderText').HeaderText, props });

export const headerTitle = (): RouteHeader => ({ getComponent: () => require('./HeaderTitle').HeaderTitle });

export const headerPickPoints = (): RouteHeader => ({ getComponent: () => require('./HeaderPickPoints').HeaderPickPoints });

export const headerNews = (): RouteHeader => ({ getComponent: () => require('./HeaderNews').HeaderNews });

export const headerAccept = (props?: Pick<HeaderBackProps, 'screen'>): RouteHeader => ({
  getComponent: () => require('./HeaderAccept').HeaderAccept,
  props,
});

export const headerFindUser = (props?: Pick<HeaderBackProps, 'screen'>): RouteHeader => ({
  getComponent: () => require('./HeaderFindUser').HeaderFindUser,
  props,
});

export const headerOrder = (props?: HeaderOrderProps): RouteHeader => ({ getComponent: () => require('./HeaderOrder').HeaderOrder, props });

export const headerOrders = (): RouteHeader => ({ getComponent: () => require('./HeaderOrders').HeaderOrders });
