/*
 * Draws the bar with the agent's photo, name and contact button, and the sheet that the button
 * opens. Whether the sheet is open lives in an atom, not in this component, as does the state of
 * the chat. Opening sets the first and tracks the click; closing clears it and puts the chat back
 * to idle.
 */
import {useAtom, useAtomValue, useSetAtom} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Button} from '@/design-system/button/Button'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ProfilePhoto} from '../sections/identity/ProfilePhoto'
import {identityAtom} from '../state/identityAtom'
import {agentText} from '../texts/agentText'
import {ContactAgentAction} from './ContactAgentAction'
import {isSocialCtaAvailableAtom, setIsContactAgentModalVisible} from './contactAtoms'
import {EnquiryIntent} from './EnquiryIntent'
import {chatStateAtom} from './useAgentContact'

/** Keeps the agent at hand while the page scrolls, with a sheet of the ways to reach them. */
export function ContactBar() {
  const {spacing} = useVandra()
  // Pads the surface itself, so its background runs on below the row to the screen's edge.
  const {bottom} = useSafeAreaInsets()
  const {name} = useAtomValue(identityAtom)
  // Despite its name this atom is read here as well as set, and its value drives the sheet.
  const [isSheetOpen, showSheet] = useAtom(setIsContactAgentModalVisible)
  const setChatState = useSetAtom(chatStateAtom)
  const track = useScreenEventTracker()
  // Asks the phone for its messenger before the sheet opens, so that no button comes in late.
  useAtomValue(isSocialCtaAvailableAtom)

  function contact() {
    // Stops a further press from being tracked again while the sheet is already open.
    if (isSheetOpen) return
    showSheet(true)
    track('Click Contact Agent', {action: 'Click_Contact_Agent', category: 'Agent-Engagement', eventData: {eventPayload: {}}})
  }
  function dismiss() {
    showSheet(false)
    // The atom outlives the closed sheet, so without this the next opening would begin in whatever
    // state the last chat attempt had left.
    setChatState('idle')
  }
  return (
    <Surface elevation="soft/up/small" style={{paddingBottom: bottom}}>
      <View style={[styles.row, {gap: spacing('x3'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3')}]}>
        <ProfilePhoto size={48} />
        <Text typography="body/xs" numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Button size="medium" testID="enquireButton" onPress={contact}>
          <Button.Text>{agentText('contact_agent')}</Button.Text>
        </Button>
      </View>
      <CardSheet isVisible={isSheetOpen} title={name} onClosePress={dismiss} style={{gap: spacing('x5')}}>
        <EnquiryIntent />
        <ContactAgentAction />
      </CardSheet>
    </Surface>
  )
}

/**
 * The name takes the space between photo and button, and wraps to two lines at most before it is
 * cut.
 */
const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center'}, name: {flex: 1}})
