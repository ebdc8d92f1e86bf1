import { createContext, useContext } from 'react';
import { CourierCoodsStore } from '../stores/CourierCoodsStore';

export type { SuspendedCourierIssue } from '../stores/courierCells';

export const courierGoodsStore = new CourierCoodsStore();

export const CourierGoodsStoreContext = createContext(courierGoodsStore);

export const useCourierGoodsStore = () => useContext(CourierGoodsStoreContext);
