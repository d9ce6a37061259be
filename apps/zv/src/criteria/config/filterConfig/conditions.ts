import {ANY_CODE} from '@/core/market-data/codes'
import type {VisibilityCondition} from '../filterRows'

/** `landGroups` are the property-type groups that stand on land of their own, `bareLand` the one without a building. */
export function conditions({landGroups, bareLand}: {landGroups: string[]; bareLand?: string}): VisibilityCondition[] {
  const nothingBuilt = bareLand
    ? [{leftOperand: 'property_type', operation: 'equals', rightOperand: bareLand, isVisible: false} as const]
    : []
  return [
    {
      id: 'beds',
      condition: [{leftOperand: 'beds', operation: 'contains', rightOperand: ANY_CODE, isVisible: false}, ...nothingBuilt],
      checkAllConditions: false,
    },
    {id: 'building', condition: nothingBuilt, checkAllConditions: false},
    {
      id: 'room',
      condition: [{leftOperand: 'beds', operation: 'contains', rightOperand: ANY_CODE, isVisible: true}],
      checkAllConditions: false,
    },
    {
      id: 'land',
      condition: landGroups.map(group => ({leftOperand: 'property_type', operation: 'equals', rightOperand: group, isVisible: true})),
      checkAllConditions: false,
    },
    {
      id: 'point',
      condition: [{leftOperand: 'center_lat', operation: 'not_null', rightOperand: '', isVisible: true}],
      checkAllConditions: false,
    },
  ]
}
