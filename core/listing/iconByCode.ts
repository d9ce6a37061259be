import type {SvgIcon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'

/** Finds the icon whose list holds a code; every other code has a tick. */
export function iconByCode(icons: [icon: SvgIcon, codes: string][]) {
  const byCode = new Map(icons.flatMap(([icon, codes]) => codes.split(' ').map(code => [code, icon])))
  return (code: string) => byCode.get(code) ?? CheckSmallCheckmarkOutline
}
