import {BEDROOMS_STUDIO} from '@/core/market-data/codes'
import {type AreaRecord, ListingEntity, type ListingMedia} from '@/core/storage/app/tables/ListingEntity'
import {newRecord, rowOf, valuesFrom, type Builder} from '@/core/storage/records/StoredRecord'
import {getTransformMedias, pageOfVideo, withCover} from './media'

interface CardPicture {
  id?: number | string
  url: string
  caption?: string
}

interface CardVideo {
  id?: number | string
  /** A file's address or an embed text. */
  url: string
  thumb?: string
}

interface CardUnitType {
  bedroom?: number
  bathroom?: number
  priceType?: string
  priceTypeText?: string
  minPrice?: string
  maxPrice?: string
}

/** What a result's card shows of a listing. Openers that know less give an id. */
export interface ListingCard {
  id: number | string
  localizedTitle?: string
  fullAddress?: string
  prettyPrice?: string | null
  priceType?: string
  isVerified?: boolean
  isRent?: boolean
  isCommercial?: boolean
  isLanded?: boolean
  isDeveloperProject?: boolean
  unitTypes?: CardUnitType[]
  bedsCount?: number
  bedsText?: string
  bathsCount?: number
  extraBedCount?: number
  floorArea?: Record<string, {area?: number | null; prettyArea?: string; pricePerArea?: number; prettyPricePerArea?: string}> | null
  landArea?: ListingCard['floorArea']
  roomType?: string
  rentalType?: string
  maxTenants?: number
  tenantGender?: string
  coverImageUrl?: string
  projectListingMedia?: {
    coverMedia: CardPicture | null
    listingMedia: CardPicture[]
    propertyMedia: CardPicture[]
    floorPlanMedia: CardPicture[]
    videoMedia: CardVideo[]
    virtualTourMedia: CardVideo[]
  }
}

const emptyRow = Object.fromEntries(Object.entries(ListingEntity.scheme.columns).map(([column, {empty}]) => [column, empty]))

/** A row that stands in no table, empty but for what the builder sets. */
export const looseRow = (id: string, builder: Builder<ListingEntity>): ListingEntity =>
  newRecord(ListingEntity, {...emptyRow, id, ...valuesFrom(ListingEntity, emptyRow, builder)})

/** What a card knows, in the form of the row that the answer will bring, so that the page draws both alike. */
export function rowOfCard(card?: ListingCard): ListingEntity | undefined {
  return card?.localizedTitle ? looseRow(String(card.id), fillFrom(card)) : undefined
}

/** A picture of the row as it is now; the row itself changes under its readers. */
export const snapshotOf = (row: ListingEntity): ListingEntity => newRecord(ListingEntity, rowOf(row))

const fillFrom =
  (card: ListingCard): Builder<ListingEntity> =>
  row =>
    row.assign({
      listingId: Number(card.id),
      listingTitle: card.localizedTitle,
      localizedTitle: card.localizedTitle,
      locationAddressFormatted: card.fullAddress,
      priceFormatted: card.prettyPrice,
      priceTypeText: card.prettyPrice === card.priceType ? '' : card.priceType,
      verificationIsVerified: card.isVerified,
      isRent: card.isRent,
      isSale: !card.isRent,
      isCommercial: card.isCommercial,
      isLand: card.isLanded,
      isDeveloperProject: card.isDeveloperProject,
      isRoomRental: card.rentalType === 'ROOM',
      isStudio: card.bedsCount === BEDROOMS_STUDIO,
      unitTypesJson: card.unitTypes?.map(({bedroom, bathroom, priceType = '', priceTypeText = '', minPrice = '', maxPrice = ''}) => ({
        bedroom,
        bathroom,
        priceType: {code: priceType, text: priceTypeText},
        minPrice: {text: minPrice},
        maxPrice: {text: maxPrice},
      })),
      unitDetailsBedroomsValue: card.bedsCount,
      unitDetailsBedroomsText: card.bedsText,
      unitDetailsBathroomsValue: card.bathsCount,
      unitDetailsExtraroomsValue: card.extraBedCount,
      unitDetailsRoomType: card.roomType,
      unitDetailsRentalTypeCode: card.rentalType,
      unitDetailsMaxTenants: card.maxTenants,
      unitDetailsTenantGender: card.tenantGender,
      floorArea: card.floorArea as Record<string, AreaRecord> | undefined,
      landArea: card.landArea as Record<string, AreaRecord> | undefined,
      mediaCover: card.coverImageUrl,
      medias: mediasOf(card),
    })

function mediasOf({projectListingMedia: media, coverImageUrl = ''}: ListingCard): ListingMedia[] {
  if (!media) return []
  const pictures = (list: CardPicture[], mediaType: 'image' | 'floor_plan') =>
    list.map(({id = '', url, caption}) => ({id, mediaType, url, caption, viewType: 'image' as const}))
  const videos = (list: CardVideo[], mediaType: 'video' | 'virtual_tour') =>
    list.map(({id = '', url, thumb}) => pageOfVideo({id, text: url, thumb}, mediaType, coverImageUrl))
  const [cover] = pictures(media.coverMedia ? [media.coverMedia] : [], 'image')
  return getTransformMedias({
    medias: {
      image: withCover(cover, pictures([...media.listingMedia, ...media.propertyMedia], 'image')),
      floor_plan: pictures(media.floorPlanMedia, 'floor_plan'),
      video: videos(media.videoMedia, 'video'),
      virtual_tour: videos(media.virtualTourMedia, 'virtual_tour'),
    },
  })
}
