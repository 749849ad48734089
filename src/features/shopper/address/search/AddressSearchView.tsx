import { useNavigation } from '@react-navigation/native';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { useRouteParams } from '@/navigation/routes/hooks';
import { AddressSearch } from './AddressSearch';

/** The address search as a screen: hands the choice to the form that opened it, and goes back there. */
export function AddressSearchView() {
  const { goBack } = useNavigation();
  const { type, country, onSelect } = useRouteParams<'AddressInputSearch'>();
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
