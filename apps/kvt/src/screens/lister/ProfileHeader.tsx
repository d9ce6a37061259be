/*
 * Draws the bar over a lister's page, with a share button and the portrait. From the end of the
 * name it works out one distance and uses it twice: scrolled past it, the bar takes over the name,
 * and the portrait completes its way at the same offset.
 */
import type {ReactNode} from 'react'
import type {LayoutChangeEvent} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {useIsPast} from '@/core/list/useIsPast'
import {HEADER_HEIGHT, headerTop} from '@/core/navigation/barSizes'
import {PageHeader} from '@/core/navigation/PageHeader'
import {logEvent} from '@kvt/analytics/logEvent'
import {ShareButton} from '@kvt/kit/ShareButton'
import type {Media} from '@kvt/listings/Listing'
import {agentParameters} from '@kvt/listings/listingParameters'
import {SMALL_PORTRAIT, ShrinkingPortrait} from './ShrinkingPortrait'

/**
 * Only the fields that the header needs, so that agents and developers both fit.
 */
interface Lister {
  id: string
  name?: string | null
  license?: string | null
  shareLink?: string | null
}

interface ProfileHeaderProps {
  lister: Lister
  picture?: Media | null
  /** It is a sign, and no face. */
  isLogo?: boolean
  source: 'agentProfilePage' | 'developerProfilePage'
  scrollPosition: ScrollPosition
  /** How far down the page their name ends: once it is out of sight, the header names them. */
  nameEnd: number
  /**
   * The agent's page passes its tabs here while they are pinned, and false otherwise.
   */
  below?: ReactNode
  onLayout: (event: LayoutChangeEvent) => void
}

/** Lies over the top of a lister's page, and takes their portrait in. */
export function ProfileHeader({lister, picture, isLogo, source, scrollPosition, nameEnd, below, onLayout}: ProfileHeaderProps) {
  const {name, license, shareLink} = lister
  // The offset at which the name's end meets the bar's lower edge: a name ending at 300 and a bar
  // ending at 100 give 200. Before any layout nameEnd is Infinity, which keeps the portrait large
  // and in the middle.
  const distance = nameEnd - headerTop(useSafeAreaInsets().top) - HEADER_HEIGHT
  const isNamed = useIsPast(scrollPosition, distance)
  function tellOfSharing() {
    // Both pages send the same event; the action and the source tell them apart.
    const action = source === 'agentProfilePage' ? 'shareForAgent' : 'shareForDeveloper'
    const told = {category: 'agentInteractions', action, source} as const
    logEvent('agent_navigation', told, agentParameters(lister))
  }
  return (
    <>
      <PageHeader
        title={name}
        caption={license ?? undefined}
        isOverPicture={!isNamed}
        indent={SMALL_PORTRAIT + 12}
        below={below}
        onLayout={onLayout}
      >
        <ShareButton link={shareLink} title={name} onPress={tellOfSharing} />
      </PageHeader>
      <ShrinkingPortrait picture={picture} isLogo={isLogo} scrollPosition={scrollPosition} distance={distance} />
    </>
  )
}
