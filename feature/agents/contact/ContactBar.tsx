import {useIsFocused} from '@react-navigation/native'
import {useAtom, useAtomValue, useSetAtom} from 'jotai'
import {EnquiryType, EnquiryTypeList} from '@/core/enquiry/enquiryTypes'
import {StickyContactBar} from '@/core/enquiry/StickyContactBar'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {ProfilePhoto} from '../sections/identity/ProfilePhoto'
import {identityAtom} from '../state/identityAtom'
import {leadIntentParamAtom} from '../state/params'
import {agentText} from '../texts/agentText'
import {ContactAgentAction} from './ContactAgentAction'
import {enquiryIntentSelectionAtom, isSocialCtaAvailableAtom, setIsContactAgentModalVisible} from './contactAtoms'
import {EnquiryIntent} from './EnquiryIntent'
import {chatStateAtom, useContactTracker} from './useAgentContact'

/** Keeps the agent at hand while the page scrolls, with a sheet of the ways to reach them. */
export function ContactBar() {
  const {spacing} = useVandra()
  const {name} = useAtomValue(identityAtom)
  const [isSheetOpen, showSheet] = useAtom(setIsContactAgentModalVisible)
  const isFocused = useIsFocused()
  const leadIntent = useAtomValue(leadIntentParamAtom)
  const selectIntent = useSetAtom(enquiryIntentSelectionAtom)
  const setChatState = useSetAtom(chatStateAtom)
  const track = useContactTracker()
  // Asks the phone for its messenger before the sheet opens, so that no button comes in late.
  useAtomValue(isSocialCtaAvailableAtom)

  function contact() {
    if (isSheetOpen) return
    // At first what they were about to do when they came.
    selectIntent(EnquiryTypeList.find(({code}) => code === leadIntent)?.code ?? EnquiryType.Buy)
    showSheet(true)
    track()
  }
  function dismiss() {
    showSheet(false)
    setChatState('idle')
  }
  return (
    <>
      <StickyContactBar picture={<ProfilePhoto size={48} />} text={agentText('contact_agent')} testID="enquireButton" onPress={contact}>
        <Text typography="body/xs" numberOfLines={2}>
          {name}
        </Text>
      </StickyContactBar>
      {/* Out of the way of a login, and there again afterwards, as it was. */}
      <CardSheet isVisible={isSheetOpen && isFocused} title={name} onClosePress={dismiss} style={{gap: spacing('x5')}}>
        <EnquiryIntent />
        <ContactAgentAction />
      </CardSheet>
    </>
  )
}
