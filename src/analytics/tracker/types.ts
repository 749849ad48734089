/** What trackers report of a screen: an impression, a click, or an event of its own. */
export interface TrackerEvent {
  event_name: string;
  timestamp: string;
  current_page: string;
  page_uuid: string;
  user_uuid: string;
  group_event_uuid: string;
  trace_uuid: string;
  parent_trace_uuid?: string;
  identifier_name?: string;
  identifier_id?: string | number | null;
  location?: string;
  event_data: EventData;
  [field: string]: unknown;
}

export interface EventData {
  impression_state?: 'start' | 'end';
  duration_in_seconds?: number;
  ended_by?: string;
  original_index?: number;
  visible_index?: number;
  position?: unknown;
  [detail: string]: unknown;
}
