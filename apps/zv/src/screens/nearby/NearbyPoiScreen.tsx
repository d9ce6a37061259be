import {observer} from 'mobx-react-lite'
import {type ComponentRef, useRef, useState} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {sharedId} from '@/core/automation/sharedId'
import {nearbyPoiScreen} from '@/core/automation/tables/search'
import {ResultNavHeader} from '@/core/result-views/ResultNavHeader'
import {useVandra} from '@/design-system/theme/useVandra'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {AmenitiesList} from './list/AmenitiesList'
import type {MapPoiService} from './MapPoiService'
import {nearbyMembers} from './nearbyMembers'
import type {NearbyViewModel} from './NearbyViewModel'
import {PoiCategoryChips} from './PoiCategoryChips'
import {nearbyTexts} from './texts/nearbyTexts'
import {useOnLeave} from './useOnLeave'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    NEARBY_POI_SCREEN: {
      listing: ListingRecord
      /** With what the opener knows already. */
      viewModel?: NearbyViewModel
      /** Take over what people have found, once they leave. */
      handlers?: {onClose?: (service: MapPoiService) => void}
    }
  }
}

export async function loadNearbyPoiScreen() {
  await nearbyTexts.load()
  return NearbyPoiScreen
}

/** What is around a home, as a list. A place that is pressed shows on the map, which takes the place of this screen. */
const NearbyPoiScreen = observer(function NearbyPoiScreen({navigation, route: {params}}: ScreenProps<'NEARBY_POI_SCREEN'>) {
  const {listing, handlers} = params
  const {t} = useLocale()
  const {createMapPoiService, createNearbyViewModel, createAmenitiesViewModel} = useStore(nearbyMembers)
  const [viewModel] = useState(() => params.viewModel ?? createNearbyViewModel({mapPoiService: createMapPoiService(listing)}))
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useVandra()
  const {mapPoiService} = viewModel
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const isOnMap = useRef(false)
  useOnLeave(() => {
    if (!isOnMap.current) handlers?.onClose?.(mapPoiService)
  })
  return (
    <View style={styles.page}>
      <ResultNavHeader title={t('nearby_places')} />
      <View {...sharedId(nearbyPoiScreen.tabView)} style={{paddingVertical: spacing('x3')}}>
        <PoiCategoryChips viewModel={viewModel} listing={listing} subPage="MapPoi" />
      </View>
      <ScrollView ref={scroller} style={styles.list} contentContainerStyle={{paddingBottom: bottom + spacing('x4')}}>
        <AmenitiesList
          mapPoiService={mapPoiService}
          listing={listing}
          subPage="MapPoi"
          scroller={scroller}
          onPress={selectedPoi => {
            if (isOnMap.current) return
            isOnMap.current = true
            const amenitiesViewModel = createAmenitiesViewModel({mapPoiService})
            navigation.replace(ROUTES.AMENITIES_SCREEN, {listing, selectedPoi, amenitiesViewModel, handlers})
          }}
        />
      </ScrollView>
    </View>
  )
})

const styles = StyleSheet.create({page: {flex: 1}, list: {flex: 1}})
