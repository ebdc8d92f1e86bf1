import { Answer, type OpenCall, openRoute } from '../route';

function page({ params }: OpenCall<unknown>) {
  const name = params.name?.replace(/[^\w-]/g, '');
  const html = `<!doctype html><meta name="viewport" content="width=device-width"><title>${name}</title><p>Здесь откроется внешняя страница: ${name}</p>`;
  return new Answer(200, html, 'text/html; charset=utf-8');
}

/** Where the application's outside links lead while no real address is set. */
export const outside = [
  openRoute('GET outside /{name}', page),
  openRoute('GET outside /promo-site/{name}', page),
  openRoute('GET outside /promo-site/docs/{name}.pdf', page),
  openRoute('GET outside /shop/catalog/{name}/detail.aspx', page),
  openRoute('GET outside /web-portal/docs/{name}/', page),
  openRoute('GET outside /main-site/docs/{name}/', page),
  openRoute('GET outside /web-portal/docs/requirements/{name}.html', page),
];
