import {type LocaleCode, localesOf} from '@/core/config/markets'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {buildConfig} from '@/platform/build-config'
import type {PictureSource} from '@/platform/picture'

const english = {description: 'english', logo: require('./flags/gb.svg')} as const
const thai = {description: 'thai', logo: require('./flags/th.svg')} as const

const looks: Record<LocaleCode, {description: TextKey; logo: PictureSource}> = {
  'en-SG': english,
  'en-MY': english,
  'en-TH': english,
  'th-TH': thai,
}

/** The languages of the market. */
export const languages = localesOf(buildConfig.COUNTRY).map(code => ({code, ...looks[code]}))
