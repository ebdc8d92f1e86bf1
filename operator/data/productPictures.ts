/*
 * Draws a product photo as SVG text from nothing but an article number and a photo number. The
 * article leads to a product and its drawing, or to a bag in a colour computed from the number.
 * The photo number then sets the turn, the zoom and the background, so equal arguments give an
 * equal picture and no image files are needed.
 */
import { type Product, productOfArticle } from './products';

/** A filled outline and the lines on it, in a square of 100. */
type Drawing = [color: string, outline: string, lines: string];

/**
 * The `Record` type demands a drawing for each product, so a new product does not compile until it
 * has one here. Outlines are filled by the even-odd rule: a second closed path inside the first
 * cuts a hole, as in the kettle's handle.
 */
const DRAWINGS: Record<Product, Drawing> = {
  sneakers: ['#8A919C', 'M8 36l12 6 14-10 22 18 28 7q10 3 9 15H7z', 'M9 65h83M36 46l5-6M44 52l5-6M52 57l4-5'],
  dress: ['#0E8A66', 'M36 6h6q8 12 16 0h6l3 20-7 14 20 54H20l20-54-7-14z', 'M40 41h20M44 50l-6 38M56 50l6 38'],
  jacket: [
    '#23386B',
    'M38 20q0-14 12-14t12 14l20 8 12 50-13 3-8-34v43H27V47l-8 34-13-3 12-50z',
    'M50 24v64M30 50h40M30 68h40M41 21l9 5 9-5',
  ],
  jeans: ['#3668B0', 'M29 6h42l6 88H57l-7-56-7 56H23z', 'M30 14h40M50 14v16M30 26q9 0 10-11M70 26q-9 0-10-11'],
  sweater: ['#D8BF96', 'M38 14q12 10 24 0l20 8 13 54-12 3-10-34v41H27V45L17 79 5 76l13-54z', 'M30 42l7 7 7-7 6 7 6-7 7 7 7-7M29 79h42'],
  boots: ['#7B4A26', 'M20 14h32l3 36 28 12q9 5 8 22H46l-4-5-2 5H18z', 'M20 74h69M42 26h9M43 36h9M44 46h9'],
  shirt: ['#FDFDFD', 'M36 16q14 14 28 0l30 16-9 17-12-6v43H27V43l-12 6-9-17z', 'M34 21q16 17 32 0M56 44h10v10H56z'],
  backpack: [
    '#6F7543',
    'M40 16q0-9 10-9t10 9q20 4 20 28v40q0 8-8 8H28q-8 0-8-8V44q0-24 20-28z',
    'M32 58h36v24H32zM32 66h36M30 40q20-22 40 0',
  ],
  headphones: ['#25262B', 'M12 54a38 40 0 0 1 76 0v22q0 10-12 10h-9V54h13a30 32 0 0 0-60 0h13v32h-9q-12 0-12-10z', 'M26 60v20M74 60v20'],
  phone: ['#41454D', 'M35 5h30q8 0 8 8v74q0 8-8 8H35q-8 0-8-8V13q0-8 8-8z', 'M32 17h36v64H32zM45 11h10M44 88h12'],
  kettle: [
    '#9BA7B1',
    'M10 24h20q16-16 32 0h16q12 0 12 14v18q0 10-17 12l2 20H19l5-46zM66 32l6 28q10-2 10-7V38q0-6-6-6z',
    'M23 80h49M46 38v32M46 46h6M46 58h6',
  ],
  linen: [
    '#A48BD4',
    'M22 22q28 6 56 0-5 13 0 26h6q8 0 8 9t-6 9q6 0 6 9t-8 9H16q-8 0-8-9t6-9q-6 0-6-9t8-9h6q5-13 0-26z',
    'M24 48h52M16 66h68',
  ],
  bricks: ['#D8433A', 'M50 4l14 16h-4v12h6v6h-5l8 48h11v9H20v-9h11l8-48h-5v-6h6V20h-4z', 'M46 22h8v9h-8zM39 50h22M37 62h26M35 74h30'],
  book: ['#2B3C8F', 'M26 8h54v84H26q-6 0-6-6V14q0-6 6-6z', 'M29 10v72M23 84h55M54 26l4 11h11l-9 7 3 11-9-7-9 7 3-11-9-7h11z'],
  cream: ['#E79AB0', 'M28 6h44L61 76v18H39V76z', 'M31 13h38M41 77h18M50 30q-14 18 0 24 14-6 0-24'],
  coffee: ['#5C3A24', 'M26 8h48v14l7 14v56H19V36l7-14z', 'M28 20h44M50 44a12 17 0 1 0 .1 0M50 46q-7 8 0 15t0 15'],
  earrings: [
    '#AEB6C2',
    'M28 14h4v24q26 42-2 46-28-4-2-46zM68 14h4v24q26 42-2 46-28-4-2-46z',
    'M30 54l6 12-6 10-6-10zM70 54l6 12-6 10-6-10z',
  ],
};

const BAG = 'M32 10h8v18h20V10h8l12 22v58H20V32z';

/** The same article always looks the same; its later photos come closer and turn. One that the stand-in does not sell is a bag. */
export function productPicture(article: number, photo: number): string {
  // Undefined for an article outside the product table, which selects the bag below.
  const product = productOfArticle(article);
  // Spreads article numbers over the colour circle: article 100 gives 4700 % 360 = 20. The
  // background uses it for known products too.
  const hue = (article * 47) % 360;
  const [color, outline, lines] = product ? DRAWINGS[product] : [`hsl(${hue},45%,52%)`, BAG, 'M36 54q14 18 28 0'];
  // The first photo stands straight. Later ones lean further and to alternating sides: -10 degrees
  // for the second, 15 for the third, -20 for the fourth.
  const turn = photo === 1 ? 0 : (photo % 2 ? 5 : -5) * photo;
  // Grows by 0.15 a photo, from 1 to 1.45 at the fourth, and starts again at 1 with the fifth.
  const zoom = 1 + ((photo - 1) % 4) * 0.15;
  // Transforms apply from right to left: the square of 100 is first centred on the origin, then
  // scaled and turned about its middle, and last moved to the centre of the 120 by 160 view. The
  // background moves 40 degrees along the colour circle with each photo. The shirt gets grey lines
  // because white ones would vanish on its near-white fill.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="450" height="600" viewBox="0 0 120 160">
    <rect width="120" height="160" fill="hsl(${(hue + (photo - 1) * 40) % 360},45%,88%)"/>
    <g transform="translate(60 80) rotate(${turn}) scale(${zoom}) translate(-50 -50)" stroke-linecap="round" stroke-linejoin="round">
      <path d="${outline}" fill="${color}" fill-rule="evenodd" stroke="#000" stroke-opacity=".15"/>
      <path d="${lines}" fill="none" stroke="${product === 'shirt' ? '#BBB' : '#FFF'}" stroke-opacity=".7" stroke-width="2"/>
    </g>
  </svg>`;
}
