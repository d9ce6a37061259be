import {ListingTypeCode} from '@/core/market-data/codes'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {ListingTooltip, type ListingTooltipProps} from './ListingTooltip'

interface VerifiedListingIntroductionProps extends Pick<ListingTooltipProps, 'align' | 'onClose'> {
  listing: ListingRecord
  /** Opens the whole story. */
  toggleModal: () => void
}

/** Tells people who see their first verified home what that means. */
export function VerifiedListingIntroduction({listing, toggleModal, onClose, align}: VerifiedListingIntroductionProps) {
  const {t} = useLocale()
  const isSale = listing.typeCode === ListingTypeCode.Sale
  return (
    <ListingTooltip
      title={t('verified_listing_popover.title')}
      content={t(isSale ? 'verified_listing_popover.description_sell' : 'verified_listing_popover.description_rent')}
      buttonText={t('verified_listing_popover.button_text')}
      align={align}
      onPress={() => {
        toggleModal()
        onClose()
      }}
      onClose={onClose}
    />
  )
}
