import {View, type StyleProp, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {transformListingTitle} from '@/core/text/masking'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {VerifiedBadge} from '../verified-badge/VerifiedBadge'
import {infoStyles} from './infoStyles'
import {VerifiedListingIntroduction} from './VerifiedListingIntroduction'

export interface VerifiedBadgeSettings {
  showVerifiedBadge?: boolean
  /** Opens the sheet that tells what "verified" means. */
  toggleModal?: () => void
  showInfoIcon?: boolean
  badgeLabel?: string
  /** Puts the badge under the title in place of above it. */
  includeBadgeInHeader?: boolean
  style?: StyleProp<ViewStyle>
  /** The introduction to verified listings is due. */
  isTooltipVisible?: boolean
  handleCloseTooltip?: () => void
}

interface HeaderProps {
  id?: {titleId?: string}
  listing: ListingRecord
  title: string
  subText?: {text?: string}[]
  verifiedBadgeProps?: VerifiedBadgeSettings
  /** Makes a link of the title. */
  onPress?: () => void
}

/** A card's title, and whether the listing was checked. */
export function Header({id, listing, title, subText = [], verifiedBadgeProps = {}, onPress}: HeaderProps) {
  const {t} = useLocale()
  const styles = useTheme().getCurrentThemeStyle(infoStyles)
  const {showVerifiedBadge = true, toggleModal, badgeLabel = t('verified_listing_label'), showInfoIcon, style} = verifiedBadgeProps
  const {includeBadgeInHeader = false, isTooltipVisible = false, handleCloseTooltip} = verifiedBadgeProps
  const texts = subText.flatMap(({text}) => text || [])

  const badge = showVerifiedBadge ? (
    <VerifiedBadge
      badgeLabel={badgeLabel}
      toggleModal={toggleModal}
      showInfoIcon={showInfoIcon}
      style={[includeBadgeInHeader ? styles.badgeInHeader : styles.badge, style]}
      tooltip={
        isTooltipVisible && toggleModal && handleCloseTooltip ? (
          <VerifiedListingIntroduction listing={listing} toggleModal={toggleModal} onClose={handleCloseTooltip} />
        ) : null
      }
    />
  ) : null

  const heading = (
    <Text typography="label/l" numberOfLines={2} {...injectViewId(id?.titleId)}>
      {transformListingTitle(title)}
    </Text>
  )

  return (
    <View>
      {includeBadgeInHeader ? null : badge}
      {onPress ? (
        <PlatformPressable role="link" onPress={onPress}>
          {heading}
        </PlatformPressable>
      ) : (
        heading
      )}
      {includeBadgeInHeader ? badge : null}
      {texts.length ? (
        <Text typography="body/xs" color="text/active/secondary">
          {texts.join(' | ')}
        </Text>
      ) : null}
    </View>
  )
}
