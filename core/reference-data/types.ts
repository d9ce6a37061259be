/** Regions by code, as the service answers them. In Malaysia they are the states. */
export type GeoReferenceData = Record<string, {region: string; districts?: GeoDistrict[]}>

export interface GeoDistrict {
  k: string
  v: string
  areas?: GeoArea[]
}

export interface GeoArea {
  k: string
  v: string
}

/** Singapore only. */
export interface NeighborhoodReferenceData {
  isSuccess?: boolean
  data?: {results?: Neighborhood[]}
}

export interface Neighborhood {
  areaId: string
  name: string
  typeCode: string
  areaType: string
}

/** Coded values of listings by category, such as "propertyTypes" and "estates". */
export type ListingReferenceData = Record<string, ReferenceNode[]>

export interface ReferenceNode {
  code: string
  description: string
  children?: ReferenceNode[]
  isHidden?: boolean
}

/** What look-ups give. */
export interface ReferenceDataItem {
  code: string
  description: string
  areas?: ReferenceDataItem[]
  typeCode?: string
  areaType?: string
  isHidden?: boolean
}
