import type { FeatureModals } from '@/navigation/route';

export const modals: FeatureModals = {
  RATE_DISPUTE_MODAL: () => require('./components/rating/RateDisputeModal').RateDisputeModal,
  RATE_HELPER_MODAL: () => require('./components/rating/RateHelperModal').RateHelperModal,
  COMMENTS_FILTER_MODAL: () => require('./components/rating/CommentsFilterModal').CommentsFilterModal,
  RATING_FILTER_MODAL: () => require('./components/rating/RatingFilterModal').RatingFilterModal,
};
