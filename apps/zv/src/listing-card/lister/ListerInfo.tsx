/*
 * Lays out the lister's name, a quoted headline, a verified badge and a picture in two
 * arrangements. For a developer's project the name stands above the quote and the logo comes last;
 * otherwise the picture, if wanted, comes first and the name stands below the badge and the quote.
 * The only state is whether the introduction to verified agents was closed here. Closing it hides
 * the tooltip at once and passes the news to the parent.
 */
import {useState} from 'react'
import {View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {getListingProducts} from '@zv/analytics/mapping/getListingProducts'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Text} from '@zv/kit/basics/text/Text'
import {useTheme} from '@zv/kit/styles/theme'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {infoStyles} from '../info/infoStyles'
import {ListingTooltip} from '../info/ListingTooltip'
import {VerifiedBadge} from '../verified-badge/VerifiedBadge'
import {ListerImage} from './ListerImage'

/**
 * Given for people and companies alike, so a company's square is 56 here too, not the 50 that
 * ListerImage would choose. A project's logo is drawn without a size and stays at 50.
 */
const IMAGE_SIZE = 56

export interface ListerInfoProps {
  id?: {profileImageId?: string; profileCta?: string; listingHeadlineId?: string; agentNameId?: string}
  listing: ListingRecord
  /** With the lister's picture the bare name says enough. */
  withProfileImage?: boolean
  withCrown?: boolean
  isHighLoadPriority?: boolean
  /** Opens the lister's profile. */
  onPress?: (listing: ListingRecord) => void
  /** Opens what "verified" means. */
  toggleVerifiedAgentModal?: () => void
  /** The introduction to verified agents is due; told once it has been closed. */
  showVerifiedAgentIntroductionWidget?: boolean
  updateVAIntroductionWidgetVisibility?: (wasSeen: true) => void
}

/** Who offers the home, and what they say of it. */
export function ListerInfo({
  id,
  listing,
  withProfileImage = false,
  withCrown,
  isHighLoadPriority,
  onPress,
  toggleVerifiedAgentModal,
  showVerifiedAgentIntroductionWidget = false,
  updateVAIntroductionWidgetVisibility,
}: ListerInfoProps) {
  const {t} = useLocale()
  const {colors, getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(infoStyles)
  // Lasts only while the component is mounted; after that the parent's flag must keep the
  // introduction away.
  const [isIntroductionClosed, setIntroductionClosed] = useState(false)
  const {agent, isDeveloperProject, unitTypes, leadingUnitType = 0} = listing
  // Stays undefined without a handler, so that ListerImage draws a plain view and the name gets no
  // press handler.
  const open = onPress && (() => onPress(listing))
  // A project quotes the unit type at leadingUnitType, the first one if that is unset, and an
  // index past the list gives no quote. Other listings are quoted only when getListingProducts
  // returns something.
  const quote = isDeveloperProject
    ? unitTypes?.[leadingUnitType]?.localizedHeadline
    : getListingProducts(listing) && listing.localizedHeadline
  const image = {id: {cta: id?.profileCta, image: id?.profileImageId}, listing, isHighLoadPriority}

  function closeIntroduction() {
    setIntroductionClosed(true)
    updateVAIntroductionWidgetVisibility?.(true)
  }

  const headline = quote ? (
    <Text type={Text.types.Caption} color={colors.zv_black} id={id?.listingHeadlineId}>
      {`"${quote}"`}
    </Text>
  ) : null
  const name = (
    <Text type={Text.types.BodyTextSmallRegular} numberOfLines={1}>
      {withProfileImage ? null : `${t('listed_by')} `}
      <Text type={Text.types.BodyTextSmallBold} id={id?.agentNameId} onPress={open}>
        {agent?.name}
      </Text>
    </Text>
  )
  return (
    <View style={styles.lister}>
      {withProfileImage && !isDeveloperProject ? <ListerImage {...image} size={IMAGE_SIZE} withCrown={withCrown} onPress={open} /> : null}
      <View style={styles.listerText}>
        {isDeveloperProject ? name : null}
        {agent?.isVerified && !isDeveloperProject ? (
          <VerifiedBadge
            id="verifiedAgentBadge"
            badgeLabel={t('verified_agent_badge.text')}
            backgroundColor="fill/brand/blue"
            showInfoIcon={false}
            toggleModal={toggleVerifiedAgentModal}
            currentPage={AnalyticOrigin.ListingSearch}
            tooltip={
              toggleVerifiedAgentModal && showVerifiedAgentIntroductionWidget && !isIntroductionClosed ? (
                <ListingTooltip
                  title={t('verified_agent_popover.title')}
                  content={t('verified_agent_popover.description')}
                  buttonText={t('verified_agent_popover.button_text')}
                  onPress={() => {
                    // The button counts as having seen the introduction, so it opens the
                    // explanation and then closes the tooltip just as the close control does.
                    toggleVerifiedAgentModal()
                    closeIntroduction()
                  }}
                  onClose={closeIntroduction}
                />
              ) : null
            }
          />
        ) : null}
        {headline}
        {isDeveloperProject ? null : name}
      </View>
      {isDeveloperProject ? <ListerImage {...image} /> : null}
    </View>
  )
}
