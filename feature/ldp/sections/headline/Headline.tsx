/*
 * Draws the top of a listing's page: prompt, verified badge, logo, name, address and price.
 * `Headline` takes the data from `headlineUiAtom`, tracks presses on the badge and holds whether
 * the explanation is open. `HeadlineView` gets all of its listing data through props, so it can be
 * shown without the page's state.
 */
import {useAtomValue} from 'jotai'
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {injectViewId} from '@/core/automation/injectViewId'
import {Image} from '@/core/pictures/Image'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../../state/useCommonTracker'
import {LdpScreenTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'
import {headlineUiAtom} from './headlineUiAtom'
import {ListingPrompt} from './ListingPrompt'
import type {ListingPromptData} from './listingPromptData'
import {VerifiedBadge} from './VerifiedBadge'
import {VerifiedListingModal} from './VerifiedListingModal'

/** What the home is, where it is, and what it costs. */
export function Headline() {
  const tracker = useCommonTracker()
  const track = useScreenEventTracker()
  const [isExplained, setExplained] = useState(false)
  return (
    <>
      <HeadlineView
        {...useAtomValue(headlineUiAtom)}
        onVerifiedPress={() => {
          // The event is sent with every press, whether it opens or closes the explanation.
          // `action` stands after the spread, so the common fields can't replace it.
          setExplained(!isExplained)
          track('Click', {...tracker, action: 'Click_VerifiedAgent'})
        }}
      />
      <VerifiedListingModal isVisible={isExplained} onClosePress={() => setExplained(false)} />
    </>
  )
}

/**
 * Everything but the press handler may be missing, and the parts that depend on it are then left
 * out. The price's text element stays even without a price.
 */
interface HeadlineViewProps {
  projectLogo?: string
  listingTitle?: string
  fullAddress?: string
  isVerified?: boolean
  /**
   * Chooses which of the fields below count: projects use `projectPrice` and `showStartLabel`,
   * other homes `priceFormatted` and `priceTypeText`.
   */
  isDeveloperProject?: boolean
  showStartLabel?: boolean
  projectPrice?: string | null
  priceFormatted?: string
  priceTypeText?: string
  listingPromptData?: ListingPromptData
  onVerifiedPress: () => void
}

/**
 * The fields about the price stay together in `offer`, as they are only read to work out the two
 * values below.
 */
export function HeadlineView({
  projectLogo,
  listingTitle,
  fullAddress,
  isVerified,
  listingPromptData,
  onVerifiedPress,
  ...offer
}: HeadlineViewProps) {
  const {color, spacing} = useVandra()
  // There is no falling back from one to the other: a project without `projectPrice` shows no
  // price even if `priceFormatted` is set.
  const price = offer.isDeveloperProject ? offer.projectPrice : offer.priceFormatted
  // May be false, empty or undefined, and each of these means no badge. A project at 'S$
  // 1,060,000' with `showStartLabel` gets the text for `starting_from`; its `priceTypeText` is
  // ignored.
  const priceType = offer.isDeveloperProject ? offer.showStartLabel && listingText('starting_from') : offer.priceTypeText
  return (
    <View testID="listingInfo" style={{padding: spacing('x4')}}>
      {listingPromptData && <ListingPrompt {...listingPromptData} />}
      {isVerified && <VerifiedBadge onPress={onVerifiedPress} style={{marginBottom: spacing('x2')}} />}
      <View style={[styles.name, {gap: spacing('x3')}]}>
        {projectLogo ? (
          <Image source={projectLogo} contentFit="contain" style={[styles.logo, {borderColor: color('border/active/secondary')}]} />
        ) : null}
        <View style={styles.texts}>
          {listingTitle ? (
            <Text typography="title/xs" role="heading" aria-level={1} numberOfLines={2} testID={LdpScreenTestId.listingName}>
              {listingTitle}
            </Text>
          ) : null}
          {fullAddress ? (
            <Text typography="body/s" color="text/active/secondary" numberOfLines={2} {...injectViewId(LdpScreenTestId.address)}>
              {fullAddress}
            </Text>
          ) : null}
        </View>
      </View>
      <View testID="price-section" style={[styles.price, {columnGap: spacing('x2'), marginTop: spacing('x3')}]}>
        <Text typography="title/xs" {...injectViewId(LdpScreenTestId.price)}>
          {price}
        </Text>
        {priceType ? (
          <BadgeSmall type="primary" color="lightNeutral" testID={LdpScreenTestId.price}>
            <BadgeSmall.Text testID="priceType">{priceType}</BadgeSmall.Text>
          </BadgeSmall>
        ) : null}
      </View>
    </View>
  )
}

/**
 * `texts` takes the width that the logo leaves, so long names wrap beside it. The price row wraps
 * too, which moves the badge below a long price range.
 */
const styles = StyleSheet.create({
  name: {flexDirection: 'row', alignItems: 'center'},
  logo: {width: 64, height: 48, borderRadius: 8, borderWidth: 1},
  texts: {flex: 1},
  price: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center'},
})
