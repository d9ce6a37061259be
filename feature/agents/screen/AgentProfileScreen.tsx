import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import {registerNamespace} from '@/core/i18n/modular/t'
import {ScreenErrorBoundary} from '@/core/result-views/ScreenErrorBoundary'
import {SheetHost} from '@/core/sheets/SheetHost'
import {AgentsTranslation} from '../AgentsModule'
import {OutsideLinks} from '../links/OutsideLinks'
import {type AgentProfileRouteParams, atomValuesOf} from '../state/params'
import {AgentProfile} from './AgentProfile'

/** Loads a screen of the feature for apps that fetch its code late, with its texts. */
export async function withTexts<Screen>(screen: Screen): Promise<Screen> {
  await registerNamespace(AgentsTranslation.namespace, new AgentsTranslation().resource())
  return screen
}

/** One agent. Every open profile has atoms of its own, also two profiles of the same agent. */
export const AgentProfileScreen = ({route}: {route: {params?: AgentProfileRouteParams}}) => (
  <ScreenErrorBoundary>
    <HydrateAtoms atomValues={atomValuesOf(route.params)}>
      <SheetHost>
        <OutsideLinks>
          <AgentProfile />
        </OutsideLinks>
      </SheetHost>
    </HydrateAtoms>
  </ScreenErrorBoundary>
)
