/*
 * Draws a price range as a horizontal track, with the listing's own mark and label above and the
 * lowest, median and highest below. `graphPlaces` turns the figures into shares of the width, and
 * `percentOf` and `labelStyle` turn those shares into positions for marks and labels. With large
 * text the labels leave their places and become ordinary rows.
 */
import {StyleSheet, View, type ViewStyle} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Text} from '@/design-system/text/Text'
import {useHasLargeText} from '@/design-system/text/useHasLargeText'
import {useVandra} from '@/design-system/theme/useVandra'
import {Circle, Defs, LinearGradient, Rect, Stop, Svg} from '@/platform/svg'
import {perAreaPrice, priceText} from '../figures'
import type {Say} from '../texts/insightTexts'
import {graphPlaces} from './graphPlaces'
import {type PriceInsightMetric, PriceInsightsType} from './priceInsights'

/**
 * Has to hold the marks below the track, which run from 20 down to 44.
 */
const HEIGHT = 44
const TRACK = {top: 20, height: 12}
/**
 * With half of its stroke of 4 the circle reaches 10 from its centre at 26, so it spans 16 to 36
 * and stays inside the drawing.
 */
const RADIUS = 8
const LABEL_WIDTH = 120
const TICKS = [1, 2, 3, 4, 5, 6, 7, 8, 9].map(tick => tick / 10)

/** The outermost marks have to fit, too. */
const percentOf = (place: number) => 3 + place * 94

interface PriceInsightGraphProps {
  id: string
  metric: PriceInsightMetric
  /** What the listing asks. */
  asked: number
  type: PriceInsightsType
  say: Say
}

/** Where a listing stands between the cheapest and the dearest of its kind. */
export function PriceInsightGraph({id, metric, asked, type, say}: PriceInsightGraphProps) {
  const {color} = useVandra()
  // They would lie over each other at their places.
  const hasLargeText = useHasLargeText()
  // With large text this is false, which drops the fixed height so that the rows can grow.
  const labels = !hasLargeText && styles.labels
  // Places are not proportional over the whole range: with 1,000,000, 1,200,000 and 2,000,000 as
  // lowest, median and highest, an asked 1,600,000 lies halfway through the upper half, at 0.75,
  // and is drawn at 73.5%.
  const places = graphPlaces(metric, asked)
  const write = (value: number) => (type === PriceInsightsType.Price ? priceText(value, say) : perAreaPrice(value, say))
  const own = {name: say('price_insights.this_listing'), text: write(asked), place: places.asked}
  const others = [
    {name: say('price_insights.lowest'), text: write(metric.min), place: places.min},
    {name: say('price_insights.median'), text: write(metric.median), place: places.median},
    {name: say('price_insights.highest'), text: write(metric.max), place: places.max},
  ]
  const middle = TRACK.top + TRACK.height / 2
  // One accessible element stands for the whole graph, and its label reads out the names and
  // figures, the listing's own first.
  return (
    <View accessible role="img" aria-label={[own, ...others].map(({name, text}) => `${name}: ${text}`).join(', ')} {...sharedId(id)}>
      <View style={labels}>
        <View style={hasLargeText ? styles.row : labelStyle(own.place)}>
          <Text typography="caption/xs">{own.name}</Text>
          <Text typography="caption/m">{own.text}</Text>
        </View>
      </View>
      <Svg width="100%" height={HEIGHT}>
        <Defs>
          <LinearGradient id="priceTrack" x1="0" y1="0" x2="1" y2="0">
            <Stop offset="0" stopColor={color('fill/brand/blue')} />
            <Stop offset="1" stopColor={color('fill/brand/teal')} />
          </LinearGradient>
        </Defs>
        <Rect y={TRACK.top} width="100%" height={TRACK.height} rx={TRACK.height / 2} fill="url(#priceTrack)" />
        {TICKS.map(tick => (
          <Rect key={tick} x={`${percentOf(tick)}%`} y={middle - 2} width={1} height={4} fill={color('surface')} opacity={0.4} />
        ))}
        {others.map(({name, place}) => (
          <Rect
            key={name}
            x={`${percentOf(place)}%`}
            y={TRACK.top}
            width={1}
            height={HEIGHT - TRACK.top}
            fill={color('icon/active/secondary')}
          />
        ))}
        <Rect x={`${percentOf(own.place)}%`} y={0} width={1} height={middle} fill={color('icon/active/primary')} />
        <Circle
          cx={`${percentOf(own.place)}%`}
          cy={middle}
          r={RADIUS}
          fill={color('surface')}
          stroke={color('icon/active/primary')}
          strokeWidth={4}
        />
      </Svg>
      <View style={labels}>
        {others.map(({name, text, place}) => (
          <View key={name} style={hasLargeText ? [styles.row, styles.nameFirst] : labelStyle(place)}>
            <Text typography="caption/s">{text}</Text>
            <Text typography="caption/xs" color="text/active/secondary">
              {name}
            </Text>
          </View>
        ))}
      </View>
    </View>
  )
}

/** Around its place, and within the graph. */
function labelStyle(place: number): ViewStyle {
  // Absolute labels add no height to their parent, so `styles.labels` has to reserve it.
  const label = {position: 'absolute'} as const
  // Centred at place 0, a label 120 wide would stick out by more than 50 on the left, so near the
  // ends it is aligned with the edge.
  if (place < 0.15) return {...label, left: 0}
  if (place > 0.85) return {...label, right: 0, alignItems: 'flex-end'}
  // A width of its own: it would break at the graph's end.
  return {...label, left: `${percentOf(place)}%`, width: LABEL_WIDTH, marginLeft: -LABEL_WIDTH / 2, alignItems: 'center'}
}

/**
 * `nameFirst` reverses the row because the lower labels are written figure first; as rows they
 * then read like the listing's own.
 */
const styles = StyleSheet.create({
  labels: {height: 38},
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between', columnGap: 12},
  nameFirst: {flexDirection: 'row-reverse'},
})
