import type {Country} from '@/core/config/markets'
import {commonRegexp as shared} from '../commonRegexp'

const countryCode: Record<Country, RegExp> = {
  sg: shared.countryCode,
  my: /(\+?6?01)[012346789]-*[0-9]{7,8}/,
  // The second half is the same number in Thai digits.
  th: /((\+66|0)(\d{1,2}-?\d{3}-?\d{3,4}))|((\+๖๖|๐)([๐-๙]{1,2}-?[๐-๙]{3}-?[๐-๙]{3,4}))/,
}

/** The older layer serves every market, so it knows each one's phone numbers. */
export const commonRegexp = {...shared, countryCode}
