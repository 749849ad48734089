import { useNavigation, useRoute } from '@react-navigation/native';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import type { AddressSearchParams } from '../routeParams';
import { AddressSearch } from './AddressSearch';

/** The address search as a screen: hands the choice to the form that opened it, and goes back there. */
export function AddressSearchView() {
  const { goBack } = useNavigation();
  const { type, country, onSelect } = useRoute().params as AddressSearchParams;
  const whenInFront = useWhenInFront();
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <AddressSearch
        type={type}
        country={country}
        onClose={goBack}
        onSelect={(choice) =>
          whenInFront(() => {
            onSelect?.(choice);
            goBack();
          })
        }
      />
    </StyledSafeArea>
  );
}
