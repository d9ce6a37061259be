/*
 * Chooses between two ways out of a failed load. A listing that is gone gets its own words and a
 * button that leads back; other failures go to `ResultFailure` with the props as they came, so the
 * caller's retry is kept.
 */
import {useNavigation} from '@react-navigation/native'
import {failureKindOf} from '@/core/loading/failureKindOf'
import {FailureColumn} from '@/core/result-views/FailureColumn'
import {ResultFailure, type FailureProps} from '@/core/result-views/ResultFailure'
import {Button} from '@/design-system/button/Button'
import {listingText} from '../texts/listingText'

/** Why there is no listing. Asking again brings back none that is gone: where the user came from there are others. */
export function ListingFailure({isBrief, ...props}: FailureProps & {isBrief?: boolean}) {
  const navigation = useNavigation()
  const isGone = failureKindOf(props.exception) === 'gone'
  // Going back needs a page to go back to. When this one is the first, as it may be after opening
  // a link, even a listing that is gone is shown the common way, so the user isn't left with a
  // button that does nothing.
  if (!isGone || !navigation.canGoBack()) return <ResultFailure {...props} isBrief={isBrief} retryTestID="fetchErrorAlertRetry" />
  return (
    <FailureColumn
      title={listingText('listing_gone')}
      reason={listingText('listing_gone_reason')}
      isBrief={isBrief}
      testIDs={{title: 'emptyListing'}}
    >
      <Button testID="listingErrorAlertOk" onPress={() => navigation.goBack()} style={{alignSelf: 'stretch'}}>
        <Button.Text>{listingText('go_back')}</Button.Text>
      </Button>
    </FailureColumn>
  )
}
