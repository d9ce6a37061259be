/*
 * Draws a strip with the lister's picture, the name and a contact button in one row. The origin
 * fields aren't used here; they pass through to the button, which hands them on to the contact
 * sheet. Since the button is told to use the sheet, a press presents the one behind
 * contactSheetRef for projects as well as for agents' listings.
 */
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {Text} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {ContactOrigin, ContactSheetRef} from '@zv/actions/contact/contactSheet'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {LeadContactButton} from './LeadContactButton'
import {ListerImage} from './ListerImage'

interface ListingHeaderProps extends ContactOrigin {
  listing: ListingRecord
  /**
   * Required here, though optional on the button, which hides itself on the sheet way without it.
   */
  contactSheetRef: ContactSheetRef
  listingTestIds?: Partial<Record<'agentProfilePhoto' | 'agentProfileCta' | 'contactAgentCTA', string>>
  isHighLoadPriority?: boolean
  /** Opens the lister's profile. */
  onAgentPress?: (listing: ListingRecord) => void
}

/** Names the lister on top of a card that somebody pays for, and how to reach them. */
export function ListingHeader(props: ListingHeaderProps) {
  // What remains in origin is spread onto the button before the named props, so those win over a
  // field of the same name.
  const {listing, contactSheetRef, listingTestIds, isHighLoadPriority, onAgentPress, ...origin} = props
  const {t} = useLocale()
  const styles = useStyles()
  return (
    <View style={styles.strip} {...injectGroupId(listing.id && `${listing.id}-listing-header`)}>
      <ListerImage
        id={{image: listingTestIds?.agentProfilePhoto, cta: listingTestIds?.agentProfileCta}}
        listing={listing}
        isHighLoadPriority={isHighLoadPriority}
        size={48}
        withShadow={false}
        withCrown={listing.faInfo?.isFeaturedAgent}
        onPress={onAgentPress && (() => onAgentPress(listing))}
      />
      <Text typography="label/s" color="text/active/tertiary" numberOfLines={2} style={styles.name}>
        {listing.agent?.name}
      </Text>
      <LeadContactButton
        {...origin}
        id={listingTestIds?.contactAgentCTA}
        listing={listing}
        contactSheetRef={contactSheetRef}
        shouldShowBottomSheetCTA
        withNewDesign
        buttonType="light"
        buttonText={t('contact')}
      />
    </View>
  )
}

/**
 * The name takes the free width, which keeps the button at the far end whatever the name's length.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing('x3'),
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x2'),
    borderTopLeftRadius: borderRadius('large'),
    borderTopRightRadius: borderRadius('large'),
    backgroundColor: color('fill/brand/teal'),
  },
  name: {flex: 1},
}))
