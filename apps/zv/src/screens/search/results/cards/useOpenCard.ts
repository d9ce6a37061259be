import {useState} from 'react'
import type {ResultCardProps} from './ResultCardProps'

/** Which picture a card shows, and what a press on it opens. */
export function useOpenCard({item, onItemPress}: Pick<ResultCardProps, 'item' | 'onItemPress'>) {
  // Rows are used again for other listings.
  const [shown, setShown] = useState({listId: item.listId, picture: 0})
  const activeImageIndex = shown.listId === item.listId ? shown.picture : 0
  const setActiveImageIndex = (picture: number) => setShown({listId: item.listId, picture})
  return {
    activeImageIndex,
    setActiveImageIndex,
    /** At a unit type of a developer's project, too. */
    open(priceUnitIndex?: number) {
      const onBeforeClose = ({activeImageIndex: picture = 0}) => setActiveImageIndex(picture)
      onItemPress({item, priceUnitIndex, activeImageIndex, handlers: {onBeforeClose}})
    },
  }
}
