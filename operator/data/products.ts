/**
 * Holds the product table and derives from it the product names and the fields of a goods record.
 * Codes are computed from a product's place in the table and not stored, so the order of the rows
 * is part of the data: a row inserted in the middle changes the codes of those after it. Looking
 * up an article reverses the same computation by search.
 */
const PRODUCTS = {
  sneakers: ['Кроссовки беговые', 'Northstep', '42', 'серый', 4590],
  dress: ['Платье миди с поясом', 'Вельмира', '44', 'изумрудный', 3290],
  jacket: ['Куртка зимняя с капюшоном', 'Полярный круг', '50', 'тёмно-синий', 8990],
  jeans: ['Джинсы прямые', 'Denimora', '32/34', 'синий', 2790],
  sweater: ['Свитер из шерсти мериноса', 'Тёплый край', 'M', 'молочный', 3649.5],
  boots: ['Ботинки кожаные', 'Northstep', '38', 'коричневый', 6190],
  shirt: ['Футболка хлопковая', 'Простая нить', 'L', 'белый', 690],
  backpack: ['Рюкзак городской, 22 л', 'Тропа', '0', 'хаки', 2390],
  headphones: ['Наушники беспроводные', 'Sonvik', '0', 'чёрный', 2990],
  phone: ['Смартфон 8/256 ГБ', 'Lumetra', '0', 'графит', 24990],
  kettle: ['Чайник электрический, 1,7 л', 'Домовея', '0', 'стальной', 1890],
  linen: ['Постельное бельё из сатина', 'Сонная долина', 'евро', 'лавандовый', 3450],
  bricks: ['Конструктор «Маяк», 640 деталей', 'Кубиград', '0', '', 1749],
  book: ['Атлас звёздного неба', 'Белый парус', '0', '', 845],
  cream: ['Крем для рук, 75 мл', 'Луговица', '0', '', 219.9],
  coffee: ['Кофе в зёрнах, 1 кг', 'Утро в горах', '0', '', 1390],
  earrings: ['Серьги серебряные', 'Аргентея', '0', 'серебристый', 2150],
} satisfies Record<string, [name: string, brand: string, size: string, color: string, price: number]>;

export type Product = keyof typeof PRODUCTS;

/**
 * Follows the order in which the table is written, which `productFields` depends on for its index.
 */
export const products = Object.keys(PRODUCTS) as Product[];

const JEWELLERY = 204;
/**
 * A single bit with the value 4, set for the cream and the coffee, whose `no_return` is also true.
 */
const NEVER_GOES_BACK = 1 << 2;

/** The keys of a goods record that describe the product. */
export function productFields(product: Product) {
  // For the dress, at index 1, this gives the vendor code 14203511 + 9130417 = 23333928, three
  // pictures and the parent 2. Earrings take the jewellery number instead of their index plus one.
  const [name, brand, goods_size, color, price] = PRODUCTS[product];
  const index = products.indexOf(product);
  const no_return = product === 'cream' || product === 'coffee';
  const parent_id = product === 'earrings' ? JEWELLERY : index + 1;
  return {
    vendor_code: 14_203_511 + index * 9_130_417,
    model_code: 40_118_260 + index * 7_351,
    barcode: String(2_037_481_920_015 + index * 10_007),
    price,
    sale_conditions: no_return ? NEVER_GOES_BACK : 0,
    info: { name, brand, goods_size, color, no_return, pics_cnt: 2 + (index % 4), adult: false, parent_id },
  };
}

/**
 * Computes the fields of one product after another until the code matches. An unknown article
 * gives undefined, which callers have to handle.
 */
export const productOfArticle = (article: number) => products.find((product) => productFields(product).vendor_code === article);
