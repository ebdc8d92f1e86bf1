import { Observer } from 'mobx-react-lite';
import { useWindowDimensions } from 'react-native';
import { Pager } from '@/Components/tabs/Pager';
import type { PackageUiModel } from '../../stores/PackageUiModel';
import { Package } from './Package';

const REST_OF_SHEET = 500;
/** On a small phone the sheet scrolls instead of cutting the stepper off. */
const MIN_HEIGHT = 250;

export function PackagesSwiper({ packages }: { packages: readonly PackageUiModel[] }) {
  const height = Math.max(useWindowDimensions().height - REST_OF_SHEET, MIN_HEIGHT);

  const renderPage = (index: number) => {
    const row = packages[index];
    if (!row) return null;
    return <Observer>{() => <Package name={row.name} nm={row.nm} value={row.count} setValue={(count) => row.setValue(count)} />}</Observer>;
  };

  return <Pager arrows count={packages.length} renderPage={renderPage} style={{ height }} />;
}
