import dayjs from 'dayjs';
import { reaction } from 'mobx';
import 'dayjs/locale/ru';
import { when } from 'mobx';
import type { ComponentType } from 'react';
import { LogBox } from 'react-native';
import { restoreBaseUrl } from '@/api/nodes';
import { loadAnswerStyles } from '@/features/content/shared/answerPage';
import { loadMainScreens } from '@/navigation/loadMainScreens';
import { navigate } from '@/navigation/ref';
import { errorReporter, startErrorReporter } from '@/platform/errorReporter';
import { fileBytes } from '@/platform/fileBytes';
import { appManifest } from '@/platform/manifest';
import { push } from '@/platform/push';
import { holdSplash, splashHidden } from '@/platform/splash';
import { db, openDatabaseAfter } from '@/storage/database';
import { checkDataVersion } from '@/storage/keyValue';
import { startLoggers } from '@/storage/loggers';
import { instance, setInstance } from '@/stores/holder';
import { RootStore } from '@/stores/RootStore';
import { AppRoot } from './AppRoot';
import { GalleryRoot, isGalleryRequested } from './GalleryRoot';
import { needsMainScreens } from './needsMainScreens';
import { installStringFunctions } from './strings';

/**
 * Everything that happens before the first drawing; returns the root component.
 * Nothing is awaited, but the order counts: the device store answers in the order in which it is asked.
 */
export function setUp(): ComponentType {
  installStringFunctions();
  void checkDataVersion();
  startErrorReporter();
  void restoreBaseUrl();
  openDatabaseAfter(splashHidden);
  void splashHidden.then(startLoggers).then(loadAnswerStyles);
  // Photos of passports would otherwise stay on the device for good. The next start tries again.
  splashHidden.then(fileBytes.deleteAllPicked).catch(() => {});
  setInstance(new RootStore());

  push.presentInForeground();
  const gallery = isGalleryRequested();
  void loadMainScreens(gallery ? undefined : Promise.race([splashHidden, when(needsMainScreens)]));
  // Lets a developer or a journey reach what no button leads to.
  if (!appManifest.isRelease) Object.assign(globalThis, { navigate, instance, db, reaction });

  LogBox.ignoreAllLogs();
  holdSplash();
  dayjs.locale('ru');

  return gallery ? GalleryRoot : errorReporter.wrap(AppRoot);
}
