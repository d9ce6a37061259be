/*
 * Draws the bar above a profile, gives the page its title and shares the profile's link. Name and
 * link come from atoms, so the bar needs no props and follows what is known of the agent.
 */
import {useAtomValue} from 'jotai'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {headerTop} from '@/core/navigation/barSizes'
import {NavBar} from '@/core/navigation/NavBar'
import {usePageTitle} from '@/core/navigation/usePageTitle'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {shareSheet} from '@/platform/share'
import {identityAtom} from '../state/identityAtom'
import {profileLinkAtom} from '../state/profileLinkAtom'
import {agentText} from '../texts/agentText'

/** The way back, and the profile's address to pass on. */
export function ProfileHeader() {
  const {top} = useSafeAreaInsets()
  const {name} = useAtomValue(identityAtom)
  const url = useAtomValue(profileLinkAtom)
  // Passed again on each render, so that a name which becomes known later reaches the title, too.
  usePageTitle(name)
  return (
    <NavBar title={agentText('profile')} style={{marginTop: headerTop(top)}}>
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
    </NavBar>
  )
}
