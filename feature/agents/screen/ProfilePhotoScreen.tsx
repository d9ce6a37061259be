/*
 * Shows the agent's photo on a black page, under a heading and a close button. The route's
 * parameters go to SubScreen, and heading and photo are drawn within it.
 */
import {useNavigation} from '@react-navigation/native'
import {useAtomValue} from 'jotai'
import {StatusBar, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {PageHeading} from '@/core/navigation/PageHeading'
import {RoundButton} from '@/design-system/button/RoundButton'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {ProfilePhoto} from '../sections/identity/ProfilePhoto'
import {identityAtom} from '../state/identityAtom'
import type {AgentProfileRouteParams} from '../state/params'
import {agentText} from '../texts/agentText'
import {SubScreen} from './SubScreen'

const PHOTO_SIZE = 278

/** The agent's photo, large. */
export function ProfilePhotoScreen({route}: {route: {params?: AgentProfileRouteParams}}) {
  const navigation = useNavigation()
  // Keeps the close button clear of the status bar, while the black still reaches the top edge.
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
          <Heading />
          <ProfilePhoto size={PHOTO_SIZE} />
        </View>
      </View>
    </SubScreen>
  )
}

/**
 * A component of its own, so that the name is read inside SubScreen, which gets the agent's
 * parameters, and not in the component that draws SubScreen.
 */
const Heading = () => <PageHeading>{agentText('photo_of_agent', {name: useAtomValue(identityAtom).name})}</PageHeading>

/**
 * The padding of 88 below equals the height of the bar above, so heading and photo are centred in
 * the whole space under the inset.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#000000'},
  bar: {height: 88, alignItems: 'flex-start', justifyContent: 'center', paddingHorizontal: 16},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 88},
})
