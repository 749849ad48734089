import { useNavigation } from '@react-navigation/native';
import { isAxiosError } from 'axios';
import { i18n } from '@/core/i18n/i18n';
import { useChange } from '@/core/store/useChange';
import { setFormErrorStatus } from '@/core/utils/errors';
import { useForm } from '@/components/hooks/useForm';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { TextInput } from '@/components/inputs/TextInput';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { CenteredText } from '@/components/text/CenteredText';
import { normalizeStoreCode } from './storeCodeHelpers';
import { signup } from '@/features/paying/virtualCards/model/virtualCardApi';

/** The first step of joining a store's card programme. */
export function AddStoreCodeView() {
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();
  const form = useForm({
    initialValues: { cpm_code: '' },
    validate: ({ cpm_code }) =>
      cpm_code.trim() ? {} : { cpm_code: `${i18n.t('codeText')} ${i18n.t('required')}` },
    onSubmit: ({ cpm_code }): void => void mutate({ cpm_code: normalizeStoreCode(cpm_code) }),
  });
  const { mutate, isPending } = useChange(signup, {
    key: ['joinProgramme'],
    onSuccess: (programData) => whenInFront(() => navigation.navigate('ProgramIntro', { programData })),
    onError: (error) => {
      const status = isAxiosError(error) ? error.response?.status : undefined;
      const fallback = i18n.t('unknownErrorOccured');
      if (status === 400 || status === 404) setFormErrorStatus(error, form, fallback);
      else form.setStatus(fallback);
    },
  });

  return (
    <Page
      foot={<PageButton title={i18n.t('continue')} isLoading={isPending} onPress={() => form.submit()} />}
    >
      <CenteredText color="info">{i18n.t('addStoreCodeSubHeader')}</CenteredText>
      <TextInput
        label={i18n.t('storeCodeInputText')}
        value={form.values.cpm_code}
        errorMessage={form.errors.cpm_code ?? form.status}
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={(cpm_code) => form.change({ cpm_code })}
        onBlur={() => form.check('cpm_code')}
        onSubmitEditing={() => form.submit()}
      />
    </Page>
  );
}
