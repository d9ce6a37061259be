import type {ReactNode} from 'react'
import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import {ScreenErrorBoundary} from '@/core/result-views/ScreenErrorBoundary'
import {SheetHost} from '@/core/sheets/SheetHost'
import {OutsideLinks} from '../links/OutsideLinks'
import {aboveProfile} from '../state/params'

/** A page above an agent's profile, which shows more of one thing. */
export const SubScreen = ({agentId, children}: {agentId?: number | string; children: ReactNode}) => (
  <ScreenErrorBoundary>
    <HydrateAtoms atomValues={aboveProfile(agentId)}>
      <SheetHost>
        <OutsideLinks>{children}</OutsideLinks>
      </SheetHost>
    </HydrateAtoms>
  </ScreenErrorBoundary>
)
