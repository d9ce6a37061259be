/*
 * Lays a counter over a picture in one of two forms: the page in sight out of the total, or a
 * number and an icon for the kinds of media that are present. `CounterGroup` chooses place and
 * form by two separate flags. It flattens the gallery's lists for the total, while `OldCounter`
 * reads the length of one list at a time. No state is held here; the page comes from the caller,
 * counted from 0.
 */
import type {StyleProp, ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import type {GalleryMedia} from '@/core/listing/gallery'
import {MediaType} from '@/core/market-data/codes'
import {Text as VandraText} from '@/design-system/text/Text'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {Text} from '@zv/kit/basics/text/Text'
import {View} from '@zv/kit/basics/view/View'
import {CONSUMER_ICONS} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'

export interface CounterTestIds {
  mediaCount?: string
  imageCount?: string
  floorPlanCount?: string
  videoCount?: string
  virtualTourCount?: string
}

interface CounterGroupProps {
  id?: CounterTestIds
  galleryMedia: GalleryMedia
  /** Stands in the corner of the picture, without a background of its own. */
  isDetailed?: boolean
  /** Says which picture is in sight, in place of how many there are of each kind. */
  isNewCounter?: boolean
  currentIndex?: number
  style?: StyleProp<ViewStyle>
}

/** How much there is to see. */
export function CounterGroup({id, galleryMedia, isDetailed, isNewCounter, currentIndex = 0, style}: CounterGroupProps) {
  const styles = useStyles()
  // `isDetailed` wins for the place only. With both flags set, the page counter is drawn in the
  // detailed corner, without a background.
  const place = isDetailed ? styles.detailed : isNewCounter ? [styles.compact, styles.newCompact] : [styles.compact, styles.oldCompact]
  return (
    <View style={[styles.group, place, style]}>
      {isNewCounter ? (
        <NewCounter id={id} currentIndex={currentIndex} totalMediaCount={Object.values(galleryMedia).flat().length} />
      ) : (
        <OldCounter id={id} galleryMedia={galleryMedia} />
      )}
    </View>
  )
}

interface NewCounterProps {
  id?: CounterTestIds
  currentIndex: number
  totalMediaCount: number
}

/**
 * The index counts from 0 and the text from 1, so index 0 of 12 pictures reads "1/12".
 */
const NewCounter = ({id, currentIndex, totalMediaCount}: NewCounterProps) => (
  <VandraText typography="caption/xs" color="text/active/secondary" {...injectViewId(id?.mediaCount)}>
    {`${currentIndex + 1}/${totalMediaCount}`}
  </VandraText>
)

/**
 * The order here is the order on screen. The middle entry must be a key of `CounterTestIds`,
 * because `OldCounter` looks up the test id with it.
 */
const kinds = [
  [MediaType.Image, 'imageCount', CONSUMER_ICONS.Photo],
  [MediaType.FloorPlan, 'floorPlanCount', CONSUMER_ICONS.FloorPlan],
  [MediaType.Video, 'videoCount', CONSUMER_ICONS.Video],
  [MediaType.VirtualTour, 'virtualTourCount', CONSUMER_ICONS.VirtualTour],
] as const

function OldCounter({id, galleryMedia}: {id?: CounterTestIds; galleryMedia: GalleryMedia}) {
  const styles = useStyles()
  return kinds.map(([kind, name, icon]) => {
    // A kind with no media gives null below, so neither a zero nor its icon appears.
    const count = galleryMedia[kind].length
    const countId = id?.[name]
    return count ? (
      <View key={kind} style={styles.count} id={countId && `${countId}-button`}>
        <Text type={Text.types.BodyTextRegular} color="white" id={countId}>
          {count}
        </Text>
        <IconConsumer name={icon} color="white" style={styles.icon} />
      </View>
    ) : null
  })
}

/**
 * `pointerEvents: 'none'` on the group lets a press on the counter reach the picture beneath.
 */
const useStyles = themedStyles(({color, spacing, borderRadius}) => ({
  group: {position: 'absolute', flexDirection: 'row', gap: 8, pointerEvents: 'none'},
  detailed: {bottom: 8, left: 16},
  compact: {bottom: 5, paddingHorizontal: spacing('x2'), paddingVertical: spacing('x1'), borderRadius: borderRadius('small')},
  newCompact: {right: 10, backgroundColor: color('fill/neutral/primary')},
  oldCompact: {left: 10, backgroundColor: 'rgba(0, 0, 0, 0.8)'},
  count: {flexDirection: 'row', alignItems: 'center', gap: 4},
  icon: {fontSize: 14},
}))
