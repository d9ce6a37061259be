import {type ComponentRef, type ReactNode, type RefObject, useEffect, useEffectEvent, useRef, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {sharedId} from '@/core/automation/sharedId'
import {headerTop} from '@/core/navigation/barSizes'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {ArrowLeftFill} from '@/design-system/icons/ArrowLeftFill'
import {ChevronDownSmallFill} from '@/design-system/icons/ChevronDownSmallFill'
import {ChevronTopSmallFill} from '@/design-system/icons/ChevronTopSmallFill'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {paced} from '@/platform/pace'
import type {Say} from '../texts/placesTexts'
import {MapButtons, type MapButtonsProps} from './MapButtons'
import {PlacesMap, type PlacesMapProps} from './PlacesMap'

const EDGE_PADDING = {top: 150, right: 120, bottom: 100, left: 120}
/** The share of the screen that the list takes. */
const LIST = 0.35
const ZOOM = 15
const OPEN_MS = paced(250)
/** What remains in sight of the closed list. */
const LIST_HEADER = 56

export type Scroller = RefObject<ComponentRef<typeof ScrollView> | null>

interface FullMapProps {
  say: Say
  map: Omit<PlacesMapProps, 'say' | 'aria-label' | 'zoom' | 'edgePadding'>
  buttons: Omit<MapButtonsProps, 'say' | 'onClose' | 'isMenuOpen' | 'onMenu'>
  /** The kinds of places. */
  chips: ReactNode
  /** The places of the chosen kind. */
  list: (scroller: Scroller) => ReactNode
  /** The places can't be had: the list opens to say why, and offers to try again. */
  hasFailed: boolean
  isListOpen: boolean
  onList: (isOpen: boolean) => void
  onClose: () => void
}

/** The places around a home on the whole screen. */
export function FullMap({say, map, buttons, chips, list, hasFailed, isListOpen, onList, onClose}: FullMapProps) {
  // The menu lies over the map: whoever looks elsewhere is done with it.
  const view = `${map.selectedId} ${isListOpen}`
  const [menuOver, openMenuOver] = useState<string>()
  const {top, bottom} = useSafeAreaInsets()
  const {height} = useWindowDimensions()
  const {spacing} = useVandra()
  const tellWhy = useEffectEvent(() => onList(true))
  useEffect(() => {
    if (hasFailed) tellWhy()
  }, [hasFailed])
  return (
    <View {...sharedId('mapContainer')} style={styles.page}>
      <PlacesMap
        say={say}
        aria-label={say('full_map')}
        zoom={ZOOM}
        edgePadding={{...EDGE_PADDING, bottom: EDGE_PADDING.bottom + (isListOpen ? height * LIST : 0)}}
        style={styles.map}
        coveredBelow={LIST_HEADER + bottom}
        zoomTapEnabled={false}
        showsBuildings
        showsUserLocation
        showsTraffic={buttons.showsTraffic}
        onRegionChangeComplete={() => openMenuOver(undefined)}
        {...map}
        // Little room is left beside the list.
        hidesTip={isListOpen || map.hidesTip}
      />
      <View {...sharedId('categoryContainer')} style={[styles.over, {paddingTop: headerTop(top) + spacing('x2'), gap: spacing('x3')}]}>
        <RoundButton small appearance="light" aria-label={say('back')} style={{marginStart: spacing('x3')}} onPress={onClose}>
          <ArrowLeftFill />
        </RoundButton>
        {chips}
      </View>
      <View style={styles.over}>
        <MapButtons
          say={say}
          {...buttons}
          isMenuOpen={menuOver === view}
          onMenu={isOpen => openMenuOver(isOpen ? view : undefined)}
          onClose={onClose}
        />
        <ListSheet say={say} list={list} isOpen={isListOpen} onOpen={onList} />
      </View>
    </View>
  )
}

interface ListSheetProps extends Pick<FullMapProps, 'say' | 'list'> {
  isOpen: boolean
  onOpen: (isOpen: boolean) => void
}

function ListSheet({say, list, isOpen, onOpen}: ListSheetProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const {height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  return (
    <Surface backgroundColor="surface" elevation="soft/up/medium" borderTopStartRadius="large" borderTopEndRadius="large">
      <Surface.Pressable
        role="button"
        aria-expanded={isOpen}
        {...sharedId('sheetExpandHeader')}
        backgroundColor={surfaceBackground}
        borderTopStartRadius="large"
        borderTopEndRadius="large"
        style={[styles.header, {padding: spacing('x4'), paddingBottom: isOpen ? spacing('x4') : spacing('x4') + bottom}]}
        onPress={() => onOpen(!isOpen)}
      >
        <Text typography="label/m">{say(isOpen ? 'hide_poi_list' : 'show_poi_list')}</Text>
        <Icon icon={isOpen ? ChevronDownSmallFill : ChevronTopSmallFill} />
      </Surface.Pressable>
      <TransitionView transition={{height: OPEN_MS}} hidden={!isOpen} style={[styles.list, {height: isOpen ? height * LIST : 0}]}>
        <ScrollView ref={scroller} {...sharedId('sheetExpandContent')} contentContainerStyle={{paddingBottom: bottom + spacing('x4')}}>
          {list(scroller)}
        </ScrollView>
      </TransitionView>
    </Surface>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, justifyContent: 'space-between'},
  map: StyleSheet.absoluteFill,
  // The map below can be moved wherever there is nothing to press.
  over: {pointerEvents: 'box-none', zIndex: 1},
  header: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  list: {overflow: 'hidden'},
})
