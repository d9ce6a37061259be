import {useAtomValue} from 'jotai'
import {View} from 'react-native'
import {useVandra} from '@/design-system/theme/useVandra'
import {RenterProfileSummary} from '../renter-profile/RenterProfileSummary'
import {listingUiAtom} from '../state/listingUi'
import {listingText} from '../texts/listingText'
import {VandraBottomModalWrapper} from '../ui/VandraBottomModalWrapper'
import {ContactAgentAction} from './ContactAgentAction'
import {isSocialCtaAvailableAtom} from './contactAgentUiAtom'

/** The ways to reach the lister, wherever on the page somebody is. */
export function ContactAgentBottomSheetModal({isVisible, onDismiss}: {isVisible: boolean; onDismiss: () => void}) {
  const {spacing} = useVandra()
  const {isDeveloperProject} = useAtomValue(listingUiAtom)
  // Asks the phone for its messenger before the sheet opens, so that no button comes in late.
  useAtomValue(isSocialCtaAvailableAtom)
  return (
    <VandraBottomModalWrapper
      title={listingText(isDeveloperProject ? 'contact_developer' : 'contact_agent')}
      isVisible={isVisible}
      onClosePress={onDismiss}
    >
      <View style={{gap: spacing('x4')}}>
        <RenterProfileSummary />
        <ContactAgentAction eventLoc="Sticky Card" />
      </View>
    </VandraBottomModalWrapper>
  )
}
