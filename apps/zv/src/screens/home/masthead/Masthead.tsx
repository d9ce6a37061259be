import {StyleSheet, View} from 'react-native'
import {once} from '@/core/async/once'
import {Late} from '@/core/sections/Late'
import {buildConfig} from '@/platform/build-config'
import {Picture, type PictureSource} from '@/platform/picture'

const street: PictureSource = buildConfig.COUNTRY === 'th' ? require('./street-th.svg') : require('./street.svg')

const loadAd = once(() => import('./MastheadAd').then(file => file.MastheadAd))

/** The large picture of the home page: the app's own until there is an advertisement. */
export const Masthead = ({withAd}: {withAd: boolean}) => (
  <View style={styles.place}>
    <View style={styles.frame}>
      <Picture source={street} priority="high" style={StyleSheet.absoluteFill} />
      {withAd ? <Late load={loadAd} props={{}} /> : null}
    </View>
  </View>
)

const styles = StyleSheet.create({
  place: {paddingHorizontal: 16},
  // Square on phones; on a wide window it would leave room for nothing else.
  frame: {aspectRatio: 1, minWidth: '100%', maxHeight: 420, borderRadius: 24, overflow: 'hidden', backgroundColor: '#FFF1ED'},
})
