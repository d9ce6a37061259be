/*
 * Turns the service's answers about places and listings into the plain code-and-description items
 * that look-ups give, and walks trees of coded nodes. The geo functions flatten a whole answer
 * into districts or neighbourhoods, whose entries then fit the matching converter. The tree
 * functions call themselves to go down level by level. Optional parts that are absent lead to an
 * empty list or undefined, not to an error.
 */
import type {
  GeoArea,
  GeoDistrict,
  GeoReferenceData,
  Neighborhood,
  NeighborhoodReferenceData,
  ReferenceDataItem,
  ReferenceNode,
} from './types'

export function convertAreaToReferenceDataItem({k, v}: GeoArea): ReferenceDataItem {
  return {code: k, description: v}
}

export function convertDistrictToReferenceDataItem({k, v, areas}: GeoDistrict, withAreas = false): ReferenceDataItem {
  const item = {code: k, description: v}
  // With `withAreas`, a district that has no areas still gets the key `areas`, holding undefined;
  // otherwise the key is absent.
  return withAreas ? {...item, areas: areas?.map(convertAreaToReferenceDataItem)} : item
}

export function convertNeighborhoodToReferenceDataItem({areaId, name, typeCode, areaType}: Neighborhood): ReferenceDataItem {
  return {code: areaId, description: name, typeCode, areaType}
}

export function districtFromReferenceData(data: GeoReferenceData): GeoDistrict[] {
  // A region without districts adds nothing to the list.
  return Object.values(data).flatMap(({districts}) => districts ?? [])
}

export function neighborhoodsFromReferenceData(data: NeighborhoodReferenceData): Neighborhood[] {
  return data.data?.results ?? []
}

/** The description at the end of a path of codes. */
export function findCode([code, ...rest]: readonly string[], items?: readonly ReferenceNode[]): string | undefined {
  // The path ['A', 'B'] looks for A here and then for B among A's children. Of duplicate codes the
  // first wins, and an unknown code ends in undefined.
  const item = items?.find(node => node.code === code)
  return rest.length > 0 ? findCode(rest, item?.children) : item?.description
}

/** What lies below a path of codes; the items themselves for an empty one. */
export function findChildren([code, ...rest]: readonly string[], items?: readonly ReferenceNode[]): readonly ReferenceNode[] | undefined {
  // This has to come before the search, since it is what stops the recursion at the end of the
  // path.
  if (!items || code === undefined) return items
  const item = items.find(node => node.code === code)
  return item && findChildren(rest, item.children)
}

/** Plain items; above a depth of 1 those with children give way to their children. */
export function mapChilds(items: readonly ReferenceNode[] | undefined, depth: number): ReferenceDataItem[] | undefined {
  return items?.flatMap(({code, description, children, isHidden}) => {
    // At depth 2 a parent is replaced by its children, which are then mapped at depth 1 and stay
    // as they are. An empty `children` list counts as none, so that node stays an item.
    if (children?.length && depth > 1) return mapChilds(children, depth - 1) ?? []
    return {code, description, ...(isHidden && {isHidden})}
  })
}
