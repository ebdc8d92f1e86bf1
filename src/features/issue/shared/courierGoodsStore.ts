import { createContext, useContext } from 'react';
import { CourierCoodsStore } from '../stores/CourierCoodsStore';

export const courierGoodsStore = new CourierCoodsStore();

export const CourierGoodsStoreContext = createContext(courierGoodsStore);

export const useCourierGoodsStore = () => useContext(CourierGoodsStoreContext);
