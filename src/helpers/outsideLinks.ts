import { outsideUrl } from '@/platform/settings';

const withQuery = (url: string, query: string) => `${url}${url.includes('?') ? '&' : '?'}${query}`;

export const WEB_PORTAL_URL = outsideUrl(process.env.EXPO_PUBLIC_WEB_PORTAL_URL, 'web-portal').replace(/\/+$/, '');
export const BRAND_BOOK_URL = `${WEB_PORTAL_URL}/docs/requirements/branding.html`;
export const MOBILE_GUIDE_URL = `${WEB_PORTAL_URL}/docs/mobile-guide/`;
export const LEARNING_PORTAL_URL = outsideUrl(process.env.EXPO_PUBLIC_LEARNING_PORTAL_URL, 'learning-portal');
export const PROMO_SITE_URL = outsideUrl(process.env.EXPO_PUBLIC_PROMO_SITE_URL, 'promo-site');
export const PIC_POINT_MAP_URL = outsideUrl(process.env.EXPO_PUBLIC_PIC_POINT_MAP_URL, 'point-map');
export const PARTNERS_CHAT_URL = outsideUrl(process.env.EXPO_PUBLIC_PARTNERS_CHAT_URL, 'partners-chat');
/** Only shown, as the example of a link to a video. */
export const CLOUD_STORAGE_URL = process.env.EXPO_PUBLIC_CLOUD_STORAGE_URL || 'https://disk.example.com';
export const STAFF_CHAT_URL = outsideUrl(process.env.EXPO_PUBLIC_STAFF_CHAT_URL, 'staff-chat');
export const STREAM_SITE_URL = withQuery(
  outsideUrl(process.env.EXPO_PUBLIC_STREAM_SITE_URL, 'stream-site'),
  'utm_source=rarover&utm_content=banner',
);

const SHOP_SITE_URL = outsideUrl(process.env.EXPO_PUBLIC_SHOP_SITE_URL, 'shop').replace(/\/+$/, '');
export const PERSONAL_DATA_POLICY_URL = `${outsideUrl(process.env.EXPO_PUBLIC_MAIN_SITE_URL, 'main-site').replace(/\/+$/, '')}/docs/terms/`;
export const productPageUrl = (article: number | string) => `${SHOP_SITE_URL}/catalog/${encodeURIComponent(article)}/detail.aspx`;
export const STICKERS_URL = withQuery(productPageUrl(process.env.EXPO_PUBLIC_STICKERS_ARTICLE || 'stickers'), 'targetUrl=SP');

const PROMO_SITE_ROOT = PROMO_SITE_URL.replace(/\/+$/, '');
export const PROMO_BRAND_BOOK_URL = `${PROMO_SITE_ROOT}/docs/brandbook.pdf`;
export const SIGNBOARD_CONTRACTORS_URL = `${PROMO_SITE_ROOT}/list-sign-boards-contractors`;
export const FEEDBACK_FORM_URL = `${PROMO_SITE_URL}#feedback`;
export const HOUSEHOLD_GOODS_URL = outsideUrl(process.env.EXPO_PUBLIC_HOUSEHOLD_GOODS_URL, 'household-goods');
export const LAYOUT_HELP_EMAIL = process.env.EXPO_PUBLIC_LAYOUT_HELP_EMAIL || 'layout@orvellamark.example';

/** The shop's article numbers of what a new point gets as a gift. */
export const GIFT_ARTICLES = {
  controller: process.env.EXPO_PUBLIC_GIFT_CONTROLLER_ARTICLE || '000000001',
  bracket: process.env.EXPO_PUBLIC_GIFT_BRACKET_ARTICLE || '000000002',
  whiteSignboard: process.env.EXPO_PUBLIC_GIFT_WHITE_SIGNBOARD_ARTICLE || '000000003',
  purpleSignboard: process.env.EXPO_PUBLIC_GIFT_PURPLE_SIGNBOARD_ARTICLE || '000000004',
};

/** Holds the user's token: never log it, and never put it into a message. */
export const learningPortalUrl = (accessToken: string) => withQuery(LEARNING_PORTAL_URL, `access_token=${encodeURIComponent(accessToken)}`);
