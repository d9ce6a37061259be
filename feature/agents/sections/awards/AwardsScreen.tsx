/*
 * Shows the full list of an agent's awards on a page of its own. SubScreen provides the atoms,
 * ProfileLoader stands around the list, and the list reads the profile from its atom instead of
 * from the route.
 */
import {useAtomValue} from 'jotai'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useVandra} from '@/design-system/theme/useVandra'
import {ProfileLoader} from '../../screen/ProfileLoader'
import {SubScreen} from '../../screen/SubScreen'
import {agentProfileAtom} from '../../state/profileResults'
import {AwardsList} from './AwardsList'

/** All awards of an agent, in full. */
export const AwardsScreen = ({route}: {route: {params?: {agentId?: number | string}}}) => (
  <SubScreen agentId={route.params?.agentId}>
    <ProfileLoader>
      <AwardsScreenList />
    </ProfileLoader>
  </SubScreen>
)

function AwardsScreenList() {
  const {spacing} = useVandra()
  // Added to the bottom padding, so the last award can be scrolled clear of the system's bar.
  const {bottom} = useSafeAreaInsets()
  // May still be empty, in which case the list gets no awards and draws no items.
  const agent = useAtomValue(agentProfileAtom)
  return (
    <ScrollView contentContainerStyle={{padding: spacing('x4'), paddingTop: spacing('x5'), paddingBottom: bottom + spacing('x5')}}>
      <AwardsList awards={agent?.agentAwards ?? []} withSeparator expandTextByDefault />
    </ScrollView>
  )
}
