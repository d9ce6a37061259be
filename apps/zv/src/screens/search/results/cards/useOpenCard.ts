import {useState} from 'react'
import {getGalleryDataSource, getGalleryMedia, placeAmong, type GalleryItem} from '@/core/listing/gallery'
import type {ResultCardProps} from './ResultCardProps'

/** Which of its pictures a card shows, and what a press on it opens. */
export function useOpenCard({item, onItemPress}: Pick<ResultCardProps, 'item' | 'onItemPress'>, medias?: GalleryItem[]) {
  // Rows are used again for other listings.
  const [shown, setShown] = useState({listId: item.listId, picture: 0})
  const activeImageIndex = shown.listId === item.listId ? shown.picture : 0
  const setActiveImageIndex = (picture: number) => setShown({listId: item.listId, picture})
  return {
    activeImageIndex,
    setActiveImageIndex,
    /** Opens a developer's project at one of its unit types, too. */
    open(priceUnitIndex?: number) {
      // The page goes by the usual order; a card may open with its video.
      const onPage = getGalleryDataSource(getGalleryMedia(item))
      const onCard = medias ?? onPage
      const onBeforeClose = ({activeImageIndex: picture = 0}) => setActiveImageIndex(placeAmong(onCard, onPage[picture]))
      onItemPress({item, priceUnitIndex, activeImageIndex: placeAmong(onPage, onCard[activeImageIndex]), handlers: {onBeforeClose}})
    },
  }
}
