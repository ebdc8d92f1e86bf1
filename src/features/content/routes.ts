import { headerNews, headerText, headerTitle } from '@/navigation/headers/common';
import type { FeatureRoute, HeaderParams } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    /** With `finish` the last button runs it, and nothing is signed. */
    offer: (HeaderParams & { links?: string[]; titles?: string[]; finish?: () => unknown }) | undefined;
    renderHTMLScreen: HeaderParams & { html: string };
    question: { title: string; html: string };
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'offer',
    groups: ['registration', 'signedIn'],
    header: headerTitle(),
    getComponent: () => require('./screens/OfferScreen').OfferScreen,
  },
  { key: 'documents', groups: ['drawer', 'signedIn'], getComponent: () => require('./screens/DocumentsScreen').DocumentsScreen },
  {
    key: 'renderHTMLScreen',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/RenderHTMLScreen').RenderHTMLScreen,
  },
  { key: 'newsList', groups: ['drawer'], header: headerNews(), getComponent: () => require('./screens/NewsListScreen').NewsListScreen },
  { key: 'news', groups: ['signedIn'], header: headerText(), getComponent: () => require('./screens/NewsScreen').NewsScreen },
  { key: 'faq', groups: ['drawer'], getComponent: () => require('./screens/FaqScreen').FaqScreen },
  { key: 'question', groups: ['signedIn'], header: headerText(), getComponent: () => require('./screens/QuestionScreen').QuestionScreen },
  { key: 'aboutApp', groups: ['drawer'], getComponent: () => require('./screens/AboutAppScreen').AboutAppScreen },

  // No button leads to the last three.
  { key: 'rules', groups: ['drawer'], getComponent: () => require('./screens/RulesScreen').RulesScreen },
  { key: 'chatBot', groups: ['drawer'], getComponent: () => require('./screens/ChatBotScreen').ChatBotScreen },
  {
    key: 'hintScreen',
    groups: ['signedIn'],
    header: { getComponent: () => require('./components/hints/HeaderHint').HeaderHint },
    getComponent: () => require('./screens/HintScreen').HintScreen,
  },
];
