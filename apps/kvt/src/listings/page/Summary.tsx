/*
 * Draws the top of a listing's page: badges, title with address and logo, prices, then rooms and
 * sizes, and last whatever the caller adds. Parts without data are left out, so they leave no
 * empty gap. The row of facts is a component of its own and can stand without the rest.
 */
import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {RulerOutline} from '@/design-system/icons/RulerOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {formatPrices} from '@kvt/base/price'
import {MediaPicture} from '@kvt/kit/MediaPicture'
import {featureIcons} from '../featureIcons'
import type {Listing} from '../Listing'
import {builtUpOf, featuresOf, landAreaOf, titleOf} from '../listingFacts'

interface SummaryProps {
  listing: Listing
  /**
   * Falsy entries are allowed, so callers can write a condition right in the list.
   */
  badges: readonly (string | null | undefined | false)[]
  /** Names what the developer adds for a while. */
  deal?: string | false
  /** What only one kind of page tells up here. */
  children?: ReactNode
}

/** What it is, where, for how much and how large: all that somebody has to know before they read on. */
export function Summary({listing, badges, deal, children}: SummaryProps) {
  const {spacing} = useVandra()
  const {prices, address, logo} = listing
  // Drops empty entries and puts the deal last: 'New', false and the deal 'Great deal' give two
  // badges. The texts are also the keys, so they must differ from each other, and the deal is
  // known by its text when the colour is chosen.
  const told = [...badges, deal].flatMap(text => text || [])
  return (
    <View style={{gap: spacing('x3'), padding: spacing('x4')}}>
      {told.length ? (
        <View style={[styles.badges, {gap: spacing('x2')}]}>
          {told.map(text => (
            <BadgeSmall key={text} color={text === deal ? 'lightOrange' : 'lightNeutral'}>
              <BadgeSmall.Text>{text}</BadgeSmall.Text>
            </BadgeSmall>
          ))}
        </View>
      ) : null}
      <View style={[styles.name, {gap: spacing('x3')}]}>
        <View style={styles.texts}>
          <Text typography="title/s" role="heading" aria-level={1}>
            {titleOf(listing)}
          </Text>
          {address?.formattedAddress ? (
            <Text typography="body/s" color="text/active/secondary">
              {address.formattedAddress}
            </Text>
          ) : null}
        </View>
        {logo && <MediaPicture media={logo} isWhole style={styles.logo} />}
      </View>
      {prices?.length ? <Text typography="title/xs">{formatPrices(prices, {showsAllPrices: true})}</Text> : null}
      <Facts listing={listing} />
      {children}
    </View>
  )
}

/** Rooms and sizes in one row, which breaks where it has to. */
export function Facts({listing}: {listing: Listing}) {
  const {spacing} = useVandra()
  // Built-up size comes before land area. A size has no longer name, so its text is also what a
  // screen reader says.
  const sizes = [builtUpOf(listing), landAreaOf(listing)].flatMap(text => (text ? [{icon: RulerOutline, text, name: text}] : []))
  // Swaps each feature's icon name for the icon itself, so features and sizes have one shape. The
  // key used below adds the place of the first fact with the same icon: three bedrooms and three
  // bathrooms, both reading "3" at places 0 and 1, become "30" and "31".
  const facts = [...featuresOf(listing).map(({icon, ...feature}) => ({icon: featureIcons[icon], ...feature})), ...sizes]
  // An empty row would still take up a gap in the column around it.
  if (!facts.length) return null
  return (
    <View style={[styles.facts, {columnGap: spacing('x3'), rowGap: spacing('x2')}]}>
      {facts.map(({icon, text, name}) => (
        <View
          key={text + facts.findIndex(fact => fact.icon === icon)}
          accessible
          role="img"
          aria-label={name}
          style={[styles.fact, {gap: spacing('x1')}]}
        >
          <Icon icon={icon} width={20} height={20} />
          <Text typography="label/s" style={styles.text}>
            {text}
          </Text>
        </View>
      ))}
    </View>
  )
}

/**
 * A fact is never wider than the row, and its text may shrink, so a long one wraps inside instead
 * of running over the edge.
 */
const styles = StyleSheet.create({
  name: {flexDirection: 'row'},
  texts: {flex: 1},
  logo: {width: 88, height: 56},
  badges: {flexDirection: 'row', flexWrap: 'wrap'},
  facts: {flexDirection: 'row', flexWrap: 'wrap'},
  fact: {flexDirection: 'row', alignItems: 'center', maxWidth: '100%'},
  text: {flexShrink: 1},
})
