/*
 * Draws the profile's top row with a back button, a fixed title and a share button. The agent's
 * name and the profile's link come from atoms and go to the phone's share sheet when the button is
 * pressed.
 */
import {useNavigation} from '@react-navigation/native'
import {useAtomValue} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {HEADER_HEIGHT, headerTop} from '@/core/constants/layout'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {shareSheet} from '@/platform/share'
import {identityAtom} from '../state/identityAtom'
import {profileLinkAtom} from '../state/profileLinkAtom'
import {agentText} from '../texts/agentText'

/** The way back, and the profile's address to pass on. */
export function ProfileHeader() {
  // When the profile is the first screen there is nothing to go back to, so the button is left out
  // and the title moves to the start.
  const navigation = useNavigation()
  // The inset goes through headerTop to become the margin that sets the row below the status bar.
  const {top} = useSafeAreaInsets()
  const {spacing} = useVandra()
  // Serves as both title and subject of what is shared; the row itself shows a general title
  // instead.
  const {name} = useAtomValue(identityAtom)
  const url = useAtomValue(profileLinkAtom)
  return (
    <View style={[styles.row, {marginTop: headerTop(top), paddingHorizontal: spacing('x4'), gap: spacing('x4')}]}>
      {navigation.canGoBack() && (
        <RoundButton small appearance="light" aria-label={agentText('back')} testID="backButton" onPress={() => navigation.goBack()}>
          <ArrowLeftOutline />
        </RoundButton>
      )}
      <Text typography="label/l" numberOfLines={1} style={styles.title}>
        {agentText('profile')}
      </Text>
      <RoundButton
        small
        appearance="light"
        aria-label={agentText('share_profile')}
        testID="shareIcon"
        // Who closes the phone's sheet has changed their mind.
        onPress={() => void shareSheet.open({url, title: name, subject: name}).catch(() => {})}
      >
        <ShareOutline />
      </RoundButton>
    </View>
  )
}

/**
 * A minimum height lets the row grow with larger text, and the title's flex pushes the share
 * button to the far edge.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', minHeight: HEADER_HEIGHT}, title: {flex: 1}})
