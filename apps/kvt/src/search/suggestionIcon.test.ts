import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {HomeRoofHouseOutline} from '@/design-system/icons/HomeRoofHouseOutline'
import {LoadingBayOutline} from '@/design-system/icons/LoadingBayOutline'
import {suggestionIcon} from './suggestionIcon'

test.each([
  ['2-sty Terrace/Link House', HomeRoofHouseOutline],
  ['2-storey Terraced House', HomeRoofHouseOutline],
  ['Semi-Detached House', HomeRoofHouseOutline],
  ['Semi-D Factory', LoadingBayOutline],
  ['Commercial Semi-D', BuildingOutline],
  ['Condominium', BuildingOutline],
])('%s has its own picture', (label, icon) => expect(suggestionIcon({type: 'property', label})).toBe(icon))
