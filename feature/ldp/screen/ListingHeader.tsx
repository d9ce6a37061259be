/*
 * Fills the common `PageHeader` with the listing's title and caption, the actions and, below them,
 * the section tabs. What is current comes in from the page, and presses and layout go back out
 * through the callbacks, so the header keeps no state.
 */
import {useAtomValue} from 'jotai'
import type {LayoutChangeEvent} from 'react-native'
import {ldpScreen} from '@/core/automation/tables/listing'
import {PageHeader} from '@/core/navigation/PageHeader'
import {ListingOverflowAction} from '../actions/ListingOverflowAction'
import {ListingShortlistAction} from '../actions/ListingShortlistAction'
import {isCompleteAtom, listingUiAtom} from '../state/listingUi'
import {ownPartsAtom} from '../state/ownParts'
import {kvtListingAtom} from '../state/useRecentView'
import {LdpScreenTestId, ShortlistTestId} from '../testIds'
import {SectionTabs} from './SectionTabs'

interface ListingHeaderProps {
  /** Over the pictures only its buttons are seen. */
  isOverPicture: boolean
  section?: string
  onTabPress: (section: string) => void
  onLayout: (event: LayoutChangeEvent) => void
}

/** Names the home and, once all of it is there, its sections. */
export function ListingHeader({isOverPicture, section, onTabPress, onLayout}: ListingHeaderProps) {
  const {title, caption, isDeveloperProject} = useAtomValue(listingUiAtom)
  const isComplete = useAtomValue(isCompleteAtom)
  // When there are own parts, their star takes the place of the shortlist button and is given the
  // home from `kvtListingAtom`.
  const own = useAtomValue(ownPartsAtom)
  const home = useAtomValue(kvtListingAtom)
  // False until the whole listing is there: before that, most of what a tab could lead to isn't
  // drawn.
  const tabs = isComplete && <SectionTabs section={section} onChange={onTabPress} />
  return (
    <PageHeader
      title={title}
      caption={caption}
      isOverPicture={isOverPicture}
      backTestID={isDeveloperProject ? ldpScreen.backButton : LdpScreenTestId.backButton}
      below={tabs}
      onLayout={onLayout}
    >
      {own ? own.star(home, ShortlistTestId) : <ListingShortlistAction />}
      <ListingOverflowAction />
    </PageHeader>
  )
}
