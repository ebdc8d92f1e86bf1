import { useReducer } from 'react';

export const useForceUpdate = (): (() => void) => useReducer((drawings: number) => drawings + 1, 0)[1];
