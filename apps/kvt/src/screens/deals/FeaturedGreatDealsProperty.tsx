/*
 * Draws one sponsored project as a card that is a single link, and reports when it has been seen.
 * A press hands the deal's CTAURL to the useFollowedAd hook, whose loading flag locks and veils
 * the card and whose page element is rendered next to the link. Apart from that, the visibility
 * hook measures the outer view, and an effect passes the deal's viewedImp on once the card counts
 * as seen.
 */
import {useEffect} from 'react'
import {type ImageStyle, StyleSheet, Text, View} from 'react-native'
import {useWasSeen} from '@/core/list/useWasSeen'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {withAlpha} from '@/design-system/internal/withAlpha'
import {Spinner} from '@/design-system/spinner/Spinner'
import {unbroken} from '@/design-system/text/unbroken'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {textsFrom} from '@kvt/base/texts'
import {Image} from '@kvt/kit/Image'
import {tellAdIsSeen} from '@kvt/listings/ads/fetchAd'
import type {FeaturedDeal} from './featuredDeals'
import {useFollowedAd} from './useFollowedAd'

const t = textsFrom({sponsored: 'Sponsored'})

/** A project whose developer pays to stand first. */
export function FeaturedGreatDealsProperty({featuredDeal}: {featuredDeal: FeaturedDeal}) {
  const styles = useStyles()
  // While isLoading holds, the link is disabled, so a second tap can't open the same ad again. The
  // page stands outside the pressable, so presses on it aren't presses on the card.
  const {open, isLoading, page} = useFollowedAd()
  const {CTAURL, viewedImp, developerLogo, projectImage, projectName, projectStartingPrice, projectDescription} = featuredDeal
  // The measured props have to be spread on the card's outer view, or there is nothing to judge
  // wasSeen by. The card asks for a share of 0.5, at rest.
  const {wasSeen, measured} = useWasSeen({share: 0.5, atRest: true})
  // Both values are dependencies, so rendering again with the same deal tells nothing new, while
  // another viewedImp on a card already seen is told as well.
  useEffect(() => {
    if (wasSeen) tellAdIsSeen({viewedImp})
  }, [wasSeen, viewedImp])
  return (
    <View {...measured} style={styles.card}>
      <PlatformPressable role="link" aria-busy={isLoading} disabled={isLoading} style={styles.frame} onPress={() => open(CTAURL)}>
        <View style={styles.from}>
          {developerLogo ? (
            <Image source={developerLogo} contentFit="contain" contentPosition="left" style={styles.logo as ImageStyle} />
          ) : null}
          <BadgeSmall color="lightNeutral" backgroundColor="fill/neutral/secondary">
            <BadgeSmall.Text>{t('sponsored')}</BadgeSmall.Text>
          </BadgeSmall>
        </View>
        <View style={styles.picture}>
          <Image source={projectImage} contentFit="cover" withPlaceholder style={StyleSheet.absoluteFill as ImageStyle} />
          {featuredDeal.dealTag ? (
            <BadgeSmall color="lightOrange" style={styles.tag}>
              <BadgeSmall.Text>{featuredDeal.dealTag}</BadgeSmall.Text>
            </BadgeSmall>
          ) : null}
        </View>
        <View style={styles.texts}>
          <Text style={styles.price}>{unbroken(projectStartingPrice)}</Text>
          <Text style={styles.name}>{projectName}</Text>
          <Text style={styles.text}>{unbroken(projectDescription)}</Text>
          <Text style={styles.text}>{featuredDeal.dealExpiryDate}</Text>
        </View>
        {isLoading && (
          <View style={styles.wait}>
            <Spinner />
          </View>
        )}
      </PlatformPressable>
      {page}
    </View>
  )
}

/**
 * Without a logo the badge is the sole child of the top strip, and space-between then puts it at
 * the start; minHeight keeps the strip 44 high all the same. The veil lies over the whole frame at
 * 0.7 opacity, so the card shows through while it waits, and the frame's hidden overflow cuts it
 * to the rounded corners.
 */
const useStyles = themedStyles(({color, typography, spacing, borderRadius}) => ({
  card: {paddingHorizontal: spacing('x4'), paddingBottom: spacing('x6')},
  frame: {overflow: 'hidden', borderRadius: borderRadius('medium'), backgroundColor: color('fill/neutral/primary')},
  from: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: spacing('x3'),
  },
  logo: {width: 56, height: 32},
  picture: {aspectRatio: 16 / 9},
  tag: {position: 'absolute', left: spacing('x2'), bottom: spacing('x2')},
  texts: {gap: spacing('x1'), padding: spacing('x3')},
  price: {...typography('label/l'), color: color('text/active/primary')},
  name: {...typography('label/m'), color: color('text/active/primary')},
  text: {...typography('body/s'), color: color('text/active/primary')},
  wait: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withAlpha(color('surface'), 0.7),
  },
}))
