/*
 * Draws the pill that saves the current search. useSaveSearch supplies its state, label, handler
 * and tip; a saved search gets the filled bookmark, and the tooltip is drawn only while the tip is
 * visible.
 */
import {observer} from 'mobx-react-lite'
import {BookmarkBannerFlagTagFill} from '@/design-system/icons/BookmarkBannerFlagTagFill'
import {BookmarkBannerFlagTagOutline} from '@/design-system/icons/BookmarkBannerFlagTagOutline'
import {FilterToolTip} from '../../results/header/FilterToolTip'
import {useSaveSearch} from '../../saved/useSaveSearch'
import {QuickFilterButton} from './QuickFilterButton'
import type {QuickFilterProps} from './QuickFilterProps'

export const SaveSearchQuickFilter = observer(function SaveSearchQuickFilter({row: {id}, viewModel}: QuickFilterProps) {
  const {isSaved, label, press, tip} = useSaveSearch(viewModel.searchCriteria)
  // Without a handler there is no pill. The return comes after the hook, so hooks keep their order
  // between renders.
  if (!press) return null
  const icon = isSaved ? BookmarkBannerFlagTagFill : BookmarkBannerFlagTagOutline
  return (
    <>
      <QuickFilterButton id={id[0]} title={label} selected={isSaved} prefixIcon={icon} onPress={press} />
      {tip.visible && <FilterToolTip {...tip} />}
    </>
  )
})
