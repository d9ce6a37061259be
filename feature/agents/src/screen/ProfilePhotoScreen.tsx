import {useNavigation} from '@react-navigation/native'
import {StatusBar, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {RoundButton} from '@/design-system/button/RoundButton'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {ProfilePhoto} from '../sections/identity/ProfilePhoto'
import type {AgentProfileRouteParams} from '../state/params'
import {agentText} from '../texts/agentText'
import {SubScreen} from './SubScreen'

const PHOTO_SIZE = 278

/** The agent's photo, large. */
export function ProfilePhotoScreen({route}: {route: {params?: AgentProfileRouteParams}}) {
  const navigation = useNavigation()
  const {top} = useSafeAreaInsets()
  return (
    <SubScreen {...route.params}>
      <View style={[styles.page, {paddingTop: top}]}>
        <StatusBar barStyle="light-content" />
        <View style={styles.bar}>
          <RoundButton small type="secondary" appearance="light" aria-label={agentText('close')} onPress={() => navigation.goBack()}>
            <CrossedSmallDeleteRemoveFill />
          </RoundButton>
        </View>
        <View style={styles.middle}>
          <ProfilePhoto size={PHOTO_SIZE} />
        </View>
      </View>
    </SubScreen>
  )
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#000000'},
  bar: {height: 88, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 16},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 88},
})
