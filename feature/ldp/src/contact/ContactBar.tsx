import {useAtom} from 'jotai'
import {ContactAgentBottomSheetModal} from './ContactAgentBottomSheetModal'
import {ContactAgentStickyBar} from './ContactAgentStickyBar'
import {setIsContactAgentModalVisible, setIsVerifiedAgentModalVisible} from './contactAgentUiAtom'
import {VerifiedAgentModal} from './VerifiedAgentModal'

/** The bar below the page, and the sheets about its lister. */
export function ContactBar() {
  const [isSheetOpen, showSheet] = useAtom(setIsContactAgentModalVisible)
  const [isExplained, explain] = useAtom(setIsVerifiedAgentModalVisible)
  return (
    <>
      <ContactAgentStickyBar />
      <ContactAgentBottomSheetModal isVisible={isSheetOpen} onDismiss={() => showSheet(false)} />
      <VerifiedAgentModal isVisible={isExplained} onDismiss={() => explain(false)} />
    </>
  )
}
