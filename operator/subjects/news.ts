import { type Article, newsOf, publishNews, readNewsOf } from '../data/news';
import { type Call, openRoute, refuse, route } from '../route';

const record = ({ hasFiles, ...article }: Article, { user, origin }: Call<unknown>) => ({
  ...article,
  media: hasFiles ? JSON.stringify([{ url: `${origin}/samples/photo.png` }]) : '',
  documents: hasFiles ? JSON.stringify([{ url: `${origin}/samples/document.pdf`, type: 'pdf', name: 'Памятка по приёмке' }]) : '',
  read_by_user: readNewsOf(user).has(article.id),
});

const named = ({ state, params }: Call<unknown>) =>
  newsOf(state).find(({ id }) => id === Number(params.id)) ?? refuse(404, 'Новость не найдена');

export const news = [
  route('GET quality /news/mobile/v1/news/search', (call) => {
    const { state, query } = call;
    const wanted = (query.get('query') ?? '').toLowerCase();
    const hits = newsOf(state).filter(({ title, content }) => `${title}\n${content}`.toLowerCase().includes(wanted));
    const page = hits.slice(Number(query.get('skip'))).slice(0, Number(query.get('take')));
    return { news: page.map((article) => record(article, call)), total: hits.length };
  }),
  route('POST quality /news/mobile/v1/news/{id}', (call) => void readNewsOf(call.user).add(named(call).id)),
  route('GET base /api/v2/news/{id}', (call) => ({ data: record(named(call), call) })),
  openRoute<{ title: string; content?: string }>('POST control /publish-news', ({ state, body }) =>
    publishNews(state, body.title, body.content),
  ),
];
