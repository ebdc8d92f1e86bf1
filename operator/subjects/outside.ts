import { Answer, openRoute } from '../route';

/** Where the application's outside links lead while no real address is set. */
export const outside = [
  openRoute('GET outside /{name}', ({ params }) => {
    const name = params.name?.replace(/[^\w-]/g, '');
    const page = `<!doctype html><meta name="viewport" content="width=device-width"><title>${name}</title><p>Здесь откроется внешняя страница: ${name}</p>`;
    return new Answer(200, page, 'text/html; charset=utf-8');
  }),
];
