import {useState} from 'react'
import type {ResultCardProps} from './ResultCardProps'

/** The first verified home of a list tells once what that means, if there is more to read about it. */
export function useVerifiedListingIntroduction({item, viewModel, toggleVerifiedListingModal}: ResultCardProps) {
  const [isClosed, setClosed] = useState(false)
  return {
    showVerifiedListingIntroductionWidget:
      Boolean(item.isVerified && toggleVerifiedListingModal) &&
      !isClosed &&
      !viewModel.isVerifiedListingIntroductionWidgetShown() &&
      viewModel.data.find(({isVerified}) => isVerified)?.listId === item.listId,
    updateVLIntroductionWidgetVisibility(wasSeen: boolean) {
      setClosed(wasSeen)
      viewModel.setIsVerifiedListingIntroductionWidgetShown(wasSeen)
    },
  }
}
