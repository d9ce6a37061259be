import {StyleSheet, View} from 'react-native'
import {once} from '@/core/async/once'
import {buildConfig} from '@/platform/build-config'
import {Picture, type PictureSource} from '@/platform/picture'
import {Late} from '@/core/sections/Late'

const street: PictureSource = buildConfig.COUNTRY === 'th' ? require('./street-th.svg') : require('./street.svg')

const loadAd = once(() => import('./MastheadAd').then(file => file.MastheadAd))

/** The large picture of the home page: the app's own until there is an advertisement. */
export const Masthead = ({withAd}: {withAd: boolean}) => (
  <View style={styles.frame}>
    <Picture source={street} priority="high" style={StyleSheet.absoluteFill} />
    {withAd ? <Late load={loadAd} props={{}} /> : null}
  </View>
)

const styles = StyleSheet.create({
  // Square on phones; on a wide window it would leave room for nothing else.
  frame: {aspectRatio: 1, maxHeight: 420, marginHorizontal: 16, borderRadius: 24, overflow: 'hidden', backgroundColor: '#FFF1ED'},
})
