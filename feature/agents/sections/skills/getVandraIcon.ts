/*
 * Finds the icon for a service or skill code in one fixed table, and gives a plain check mark for
 * a code that the table does not hold. Callers therefore get an icon in either case and need no
 * check of their own.
 */
import type {SvgIcon} from '@/design-system/icon/Icon'
import {BlockOutline} from '@/design-system/icons/BlockOutline'
import {BrainAiThinkingOutline} from '@/design-system/icons/BrainAiThinkingOutline'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {BusinessShopStoreOutline} from '@/design-system/icons/BusinessShopStoreOutline'
import {CalendarTimeClockOutline} from '@/design-system/icons/CalendarTimeClockOutline'
import {ChartStatisticsFlipchartPresentationGraph2Outline} from '@/design-system/icons/ChartStatisticsFlipchartPresentationGraph2Outline'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {ConnectDevicesMacbookIphonePhoneOutline} from '@/design-system/icons/ConnectDevicesMacbookIphonePhoneOutline'
import {FistbumpBoomHandsFriendsOutline} from '@/design-system/icons/FistbumpBoomHandsFriendsOutline'
import {GarageOutline} from '@/design-system/icons/GarageOutline'
import {HandymanWrenchOutline} from '@/design-system/icons/HandymanWrenchOutline'
import {LawLegalTermsImprintBalanceOutline} from '@/design-system/icons/LawLegalTermsImprintBalanceOutline'
import {MegaphoneLoudSpeakPromoteOutline} from '@/design-system/icons/MegaphoneLoudSpeakPromoteOutline'
import {MoneyHandCoinsOutline} from '@/design-system/icons/MoneyHandCoinsOutline'
import {PeopleShadowUserAvatarGroupOutline} from '@/design-system/icons/PeopleShadowUserAvatarGroupOutline'
import {PercentSalesOutline} from '@/design-system/icons/PercentSalesOutline'
import {Server2StorageDataCoinsMoneyOutline} from '@/design-system/icons/Server2StorageDataCoinsMoneyOutline'
import {TruckDeliveryOutline} from '@/design-system/icons/TruckDeliveryOutline'

/**
 * Services and skills share this table, so a new code must not clash with one from the other
 * group. The lookup is exact, including case: 'LRENT' finds its icon, 'lrent' would get the check
 * mark. Some codes share an icon on purpose of the table's layout, such as PRENT and PSALE.
 * Partial makes a lookup possibly undefined for the type checker, which keeps the fallback below
 * meaningful.
 */
const icons: Partial<Record<string, SvgIcon>> = {
  // Services
  LRENT: GarageOutline,
  LSALE: GarageOutline,
  COMM: BusinessShopStoreOutline,
  REL: TruckDeliveryOutline,
  VAL: Server2StorageDataCoinsMoneyOutline,
  PRENT: BuildingOutline,
  PSALE: BuildingOutline,
  MORT: MoneyHandCoinsOutline,
  HRENT: BlockOutline,
  HSALE: BlockOutline,
  // Skills
  client_relations: FistbumpBoomHandsFriendsOutline,
  communication_skills: MegaphoneLoudSpeakPromoteOutline,
  crm_tech_tools: HandymanWrenchOutline,
  digital_marketing: ConnectDevicesMacbookIphonePhoneOutline,
  lead_qualification: PeopleShadowUserAvatarGroupOutline,
  legal_knowledge: LawLegalTermsImprintBalanceOutline,
  market_knowledge: BrainAiThinkingOutline,
  sales_negotiation: PercentSalesOutline,
  property_presentation: ChartStatisticsFlipchartPresentationGraph2Outline,
  time_management: CalendarTimeClockOutline,
}

/**
 * A missing code becomes an empty string, which has no entry, and so ends at the check mark too.
 */
export const getVandraIcon = (code = ''): SvgIcon => icons[code] ?? CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline
