import {useAtomValue} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {EyeOpenOutline} from '@/design-system/icons/EyeOpenOutline'
import {FlagReportOutline} from '@/design-system/icons/FlagReportOutline'
import {HideEyeCrossedOutline} from '@/design-system/icons/HideEyeCrossedOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import {HiddenListingsTestId} from '@/feature/listing-actions'
import {LdpScreenTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {listingActionUiAtom} from './listingActions'
import {useListingActions} from './useListingActions'

/** For who has read the page to its end and thinks the listing is not for them, or not right. */
export function ListingActionsWrapper() {
  const {listingHidden, isListingReported} = useAtomValue(listingActionUiAtom)
  const {toggleHidden, openReport} = useListingActions()
  const {spacing} = useVandra()
  return (
    <View style={[styles.row, {gap: spacing('x3'), padding: spacing('x4')}]}>
      {toggleHidden ? (
        <Button
          type="secondary"
          size="medium"
          style={styles.button}
          testID={listingHidden ? HiddenListingsTestId.buttonRestore : HiddenListingsTestId.buttonHide}
          onPress={toggleHidden}
        >
          <Button.Icon>{listingHidden ? <EyeOpenOutline /> : <HideEyeCrossedOutline />}</Button.Icon>
          <Button.Text>{listingText(listingHidden ? 'listing_actions_unhide' : 'listing_actions_hide')}</Button.Text>
        </Button>
      ) : null}
      {openReport ? (
        <Button
          type="secondary"
          size="medium"
          style={styles.button}
          disabled={isListingReported}
          testID={isListingReported ? LdpScreenTestId.bottomListingReportedStatus : LdpScreenTestId.bottomReportListingLink}
          onPress={openReport}
        >
          <Button.Icon>
            <FlagReportOutline />
          </Button.Icon>
          <Button.Text>{listingText(isListingReported ? 'reported' : 'listing_actions_report')}</Button.Text>
        </Button>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({row: {flexDirection: 'row'}, button: {flex: 1}})
