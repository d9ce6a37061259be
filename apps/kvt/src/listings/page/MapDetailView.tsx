/*
 * Shows the map of one address on the full screen, with scrolling and zooming left on.
 */
import {StyleSheet, View} from 'react-native'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {type Address, MapBase} from './MapBase'

declare module '@kvt/base/routes' {
  interface RouteParams {
    /**
     * The hiding flag travels with the address, so the large map hides what the small one hid.
     */
    MapDetailView: {address: Address; title: string; isHideBuildingName: boolean}
  }
}

export const MapDetailView = ({route: {params}}: ScreenProps<'MapDetailView'>) => (
  <View style={styles.page}>
    <MapBase address={params.address} isHideBuildingName={params.isHideBuildingName} label={params.title} />
  </View>
)

const styles = StyleSheet.create({page: {flex: 1}})
