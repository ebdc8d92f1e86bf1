import { expect, type Page } from '@playwright/test';
import { type CodeFormat, codePicture } from '../operator/codePicture';

// Call `stubCamera`, `chooseKeyboardScanner` and `stubSpeech` before the page opens.

type Lens = { picture?: HTMLImageElement; tracks: MediaStreamTrack[] };
declare const lens: Lens;

/** An allowed camera that sees a canvas. A scanner takes a code once while it stays in view, and the next one 3 s later. */
export async function stubCamera(page: Page, frame = { width: 1280, height: 720 }) {
  await page.context().grantPermissions(['camera']);
  await page.addInitScript((frame) => {
    Object.assign(window, { lens: { tracks: [] } });
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), frame);
      const paper = canvas.getContext('2d');
      const stream = canvas.captureStream();
      lens.tracks.push(...stream.getTracks());
      const draw = () => {
        if (!paper || !stream.active) return;
        Object.assign(paper, { fillStyle: '#8a8f98', imageSmoothingEnabled: false }).fillRect(0, 0, frame.width, frame.height);
        if (lens.picture) {
          const isSquare = lens.picture.width === lens.picture.height;
          const [width, height] = isSquare ? [240, 240] : [800, 200];
          paper.drawImage(lens.picture, (frame.width - width) / 2, (frame.height - height) / 2, width, height);
        }
        setTimeout(draw, 50);
      };
      draw();
      return stream;
    };
  }, frame);

  return {
    /** Holds the code in front of the camera, in place of the one before. */
    async show(code: string, format?: CodeFormat) {
      await page.evaluate(
        async (src) => {
          const picture = Object.assign(new Image(), { src });
          await picture.decode();
          lens.picture = picture;
        },
        await codePicture(code, format),
      );
    },
    hide: () => page.evaluate(() => void delete lens.picture),
    isOn: () => page.evaluate(() => lens.tracks.some(({ readyState }) => readyState === 'live')),
  };
}

/** Sets the device to a hardware scanner, which has no lock and so makes the quicker journey. */
export const chooseKeyboardScanner = (page: Page) =>
  page.addInitScript(() => {
    // Without the version the first start empties the store.
    localStorage.setItem('@pnt-ap.dataVersion', '1');
    localStorage.setItem('@pnt-ap.isPhysicalScanner', 'true');
  });

export const codeField = (page: Page) => page.getByLabel('Сканированный код').filter({ visible: true });

/** Types as a hardware scanner does: it never clicks, so the field must have the focus by itself. */
export async function typeCode(page: Page, code: string) {
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type(code);
  await page.keyboard.press('Enter');
}

/** The list gets each spoken text a moment later: read it with `expect.poll(() => spoken)`. */
export async function stubSpeech(page: Page): Promise<string[]> {
  const spoken: string[] = [];
  await page.exposeFunction('noteSpeech', (text: string) => spoken.push(text));
  await page.addInitScript(() => {
    speechSynthesis.speak = ({ text }) => Reflect.get(window, 'noteSpeech')(text);
  });
  return spoken;
}
