import {useAtom, useSetAtom} from 'jotai'
import {type ComponentRef, useRef, useState} from 'react'
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/constants/layout'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {ArrowLeftFill} from '@/design-system/icons/ArrowLeftFill'
import {ChevronDownSmallFill} from '@/design-system/icons/ChevronDownSmallFill'
import {ChevronTopSmallFill} from '@/design-system/icons/ChevronTopSmallFill'
import {TransitionView} from '@/design-system/internal/Transition'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../texts/listingText'
import type {Poi} from './data/Poi'
import {FloatingAction} from './FloatingAction'
import {FullScreenSheet} from './FullScreenSheet'
import {PoiChipGroup} from './list/PoiChipGroup'
import {PoiList} from './list/PoiList'
import {surfaceBackground} from './list/surfaceBackground'
import {setDisplayMapModalAtom, setSelectedPoiIdAtom} from './locationUiAtom'
import {PoiMap, type PoiMapHandle} from './map/PoiMap'

const EDGE_PADDING = {top: 150, right: 120, bottom: 100, left: 120}
const OPEN_MS = 250

/** The places around a home on the whole screen. */
export function FullMapModal() {
  const [isVisible, show] = useAtom(setDisplayMapModalAtom)
  const selectPoi = useSetAtom(setSelectedPoiIdAtom)
  const map = useRef<PoiMapHandle>(null)
  const [showsTraffic, setTraffic] = useState(false)
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()

  const close = () => {
    show(false)
    selectPoi('')
  }
  const look = (poi: Poi) => {
    selectPoi(poi.id)
    map.current?.lookAt(poi)
  }
  const recentre = () => {
    map.current?.recentre()
    selectPoi('')
  }

  return (
    <FullScreenSheet title={listingText('listing_details_map_title')} isVisible={isVisible} onClose={close}>
      <View style={styles.page}>
        <PoiMap
          ref={map}
          aria-label={listingText('full_map')}
          zoom={15}
          edgePadding={EDGE_PADDING}
          style={styles.map}
          zoomTapEnabled={false}
          showsBuildings
          showsUserLocation
          showsTraffic={showsTraffic}
          onPressMarker={look}
          onCloseCallout={() => selectPoi('')}
        />
        <View style={[styles.over, {paddingTop: headerTop(top) + spacing('x2'), gap: spacing('x3')}]}>
          <RoundButton small appearance="light" aria-label={listingText('back')} style={{marginStart: spacing('x3')}} onPress={close}>
            <ArrowLeftFill />
          </RoundButton>
          <PoiChipGroup subPageType="Full Map View" onPress={() => map.current?.recentre()} />
        </View>
        <View style={styles.over}>
          <FloatingAction showsTraffic={showsTraffic} onTraffic={setTraffic} onRecentre={recentre} onClose={close} />
          <PoiListBottomSheet onPressListItem={look} />
        </View>
      </View>
    </FullScreenSheet>
  )
}

function PoiListBottomSheet({onPressListItem}: {onPressListItem: (poi: Poi) => void}) {
  const [isExpanded, setExpanded] = useState(false)
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const {height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  return (
    <Surface backgroundColor="surface" elevation="soft/up/medium" borderTopStartRadius="large" borderTopEndRadius="large">
      <Surface.Pressable
        role="button"
        aria-expanded={isExpanded}
        testID="sheetExpandHeader"
        backgroundColor={surfaceBackground}
        borderTopStartRadius="large"
        borderTopEndRadius="large"
        style={[styles.header, {padding: spacing('x4'), paddingBottom: isExpanded ? spacing('x4') : spacing('x4') + bottom}]}
        onPress={() => setExpanded(!isExpanded)}
      >
        <Text typography="label/m">{listingText(isExpanded ? 'hide_poi_list' : 'show_poi_list')}</Text>
        <Icon icon={isExpanded ? ChevronDownSmallFill : ChevronTopSmallFill} />
      </Surface.Pressable>
      <TransitionView transition={{height: OPEN_MS}} hidden={!isExpanded} style={[styles.list, {height: isExpanded ? height * 0.35 : 0}]}>
        <ScrollView ref={list} contentContainerStyle={{paddingBottom: bottom + spacing('x4')}}>
          <PoiList subPageType="Full Map View" onPressListItem={onPressListItem} scroller={list} />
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
