/*
 * Wraps a page in what it needs to stand apart from the profile: an error boundary outermost, then
 * atoms filled from the route's params, then the hosts for sheets and outside links. The children
 * sit innermost, so they can read those atoms.
 */
import type {ReactNode} from 'react'
import {HydrateAtoms} from '@/core/container/HydrateAtoms'
import {ScreenErrorBoundary} from '@/core/result-views/ScreenErrorBoundary'
import {SheetHost} from '@/core/sheets/SheetHost'
import {OutsideLinks} from '../links/OutsideLinks'
import {type AgentProfileRouteParams, aboveProfile} from '../state/params'

/**
 * Everything except children is passed on to aboveProfile, so a param added here reaches it
 * without further change.
 */
interface SubScreenProps extends Pick<AgentProfileRouteParams, 'agentId' | 'agent'> {
  children: ReactNode
}

/** A page above an agent's profile, which shows more of one thing. */
export const SubScreen = ({children, ...params}: SubScreenProps) => (
  <ScreenErrorBoundary>
    <HydrateAtoms atomValues={aboveProfile(params)}>
      <SheetHost>
        <OutsideLinks>{children}</OutsideLinks>
      </SheetHost>
    </HydrateAtoms>
  </ScreenErrorBoundary>
)
