/*
 * Puts the same stations on a map and in a list below it. The id of the pressed row is kept here
 * and handed to the map; it starts undefined, and no press clears it.
 */
import {useState} from 'react'
import {View} from 'react-native'
import type {Poi} from '@/core/places/Poi'
import type {Coordinate} from '@/platform/map'
import {useLocale} from '@zv/base/hooks/useLocale'
import {MapSection} from './MapSection'
import {PlaceList} from './PlaceList'

/** The stations around. A press shows where one is. */
export function TrainSection({data, home}: {data: readonly Poi[]; home?: Coordinate}) {
  const {t} = useLocale()
  const [selectedId, select] = useState<string>()
  return (
    <View style={{gap: 4}}>
      <MapSection id="train" title={t('project_insight.trains')} home={home} places={data} selectedId={selectedId} />
      <PlaceList id="train" places={data} onPress={({id}) => select(id)} />
    </View>
  )
}
