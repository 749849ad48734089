import { useEffect, useState, useSyncExternalStore } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { EventDebuggerService } from '@/analytics/events/EventDebuggerService';
import { selectIsEventInspectorOn } from '@/features/shopper/profile/model/menuSelectors';
import {
  getEventAlertsStatusRequest,
  getEventAlertsV2StatusRequest,
} from '@/features/shopper/profile/model/menuSlice';
import { EventBadge } from './EventBadge';
import { EventInspectorSheet } from './EventInspectorSheet';

/** A developer's view of the events as they are posted. Belongs above everything else in the app's root, outside production. */
export function EventInspector() {
  const dispatch = useAppDispatch();
  // Switches that a developer left on are on again after the next start.
  useEffect(() => {
    dispatch(getEventAlertsStatusRequest());
    dispatch(getEventAlertsV2StatusRequest());
  }, [dispatch]);
  const isOn = useAppSelector(selectIsEventInspectorOn);
  return isOn ? <Inspector /> : null;
}

function Inspector() {
  const entries = useSyncExternalStore(EventDebuggerService.subscribe, EventDebuggerService.getEntries);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <EventBadge eventCount={entries.length} isVisible={!isOpen} onPress={() => setIsOpen(true)} />
      <EventInspectorSheet entries={entries} isVisible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}
