/*
 * Names the kinds of facts told of a home, in two orders, and gives each kind an icon. Both orders
 * are built from the same two shared runs, so a kind added to one of these appears in both lists.
 * The kind type is derived from the longer list, and the icon mapper falls back to a check mark
 * for a kind without an entry.
 */
import type {SvgIcon} from '@/design-system/icon/Icon'
import {AirconOutline} from '@/design-system/icons/AirconOutline'
import {AutoSizeAutomaticSizePagePageSizeOutline} from '@/design-system/icons/AutoSizeAutomaticSizePagePageSizeOutline'
import {BlockOutline} from '@/design-system/icons/BlockOutline'
import {CalendarDaysOutline} from '@/design-system/icons/CalendarDaysOutline'
import {CalendarTimeClockOutline} from '@/design-system/icons/CalendarTimeClockOutline'
import {CarOutline} from '@/design-system/icons/CarOutline'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {CookerOutline} from '@/design-system/icons/CookerOutline'
import {DocumentWithLinesListPageFileOutline} from '@/design-system/icons/DocumentWithLinesListPageFileOutline'
import {EveryoneWelcomeEveryoneWelcomePersonOutline} from '@/design-system/icons/EveryoneWelcomeEveryoneWelcomePersonOutline'
import {FurnishedOutline} from '@/design-system/icons/FurnishedOutline'
import {HomeOpenHouseOutline} from '@/design-system/icons/HomeOpenHouseOutline'
import {Layers2StackOutline} from '@/design-system/icons/Layers2StackOutline'
import {LoadingBayOutline} from '@/design-system/icons/LoadingBayOutline'
import {MedalTrophyBadgeWinnerWinOutline} from '@/design-system/icons/MedalTrophyBadgeWinnerWinOutline'
import {NewProjectDeveloperOutline} from '@/design-system/icons/NewProjectDeveloperOutline'
import {PeopleBehindUserAvatarGroup3Outline} from '@/design-system/icons/PeopleBehindUserAvatarGroup3Outline'
import {PeopleUserPersonAvatarOutline} from '@/design-system/icons/PeopleUserPersonAvatarOutline'
import {PetOutline} from '@/design-system/icons/PetOutline'
import {RenovatedOutline} from '@/design-system/icons/RenovatedOutline'
import {RoomRoomForRentRoomOnlyOutline} from '@/design-system/icons/RoomRoomForRentRoomOnlyOutline'
import {RulerOutline} from '@/design-system/icons/RulerOutline'
import {Wifi2SpotSignalHotSpotOutline} from '@/design-system/icons/Wifi2SpotSignalHotSpotOutline'

/**
 * Aircon is kept out of this run because the two lists place it differently: after LiftPassenger
 * for a home, but fifth for a rented room. Putting it in here would name it twice in both lists.
 */
const beforeAircon = [
  'Furnishing',
  'Built',
  'Tenure',
  'Lease',
  'DiversityFriendly',
  'ListedOn',
  'Id',
  'FloorSize',
  'LandSize',
  'FloorPsf',
  'LandPsf',
  'Tenanted',
  'MoveInDate',
  'PetFriendly',
  'Maintenance',
  'FloorLevel',
  'TitleType',
  'BumiLot',
  'Developer',
  'TotalUnits',
  'ElectricitySupply',
  'Parking',
  'Ramp',
  'HighCeiling',
  'FloorLoading',
  'LiftCargo',
  'LiftPassenger',
] as const

/**
 * The tail that both lists share. In the rental list it follows LiftPassenger directly, as Aircon
 * has been named long before.
 */
const afterAircon = ['UnitNumber', 'RemainingLeaseYear', 'Direction', 'FloorSizeDimension', 'AuctionDate'] as const

/** What is told of a home, in this order. */
export const NormalRoomDetailData = ['PropertyType', ...beforeAircon, 'Aircon', ...afterAircon] as const

/** Who rents a room asks first how people live there. */
export const RentalRoomDetailData = [
  'PropertyType',
  'RoomType',
  'OwnerStays',
  'CookingType',
  'Aircon',
  'UtilitiesIncluded',
  'VisitorsAllowed',
  'WifiIncluded',
  ...beforeAircon,
  ...afterAircon,
] as const

/**
 * Taken from the rental list because that holds every kind of the normal one and the room kinds
 * besides. The `as const` on the lists and on their shared runs is what keeps this a union of
 * names; without it the type would widen to string.
 */
export type DetailKind = (typeof RentalRoomDetailData)[number]

/**
 * Partial, so that a lookup may be undefined and the mapper has to supply its check mark, as it
 * does for Lease, Maintenance or Ramp. The keys are plain strings, so the compiler doesn't notice
 * a misspelled one: that kind would quietly get the check mark. Furnishing's icon here is the one
 * for rooms that aren't flagged as renovated; the flag changes nothing for other kinds.
 */
const icons: Partial<Record<string, SvgIcon>> = {
  PropertyType: HomeOpenHouseOutline,
  RoomType: RoomRoomForRentRoomOnlyOutline,
  OwnerStays: PeopleUserPersonAvatarOutline,
  CookingType: CookerOutline,
  Aircon: AirconOutline,
  UtilitiesIncluded: DocumentWithLinesListPageFileOutline,
  VisitorsAllowed: PeopleBehindUserAvatarGroup3Outline,
  WifiIncluded: Wifi2SpotSignalHotSpotOutline,
  Furnishing: FurnishedOutline,
  Built: DocumentWithLinesListPageFileOutline,
  Tenure: CalendarDaysOutline,
  DiversityFriendly: EveryoneWelcomeEveryoneWelcomePersonOutline,
  ListedOn: CalendarTimeClockOutline,
  Id: DocumentWithLinesListPageFileOutline,
  FloorSize: RulerOutline,
  LandSize: AutoSizeAutomaticSizePagePageSizeOutline,
  FloorPsf: AutoSizeAutomaticSizePagePageSizeOutline,
  LandPsf: AutoSizeAutomaticSizePagePageSizeOutline,
  Tenanted: PeopleBehindUserAvatarGroup3Outline,
  MoveInDate: LoadingBayOutline,
  PetFriendly: PetOutline,
  FloorLevel: Layers2StackOutline,
  Developer: NewProjectDeveloperOutline,
  TotalUnits: BlockOutline,
  Parking: CarOutline,
  AuctionDate: MedalTrophyBadgeWinnerWinOutline,
}

/** `isRenovated` tells that the furnishing row is about the state of the rooms. */
export const propertyDetailsIconMapper = (kind: string, isRenovated = false): SvgIcon =>
  kind === 'Furnishing' && isRenovated ? RenovatedOutline : (icons[kind] ?? CheckSmallCheckmarkOutline)
