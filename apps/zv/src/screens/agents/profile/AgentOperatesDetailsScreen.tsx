/*
 * Lists the regions an agent works in, with a divider between neighbours, and below them a summary
 * of homes for each of the two markets. The agent comes whole with the route, so this screen loads
 * nothing itself.
 */
import {Fragment} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {Divider} from '@/design-system/divider/Divider'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {AgentProfile} from '@zv/listings/agents/AgentProfile'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {Section} from '../Section'
import {ListingsSummary} from './ListingsSummary'
import {Region} from './Region'

declare module '@zv/base/routes/routes' {
  interface RouteParams {
    /**
     * The complete profile and not an id: whoever opens the page must have it already.
     */
    AGENT_OPERATES_DETAILS_SCREEN: {title?: string; agent: AgentProfile}
  }
}

/** All places in which an agent works, and the way to their homes. */
export function AgentOperatesDetailsScreen({route: {params}}: Pick<ScreenProps<'AGENT_OPERATES_DETAILS_SCREEN'>, 'route'>) {
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const {agent} = params
  return (
    <ScrollView style={styles.page} contentContainerStyle={[styles.content, {paddingBottom: bottom + 16}]}>
      <Section>
        {agent.regions.map((region, index) => (
          <Fragment key={region.code}>
            {index > 0 ? <Divider /> : null}
            <Region region={region} />
          </Fragment>
        ))}
      </Section>
      <ListingsSummary agent={agent} market="residential" />
      <ListingsSummary agent={agent} market="commercial" />
    </ScrollView>
  )
}

/**
 * The gap lets the page's colour show as a band between the sections.
 */
const useStyles = themedStyles(({color}) => ({page: {flex: 1, backgroundColor: color('fill/neutral/primary')}, content: {gap: 8}}))
