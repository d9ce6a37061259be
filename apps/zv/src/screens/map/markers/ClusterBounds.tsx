import {Polygon} from '@/platform/map'
import {useTheme} from '@zv/kit/styles/theme'
import type {MapCluster} from '@zv/listings/maps/MapCluster'

/** For the people who make the app: how far the homes of a cluster reach. */
export function ClusterBounds({bounds: {northEast, southWest}}: Pick<MapCluster, 'bounds'>) {
  const {colors} = useTheme()
  const corners = [
    northEast,
    {latitude: northEast.latitude, longitude: southWest.longitude},
    southWest,
    {latitude: southWest.latitude, longitude: northEast.longitude},
  ]
  return <Polygon coordinates={corners} strokeColor={colors.zv_black} strokeWidth={1} fillColor={`${colors.zv_black}4D`} />
}
