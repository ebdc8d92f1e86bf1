import { headerBack, headerText } from '@/navigation/headers/common';
import type { FeatureRoute } from '@/navigation/route';

declare module '@/navigation/route' {
  interface RouteParams {
    GuaranteeFeeAgreementStep: { pickpointOrderId: number | string };
    /** `removalTime` is the seconds left to pay, 0 when unknown. */
    orderStatusView: HeaderParams & { orderId: number; removalTime?: number };
    orderBrandConfirmation: HeaderParams & { orderId: number };
    editOrder: { orderId: number };
    viewOrder: { orderId: number };
  }
}

export const routes: FeatureRoute[] = [
  {
    key: 'SelectPickPointCountryStep',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/wizard/AddOrderPickPointCountryStep').AddOrderPickPointCountryStep,
  },
  {
    key: 'RequirementsFamiliarizationStep',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/wizard/AddOrderRequirementsFamiliarizationStep').AddOrderRequirementsFamiliarizationStep,
  },
  {
    key: 'PickPointLocationStep',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/wizard/AddOrderPickPointLocationStep').AddOrderPickPointLocationStep,
  },
  {
    key: 'WorkingConditionsStep',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/wizard/AddOrderWorkingConditionsStep').AddOrderWorkingConditionsStep,
  },
  {
    key: 'PhotosUploadingStep',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/wizard/AddOrderPhotosUploadingStep').AddOrderPhotosUploadingStep,
  },
  {
    key: 'OfferStep',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/wizard/reviewSteps').AddOrderOfferStep,
  },
  {
    key: 'AdditionalDescriptionStep',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/wizard/reviewSteps').AddOrderAdditionalDescriptionStep,
  },
  {
    key: 'SendingOrderStep',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/wizard/reviewSteps').AddOrderSendingOrderStep,
  },
  {
    key: 'GuaranteeFeeAgreementStep',
    groups: ['signedIn'],
    header: headerText({ subTitle: 'Оплата гарантийного взноса' }),
    getComponent: () => require('./screens/GuaranteeFeeAgreementStepScreen').GuaranteeFeeAgreementStepScreen,
  },
  {
    key: 'orderStatusView',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/OrderStatusViewScreen').OrderStatusViewScreen,
  },
  {
    key: 'orderBrandConfirmation',
    groups: ['signedIn'],
    header: headerText(),
    getComponent: () => require('./screens/OrderBrandConfirmation').OrderBrandConfirmation,
  },
  {
    key: 'editOrder',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/EditOrderScreen').EditOrderScreen,
  },
  {
    key: 'viewOrder',
    groups: ['signedIn'],
    header: headerBack(),
    getComponent: () => require('./screens/ViewOrderScreen').ViewOrderScreen,
  },
];
