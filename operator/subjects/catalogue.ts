import { productPicture } from '../data/productPictures';
import { productFields, productOfArticle } from '../data/products';
import { Answer, openRoute, refuse } from '../route';

/** The shop's public catalogue: photos and descriptions of the products. */
export const catalogue = [
  openRoute('GET basket /{host}/vol{vol}/part{part}/{nm}/images/big/{photo}.webp', async ({ params }) => {
    const article = Number(params.nm);
    const photo = Number(params.photo);
    const isFiledRight = Number(params.vol) === Math.floor(article / 100_000) && Number(params.part) === Math.floor(article / 1000);
    if (!isFiledRight || !(photo >= 1)) refuse(404, 'Фото не найдено');
    const { default: sharp } = await import('sharp');
    const drawing = Buffer.from(productPicture(article, photo));
    return new Answer(200, await sharp(drawing).webp({ effort: 0 }).toBuffer(), 'image/webp');
  }),

  openRoute('GET main /tools/v2/content/{article}/{model}', ({ params }) => {
    const product = productOfArticle(Number(params.article));
    const fields = product && productFields(product);
    if (fields?.model_code !== Number(params.model)) return [];
    const { name, brand } = fields.info;
    const description = `${name} от марки «${brand}». Поставляется в заводской упаковке, хранить в сухом месте.`;
    return [{ nm: { imt: { contents: [{ name: `${name} — 1 шт.,` }, { name: 'упаковка — 1 шт.' }], description } } }];
  }),
];
