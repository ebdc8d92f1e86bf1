import type { DrawerContentComponentProps } from '@react-navigation/drawer';
import { createContext, useContext } from 'react';

export type MenuNavigation = DrawerContentComponentProps['navigation'];

export const MenuContext = createContext<{ navigation: MenuNavigation } | null>(null);
export const MenuContextProvider = MenuContext.Provider;

export function useMenuContext() {
  const context = useContext(MenuContext);
  if (!context) throw new Error('Menu context cannot be null, please add a context provider');
  return context;
}
