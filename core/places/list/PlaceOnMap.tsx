import {StyleSheet, View} from 'react-native'
import {Text} from '@/design-system/text/Text'
import {UPPER_CASE_ALPHABET} from '../map/mapDefaults'
import {CustomMapMarker} from '../pins/CustomMapMarker'
import {getCustomMarkerSpec} from '../pins/getCustomMarkerSpec'
import type {SavedPoi} from '../Poi'

interface PlaceOnMapProps {
  poi: Pick<SavedPoi, 'name' | 'category'> & {address?: string}
  index: number
}

/** A saved place as the map marks it, with its name and address. */
export const PlaceOnMap = ({poi: {name, address, category}, index}: PlaceOnMapProps) => (
  <>
    <CustomMapMarker {...getCustomMarkerSpec(category)} text={UPPER_CASE_ALPHABET[index]} />
    <View style={styles.texts}>
      <Text typography="label/s" numberOfLines={1}>
        {name}
      </Text>
      {address ? (
        <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
          {address}
        </Text>
      ) : null}
    </View>
  </>
)

const styles = StyleSheet.create({texts: {flex: 1}})
