import {amenitiesIconMapper} from '@/core/listing/amenitiesIconMapper'
import {facilitiesIconMapper} from '@/core/listing/facilitiesIconMapper'
import type {SvgIcon} from '@/design-system/icon/Icon'
import type {CodedFeature} from './PropertyDetails'

/** The data service counts what the other services call by letters. What isn't listed is nothing to show. */
const facilities = table(`
  1 CLUB, 5 SEC, 6 SWI, 8 SHS, 10 TEN, 11 PLAY, 12 BAD, 14 BAS, 19 JAC, 21 BBQ, 22 CARPK, 23 JOG, 24 SQU, 25 BUSC, 26 GYM, 27 MMAR, 28 SALON,
  29 CHIPA, 30 SAUNA, 31 WAD, 32 CAFE, 33 CCAR, 34 LOU, 35 SURAU, 36 PNTRY, 37 LAU, 38 AERYR, 39 STE, 40 PERF, 41 COMMG, 42 REF, 43 EAT,
  44 CASWF, 45 DOP, 46 SKYL, 47 COMMG, 48 MSCP, 49 CLWYS, 50 RECR, 51 AFS`)
const unitFeatures = table('8 BALC, 9 GARD, 11 GARG, 13 MDKIT, 14 AIRC, 15 BTHTB')

function table(text: string) {
  return new Map(text.split(',').map(pair => pair.trim().split(' ') as [code: string, letters: string]))
}

export interface Highlight {
  code: string
  icon: SvgIcon
  title: string
}

type Coded = readonly CodedFeature[] | null | undefined

const highlightsIn = (items: Coded, known: Map<string, string>, iconOf: (letters: string) => SvgIcon): Highlight[] =>
  (items ?? []).flatMap(({code, description}) => {
    const letters = known.get(String(code))
    return letters && description?.enGB ? [{code, icon: iconOf(letters), title: description.enGB}] : []
  })

export const facilitiesIn = (items: Coded) => highlightsIn(items, facilities, facilitiesIconMapper)
export const unitFeaturesIn = (items: Coded) => highlightsIn(items, unitFeatures, amenitiesIconMapper)
