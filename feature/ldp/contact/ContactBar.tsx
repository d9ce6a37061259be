/*
 * Puts the sticky bar, the contact sheet and the dialog about verified agents together. Both
 * overlays are opened elsewhere through shared atoms and closed here.
 */
import {useAtom, useSetAtom} from 'jotai'
import {VerifiedAgentModal} from '@/core/agent/VerifiedAgentModal'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {useCommonTracker} from '../state/useCommonTracker'
import {listingText} from '../texts/listingText'
import {ContactAgentBottomSheetModal} from './ContactAgentBottomSheetModal'
import {ContactAgentStickyBar} from './ContactAgentStickyBar'
import {setIsContactAgentModalVisible, setIsVerifiedAgentModalVisible} from './contactAgentUiAtom'
import {chatStateAtom} from './leads'

/** The bar below the page, and the sheets about its lister. */
export function ContactBar() {
  const [isSheetOpen, showSheet] = useAtom(setIsContactAgentModalVisible)
  const [isExplained, explain] = useAtom(setIsVerifiedAgentModalVisible)
  const setChatState = useSetAtom(chatStateAtom)
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  // Closing has two halves. Resetting the chat state to idle calls off a chat that still waits for
  // its token; with the sheet hidden alone, the messenger could open after somebody has left.
  const dismiss = () => {
    showSheet(false)
    setChatState('idle')
  }
  return (
    <>
      <ContactAgentStickyBar />
      <ContactAgentBottomSheetModal isVisible={isSheetOpen} onDismiss={dismiss} />
      <VerifiedAgentModal
        t={listingText}
        isVisible={isExplained}
        onDismiss={() => explain(false)}
        closeId="verifiedAgentModal-button"
        onReport={() => track('Click', {...tracker, action: 'Click_ReportVerifiedAgent'})}
      />
    </>
  )
}
