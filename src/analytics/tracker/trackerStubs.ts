/*
 * Provides trackers that have the shape of the working ones and do nothing, so callers can use
 * them without checking whether tracking is possible.
 */
import type { ClickTracker, CustomEventTracker, ImpressionTracker, ListTracker } from './trackerTypes';

const nothing = () => {};

export const clickTrackerStub: ClickTracker = { trackClick: nothing };
export const customEventTrackerStub: CustomEventTracker = { trackEvent: nothing };
export const impressionTrackerStub: ImpressionTracker = {
  trackImpression: nothing,
  trackImpressionEnd: nothing,
};
/**
 * The config has the same values as the defaults in useListTracker, so a list behaves alike with
 * either.
 */
export const listTrackerStub: ListTracker<unknown> = {
  viewabilityConfig: { itemVisiblePercentThreshold: 50, minimumViewTime: 300 },
  onViewableItemsChanged: nothing,
  getItemProps: () => ({ onItemPress: nothing }),
};

/** What trackers are while tracking is off. */
export const allStubs = {
  useListTracker: () => listTrackerStub,
  useImpressionTracker: () => impressionTrackerStub,
  useClickTracker: () => clickTrackerStub,
  useCustomEventTracker: () => customEventTrackerStub,
};
