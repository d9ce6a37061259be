/*
 * Draws the lister's card within the page: a row with picture and names that may lead to the
 * profile, then badge and rating, license details, the renter's own summary and the contact
 * actions. It reads the contact and listing atoms and keeps no state itself. A press on the badge
 * sets a shared atom, and the dialog that answers it is drawn by ContactBar, so the two have to be
 * on the page together.
 */
import {useAtomValue, useSetAtom} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {LicenseDetails} from '@/core/agent/LicenseDetails'
import {VerifiedAgentBadge} from '@/core/agent/VerifiedAgentBadge'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronRightSmallOutline} from '@/design-system/icons/ChevronRightSmallOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {RenterProfileSummary} from '../renter-profile/RenterProfileSummary'
import {listingUiAtom} from '../state/listingUi'
import {ContactAgentTestId} from '../testIds'
import {listingText} from '../texts/listingText'
import {ListingAttributePreview} from '../ui/ListingAttributePreview'
import {ContactAgentAction} from './ContactAgentAction'
import {contactAgentUiAtom, isViewAgentProfileEnabledAtom, setIsVerifiedAgentModalVisible} from './contactAgentUiAtom'
import {ListerImage} from './ListerImage'
import {RatingChip} from './RatingChip'
import {useAgentProfile} from './useAgentProfile'

/** Who offers the home, and every way to reach them. */
export function ContactAgentCard() {
  const {spacing} = useVandra()
  const lister = useAtomValue(contactAgentUiAtom)
  const {totalRating} = useAtomValue(listingUiAtom)
  const mayOpenProfile = useAtomValue(isViewAgentProfileEnabledAtom)
  // Writes the atom that ContactBar reads as isExplained; passing true opens its dialog.
  const explain = useSetAtom(setIsVerifiedAgentModalVisible)
  const openProfile = useAgentProfile()
  // Both have to hold: the listing's settings allow the profile, and there is a function that
  // opens it. Otherwise the row keeps its looks but loses its role, its chevron and its press.
  const isLink = mayOpenProfile && openProfile !== undefined
  // The short names are also the placeholders that the text cea_numbers is filled with, so
  // renaming them here changes what the text receives.
  const {agentLicense: agent, agencyLicense: agency} = lister
  // The rating row appears for a verified lister or for one with reviews. RatingChip draws nothing
  // at zero reviews, so a verified lister whom nobody has rated gets the badge alone.
  return (
    <ListingAttributePreview style={{gap: spacing('x4')}}>
      <Surface.Pressable
        role={isLink ? 'button' : undefined}
        disabled={!isLink}
        borderRadius="medium"
        foregroundColor={DefaultSurfaceForeground}
        testID="bottomAgentButton"
        style={[styles.row, {gap: spacing('x4')}]}
        onPress={openProfile}
      >
        <ListerImage testID={ContactAgentTestId.bottomAgentAvatar} />
        <View style={styles.rest}>
          <Text typography="title/xs" role="heading" aria-level={2} testID="bottomAgentName">
            {lister.agentName}
          </Text>
          {lister.agencyName ? (
            <Text typography="body/s" color="text/active/secondary" testID="bottomAgentAgencyName">
              {lister.agencyName}
            </Text>
          ) : null}
          {lister.displayCEANumber && (
            <Text typography="caption/xs" color="text/active/secondary" testID="bottomAgentCEANumber">
              {listingText('cea_numbers', {agent, agency})}
            </Text>
          )}
        </View>
        {isLink && <Icon icon={ChevronRightSmallOutline} />}
      </Surface.Pressable>
      {(lister.isVerified || totalRating > 0) && (
        <View testID="bottomAgentRating" style={[styles.row, styles.wrapped, {gap: spacing('x3')}]}>
          {lister.isVerified && <VerifiedAgentBadge t={listingText} onPressBadge={() => explain(true)} />}
          <RatingChip />
        </View>
      )}
      {lister.displayLicenseDetails && agent !== '' && <LicenseDetails t={listingText} agentLicense={agent} />}
      <RenterProfileSummary />
      <ContactAgentAction eventLoc="Middle Card" isOnPage />
    </ListingAttributePreview>
  )
}

/**
 * The names take all the width that is left, which keeps the chevron at the far end of the row.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, wrapped: {flexWrap: 'wrap'}, rest: {flex: 1}})
