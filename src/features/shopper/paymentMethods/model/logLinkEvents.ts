/*
 * Passes each event of the bank link on to analytics, with its metadata renamed from snake case to
 * camel case. Logging starts with the call itself, so the caller has to keep the returned function
 * until the events no longer matter.
 */
import { type LinkEventMetadata, onLinkEvent } from '@/platform/bankLink';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

/**
 * Missing and null fields alike become an empty string, so the logged object has the same keys
 * whatever the event was.
 */
const describeEvent = (metadata: LinkEventMetadata) => ({
  errorCode: metadata.error_code ?? '',
  errorMessage: metadata.error_message ?? '',
  errorType: metadata.error_type ?? '',
  exitStatus: metadata.exit_status ?? '',
  institutionId: metadata.institution_id ?? '',
  institutionName: metadata.institution_name ?? '',
  institutionSearchQuery: metadata.institution_search_query ?? '',
  linkSessionId: metadata.link_session_id ?? '',
  mfaType: metadata.mfa_type ?? '',
  requestId: metadata.request_id ?? '',
  selection: metadata.selection ?? '',
  timestamp: metadata.timestamp ?? '',
  viewName: metadata.view_name ?? '',
});

/** Logs the events of the bank link's own screens. Returns the function that stops the logging. */
export const logLinkEvents = () =>
  onLinkEvent((eventName, metadata) =>
    GAEventCatalog.PaymentMethodManagement.Plaid.Event(eventName, describeEvent(metadata)),
  );
