/*
 * Draws the bottom sheet with the ways to contact the lister. What it shows comes from the listing
 * and contact atoms, while the caller owns whether it is open and is told through onDismiss when
 * it should close. A renderer from the ContactFoot context changes the layout: where there is one,
 * the addressee stands above the actions and the foot below them.
 */
import {useAtomValue} from 'jotai'
import {use} from 'react'
import {View} from 'react-native'
import {Addressee} from '@/core/enquiry/Addressee'
import {ContactFoot} from '@/core/enquiry/ContactFoot'
import {useVandra} from '@/design-system/theme/useVandra'
import {RenterProfileSummary} from '../renter-profile/RenterProfileSummary'
import {listingUiAtom} from '../state/listingUi'
import {listingText} from '../texts/listingText'
import {VandraBottomModalWrapper} from '../ui/VandraBottomModalWrapper'
import {ContactAgentAction} from './ContactAgentAction'
import {contactAgentUiAtom, isSocialCtaAvailableAtom} from './contactAgentUiAtom'

/** The ways to reach the lister, wherever on the page somebody is. */
export function ContactAgentBottomSheetModal({isVisible, onDismiss}: {isVisible: boolean; onDismiss: () => void}) {
  const {spacing} = useVandra()
  const {isDeveloperProject, buildProfile} = useAtomValue(listingUiAtom)
  const {agentId, agentName, agencyName, agentLicense, listerImage} = useAtomValue(contactAgentUiAtom)
  // Without a provided renderer this is falsy, and both the addressee and the foot are left out.
  const renderFoot = use(ContactFoot)
  // Asks the phone for its messenger before the sheet opens, so that no button comes in late.
  useAtomValue(isSocialCtaAvailableAtom)
  // The agency stands beside the license or not at all: license 'L1' with agency 'A' gives two
  // lines, no license gives an empty list.
  return (
    <VandraBottomModalWrapper
      title={listingText(isDeveloperProject ? 'contact_developer' : 'contact_agent')}
      isVisible={isVisible}
      onClosePress={onDismiss}
    >
      <View style={{gap: spacing('x4')}}>
        {renderFoot && (
          <Addressee
            source={listerImage}
            buildProfile={buildProfile}
            name={agentName}
            lines={agentLicense ? [agentLicense, agencyName] : []}
          />
        )}
        <RenterProfileSummary />
        <ContactAgentAction eventLoc="Sticky Card" />
        {renderFoot?.({listerId: String(agentId), onLeave: onDismiss})}
      </View>
    </VandraBottomModalWrapper>
  )
}
