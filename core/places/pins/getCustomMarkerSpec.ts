import type {SvgIcon} from '@/design-system/icon/Icon'
import {BankFill} from '@/design-system/icons/BankFill'
import {Basket1CartShoppingFill} from '@/design-system/icons/Basket1CartShoppingFill'
import {BlockFill} from '@/design-system/icons/BlockFill'
import {BusFill} from '@/design-system/icons/BusFill'
import {DoctorFill} from '@/design-system/icons/DoctorFill'
import {EmailEnvelopeFill} from '@/design-system/icons/EmailEnvelopeFill'
import {GraduateCapStudyEducationAcademicStudentFill} from '@/design-system/icons/GraduateCapStudyEducationAcademicStudentFill'
import {PrayFill} from '@/design-system/icons/PrayFill'
import {SpoonForkUtensilsFill} from '@/design-system/icons/SpoonForkUtensilsFill'
import {TrainMrtFill} from '@/design-system/icons/TrainMrtFill'
import {TreeFill} from '@/design-system/icons/TreeFill'
import type {ColorToken} from '@/design-system/theme/VandraTheme'

interface MarkerSpec {
  color?: ColorToken
  icon?: SvgIcon
}

const looks: [types: string, color: ColorToken, icon: SvgIcon][] = [
  ['MRT TRANSPORT transit_station train_station subway_station light_rail_station', 'fill/brand/blue', TrainMrtFill],
  ['bus_station', 'fill/brand/blue', BusFill],
  ['primary_school secondary_school school EDUCATION', 'fill/brand/purple', GraduateCapStudyEducationAcademicStudentFill],
  ['shopping_mall supermarket', 'icon/active/secondary', Basket1CartShoppingFill],
  ['hospital doctor', 'fill/active/primary', DoctorFill],
  ['restaurant', 'fill/brand/orange', SpoonForkUtensilsFill],
  ['park', 'border/success/primary', TreeFill],
  ['church hindu_temple mosque', 'icon/active/secondary', PrayFill],
  ['atm bank', 'icon/active/secondary', BankFill],
  ['post_office', 'icon/active/secondary', EmailEnvelopeFill],
  ['CBD', 'fill/active/tertiary', BlockFill],
]

const specs = new Map(looks.flatMap(([types, color, icon]) => types.split(' ').map((type): [string, MarkerSpec] => [type, {color, icon}])))

/** How a place of a type is marked; one without a type of its own, such as a saved place, has a plain pin with a letter. */
export const getCustomMarkerSpec = (category: string): MarkerSpec => specs.get(category) ?? {}
