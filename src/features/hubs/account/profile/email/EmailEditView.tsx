/*
 * Shows the e-mail form for the address given in the route. After a successful save it reports
 * this and opens the profile with emailUpdatedSuccess set.
 */
import { showSuccess } from '@/core/utils/alertHelper';
import { Page } from '@/components/page/Page';
import { useRouteParams } from '@/navigation/routes/hooks';
import { navigateToProfile } from '@/navigation/routes/menuNavigation';
import { EmailEditForm } from './EmailEditForm';

function leave() {
  showSuccess('emailUpdateSuccessfuly');
  navigateToProfile({ emailUpdatedSuccess: true });
}

/** The e-mail form as a screen of its own. */
export function EmailEditView() {
  return (
    <Page>
      <EmailEditForm email={useRouteParams<'EmailEdit'>().email} onChanged={leave} />
    </Page>
  );
}
