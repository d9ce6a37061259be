import type {VisibilityCondition} from '../config/filterRows'

type Rule = VisibilityCondition['condition'][number]

/** Whether a row shows for a search: the first rule that holds decides, or the last one when all are to be checked. */
export function checkVisibilityCondition(
  params: Readonly<Record<string, unknown>>,
  rules: readonly Rule[],
  isVisible: boolean,
  checkAll = false,
): boolean {
  const holding = rules.filter(rule => holds(rule, params[rule.leftOperand]))
  return (checkAll ? holding.at(-1) : holding[0])?.isVisible ?? isVisible
}

function holds({operation, rightOperand}: Rule, value: unknown) {
  switch (operation) {
    case 'not_null':
      return value != null
    case 'equals':
      return value != null && String(value) === rightOperand
    case 'contains':
      return (Array.isArray(value) ? value : [...String(value ?? '')]).includes(rightOperand)
  }
}
