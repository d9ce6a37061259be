import type {AnswerCode, AnswerConfiguration, AnswerDimension, AnswerTime} from './ListingAnswer'
import type {WithoutNulls} from './withoutNulls'

/** The home itself, as the services tell it. */
export interface AnswerUnit {
  configuration?: AnswerConfiguration
  dimensions?: {floor?: AnswerDimension; land?: AnswerDimension}
  features?: AnswerCode[]
  furnishing?: AnswerCode | null
  condition?: AnswerCode | null
  hdbType?: AnswerCode | null
  floorLevel?: AnswerCode | null
  titleType?: AnswerCode | null
  direction?: AnswerCode | null
  isBumiLot?: boolean | null
  tenancy?: {tenantedUntilDate?: AnswerTime | null} | null
  parkingSpots?: number | null
  parkingFee?: string | number | null
  electricity?: {supply?: number | string; phase?: {code?: string | number}} | null
  lift?: {cargo?: number; totalPassenger?: number; capacity?: number} | null
  floorLoadingCategory?: AnswerCode | null
  centralAircon?: boolean | null
  isHighCeiling?: boolean | null
  ramp?: boolean | null
  // Known of rooms for rent.
  roomType?: AnswerCode | null
  rentalType?: AnswerCode | null
  cookingType?: AnswerCode | null
  maxTenants?: number | null
  tenantGender?: string | null
  tenantEligibility?: boolean | null
  ownerStays?: boolean | null
  petFriendly?: boolean | null
  wifiIncluded?: boolean | null
  utilitiesIncluded?: boolean | null
  visitorsAllowed?: boolean | null
}

/** What is told of the home itself. A new fact of it is a line above and a line here. */
export function unitFactsOf(unit: WithoutNulls<AnswerUnit>) {
  const {lift, electricity} = unit
  const finish = unit.condition?.code ? unit.condition : unit.furnishing
  return {
    /** The state of the rooms, where it is told in place of the furnishing. */
    conditionCode: unit.condition?.code,
    furnishingCode: finish?.code,
    furnishingText: finish?.description,
    floorLevelCode: unit.floorLevel?.code,
    floorLevelText: unit.floorLevel?.description,
    hdbTypeCode: unit.hdbType?.code,
    titleType: unit.titleType?.code,
    electricitySupply: electricity?.supply?.toString(),
    electricityPhase: electricity?.phase?.code == null ? undefined : Number(electricity.phase.code),
    parkingSpaces: unit.parkingSpots,
    parkingFee: unit.parkingFee,
    ramp: unit.ramp,
    highCeiling: unit.isHighCeiling,
    floorLoading: unit.floorLoadingCategory?.description,
    liftCargo: lift?.cargo,
    liftPassenger: lift?.totalPassenger,
    liftCapacity: lift?.capacity,
    /** Central air-conditioning: included or, where someone said so, not. */
    aircon: unit.centralAircon === undefined ? undefined : unit.centralAircon ? ('INC' as const) : ('EXC' as const),
    directionCode: unit.direction?.code,
    roomType: unit.roomType?.code,
    rentalType: unit.rentalType?.code,
    cookingType: unit.cookingType?.code,
    tenantGender: unit.tenantGender,
    maxTenants: unit.maxTenants,
    ownerStays: unit.ownerStays,
    wifiIncluded: unit.wifiIncluded,
    utilitiesIncluded: unit.utilitiesIncluded,
    visitorsAllowed: unit.visitorsAllowed,
    petFriendly: unit.petFriendly,
    isDiversityFriendly: unit.tenantEligibility,
  }
}

export type UnitFacts = Partial<ReturnType<typeof unitFactsOf>>
