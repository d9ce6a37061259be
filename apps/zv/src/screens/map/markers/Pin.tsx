/*
 * Draws one marker in one of two forms: a bubble or circle with text where there is room, or else
 * a small dot. The state picks the colours, and a selected pin also gets a pointer below it, which
 * changes the point at which the marker is anchored. The component is memoized and holds no state;
 * a press goes back to the parent with the cluster and its coordinate.
 */
import {memo} from 'react'
import {View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Marker, type Coordinate} from '@/platform/map'
import {Text} from '@zv/kit/basics/text/Text'
import type {GlyphName} from '@zv/kit/icons/font/Icon'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {createStyle} from '@zv/kit/styles/registry'
import {shadowStyles} from '@zv/kit/styles/shared'
import {useTheme} from '@zv/kit/styles/theme'
import type {MapCluster} from '@zv/listings/maps/MapCluster'

/**
 * These names are also keys of the styles below, looked up as `styles[state]`, so a new state
 * needs a style of the same name.
 */
export type State = 'selected' | 'viewed' | 'default'

export interface PinProps {
  cluster: MapCluster
  /**
   * Latitude and longitude come as plain numbers, which `memo` compares by value. A coordinate
   * object made anew by the parent would defeat that comparison.
   */
  latitude: number
  longitude: number
  /** A price in a bubble, or a number in a circle. */
  text: string
  /**
   * Picks the circle instead of the bubble. It also decides on the automation id, together with
   * the count: a bubble that stands for more than one home still gets the cluster id.
   */
  isCount: boolean
  icon?: GlyphName
  state: State
  /** There is room for its text. */
  isReadable: boolean
  /** Read out to people who don't see it. */
  name: string
  onPress: (cluster: MapCluster, coordinate: Coordinate) => void
}

const CENTER = {x: 0.5, y: 0.5}
/**
 * The pointer of a selected pin ends at the bottom, so the bottom middle has to sit on the
 * coordinate. The other forms are centred on it.
 */
const TIP = {x: 0.5, y: 1}

/** Homes on the map, with what they cost or how many there are. Where that would cover another one, a dot. */
export const Pin = memo(function Pin({cluster, latitude, longitude, text, isCount, icon, state, isReadable, name, onPress}: PinProps) {
  const {getCurrentThemeStyle} = useTheme()
  const styles = getCurrentThemeStyle(dynamicStyle)
  const {mapSearchScreen: ids} = useAutomationTest()
  // A selected pin should come with `isReadable` set, as `MapPins` does: the pointer is drawn only
  // in that form, while the anchor moves to the bottom either way.
  const isSelected = state === 'selected'
  const coordinate = {latitude, longitude}
  // The selected pin lies above all other pins, and readable ones lie above dots. `look` joins the
  // text, icon, state and readability, the values that change what is drawn inside the marker.
  // `aria-expanded` is left out for clusters that zoom in, since they open nothing.
  return (
    <Marker
      coordinate={coordinate}
      anchor={isSelected ? TIP : CENTER}
      zIndex={isSelected ? 9999 : isReadable ? 2 : 1}
      identifier={cluster.markerId}
      aria-label={name}
      {...injectViewId(`${isCount || cluster.count > 1 ? ids.clusterMarker : ids.clusterPin}-${cluster.markerId}`)}
      aria-expanded={cluster.canBeExpanded ? undefined : isSelected}
      look={`${text}${icon}${state}${isReadable}`}
      onPress={() => onPress(cluster, coordinate)}
    >
      {isReadable ? (
        <View style={styles.column}>
          <View style={[styles.frame, isCount ? styles.circle : styles.bubble, styles[state]]}>
            {icon ? <IconConsumer name={icon} style={[styles.icon, isSelected && styles.selectedText]} /> : null}
            <Text type={Text.types.BodyTextSmallBold} style={[styles.text, isSelected && styles.selectedText]}>
              {text}
            </Text>
          </View>
          {isSelected ? <View style={styles.pointer} /> : null}
        </View>
      ) : (
        <View style={styles.dotPlace}>
          <View style={[styles.dot, styles[state]]} />
        </View>
      )}
    </Marker>
  )
})

/**
 * The pointer is a box without content: its coloured top border between two transparent sides
 * makes a triangle 14 wide and 8 high. The padding around the dot adds 6 on each side, so 14
 * becomes 26 points to press.
 */
const dynamicStyle = createStyle(({colors}) => ({
  column: {alignItems: 'center', padding: 2},
  frame: {
    ...shadowStyles(colors).mapShadow,
    shadowRadius: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 30,
    borderWidth: 2,
  },
  bubble: {borderRadius: 24, paddingHorizontal: 10},
  circle: {minWidth: 36, height: 36, borderRadius: 18, paddingHorizontal: 6},
  default: {borderColor: colors.zv_white, backgroundColor: colors.zv_brand_primary_high},
  viewed: {borderColor: colors.zv_white, backgroundColor: colors.zv_grey_darker},
  selected: {borderColor: colors.zv_black, backgroundColor: colors.zv_white},
  text: {color: colors.zv_white},
  icon: {fontSize: 14, color: colors.zv_white},
  selectedText: {color: colors.zv_black},
  pointer: {
    marginTop: -1,
    borderTopWidth: 8,
    borderLeftWidth: 7,
    borderRightWidth: 7,
    borderColor: 'transparent',
    borderTopColor: colors.zv_black,
  },
  // As large as a fingertip needs it.
  dotPlace: {padding: 6},
  dot: {width: 14, height: 14, borderRadius: 7, borderWidth: 2},
}))
