/*
 * Shows the terms text with the name of the terms page in its middle, which is a link or plain
 * words depending on the build profile. The screen takes the agent's id from the route, and
 * SubScreen fills the atoms that the content reads.
 */
import {useAtomValue} from 'jotai'
import {ScrollView} from 'react-native'
import {BuildProfile} from '@/core/config/BuildProfile'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {linking} from '@/platform/linking'
import {regionBaseUrlAtom} from '../state/profileLinkAtom'
import {buildProfileAtom} from '../state/profileResults'
import {agentText} from '../texts/agentText'
import {SubScreen} from './SubScreen'

/** What users make available is theirs to answer for. */
export const TermsAndConditionsScreen = ({route}: {route: {params?: {agentId?: number | string}}}) => (
  <SubScreen agentId={route.params?.agentId}>
    <TermsAndConditionsContent />
  </SubScreen>
)

/**
 * A component of its own, since its atoms have to be read below SubScreen, which provides them.
 */
function TermsAndConditionsContent() {
  const {spacing} = useVandra()
  const site = useAtomValue(regionBaseUrlAtom)
  // Only Singapore's site has the page.
  const hasPage = useAtomValue(buildProfileAtom) === BuildProfile.Singapore
  // A link that fails to open is dropped silently; without the catch it would end as an unhandled
  // rejection.
  const open = () => void linking.openURL(`${site}/customer-service/terms-of-service`).catch(() => {})
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4')}}>
      <Text typography="body/s">
        {agentText('terms_and_conditions_description_1')}{' '}
        <Text typography="body/s" role={hasPage ? 'link' : undefined} underline={hasPage} onPress={hasPage ? open : undefined}>
          {agentText('terms_of_service')}
        </Text>
        {agentText('terms_and_conditions_description_2')}
      </Text>
    </ScrollView>
  )
}
