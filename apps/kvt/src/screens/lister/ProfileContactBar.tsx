import type {ScrollPosition} from '@/core/list/ScrollPosition.types'
import {useIsGoingDown} from '@/core/list/useIsGoingDown'
import type {Contact} from '@kvt/listings/contact/Contact'
import {ContactBar} from '@kvt/listings/contact/ContactBar'

interface ProfileContactBarProps {
  entity: Contact['entities'][number]
  source: Contact['source']
  scrollPosition: ScrollPosition
  /** Which one, where the page has several. */
  list?: string
}

/** Folds while somebody reads what a lister offers, and is whole again when they turn back. */
export const ProfileContactBar = ({entity, source, scrollPosition, list}: ProfileContactBarProps) => (
  <ContactBar entities={[entity]} source={source} isFolded={useIsGoingDown(scrollPosition, list)} />
)
