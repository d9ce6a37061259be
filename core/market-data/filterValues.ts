import type {LocalName, Market} from './types'

/** What a listing can say of itself and a search can ask for, by code. */
export interface FilterValue {
  code: string
  name: LocalName
}

export const furnishing: FilterValue[] = [
  {code: 'UNFUR', name: {en: 'Unfurnished', th: 'ไม่มีเฟอร์นิเจอร์'}},
  {code: 'PART', name: {en: 'Partially Furnished', th: 'มีเฟอร์นิเจอร์บางส่วน'}},
  {code: 'FULL', name: {en: 'Fully Furnished', th: 'ตกแต่งครบ'}},
]

export const floorLevels: FilterValue[] = [
  {code: 'GND', name: {en: 'Ground', th: 'ชั้นล่าง'}},
  {code: 'LOW', name: {en: 'Low', th: 'ชั้นต่ำ'}},
  {code: 'MID', name: {en: 'Mid', th: 'ชั้นกลาง'}},
  {code: 'HIGH', name: {en: 'High', th: 'ชั้นสูง'}},
  {code: 'PENT', name: {en: 'Penthouse', th: 'เพนต์เฮาส์'}},
]

const commonTenure: FilterValue[] = [
  {code: 'F', name: {en: 'Freehold'}},
  {code: 'L99', name: {en: '99-year Leasehold'}},
  {code: 'L103', name: {en: '103-year Leasehold'}},
  {code: 'L999', name: {en: '999-year Leasehold'}},
  {code: 'NA', name: {en: 'Unknown Tenure'}},
]

export const tenure: Record<Market, FilterValue[]> = {
  sg: commonTenure,
  my: commonTenure,
  th: [
    {code: 'F', name: {en: 'Freehold', th: 'ขายขาด'}},
    {code: 'L', name: {en: 'Leasehold', th: 'เช่าระยะยาว'}},
    {code: 'L30', name: {en: '30-year Leasehold', th: 'เช่าซื้อระยะยาว 30 ปี'}},
    {code: 'L60', name: {en: '60-year Leasehold', th: 'เช่าซื้อระยะยาว 60 ปี'}},
    {code: 'L90', name: {en: '90-year Leasehold', th: 'เช่าซื้อระยะยาว 90 ปี'}},
    {code: 'L99', name: {en: '99-year Leasehold', th: 'เช่าซื้อระยะยาว 99 ปี'}},
    {code: 'NA', name: {en: 'Unknown Tenure', th: 'ไม่ทราบกรรมสิทธิ์'}},
  ],
}

/** A search for three years or more sends the codes "3YR" to "20YR". */
export const leaseTerms: FilterValue[] = [
  {code: '1YR', name: {en: '1 year', th: '1 ปี'}},
  {code: '2YR', name: {en: '2 years', th: '2 ปี'}},
  {code: '3MoreYR', name: {en: '3+ years', th: '3 ปีขึ้นไป'}},
]

export const unitFeatures: FilterValue[] = [
  {code: 'AIRC', name: {en: 'Air-conditioning', th: 'เครื่องปรับอากาศ'}},
  {code: 'BALC', name: {en: 'Balcony', th: 'ระเบียง'}},
  {code: 'BTHTB', name: {en: 'Bathtub', th: 'อ่างอาบน้ำ'}},
  {code: 'CITYV', name: {en: 'City View', th: 'วิวเมือง'}},
  {code: 'CORN', name: {en: 'Corner Unit', th: 'ห้องมุม'}},
  {code: 'GARD', name: {en: 'Private Garden', th: 'สวนส่วนตัว'}},
  {code: 'HFLO', name: {en: 'High Floor', th: 'ชั้นสูง'}},
  {code: 'MAID', name: {en: "Maid's Room", th: 'ห้องแม่บ้าน'}},
  {code: 'PPOOL', name: {en: 'Private Pool', th: 'สระว่ายน้ำส่วนตัว'}},
  {code: 'RENO', name: {en: 'Renovated', th: 'ปรับปรุงใหม่'}},
  {code: 'SEAV', name: {en: 'Sea View', th: 'วิวทะเล'}},
  {code: 'WICL', name: {en: 'Walk-in Wardrobe', th: 'ห้องแต่งตัว'}},
  {code: 'WAS', name: {en: 'Washer', th: 'เครื่องซักผ้า'}},
  {code: 'WHEAT', name: {en: 'Water Heater', th: 'เครื่องทำน้ำอุ่น'}},
]

export const facilities: FilterValue[] = [
  {code: 'BBQ', name: {en: 'Barbecue Area', th: 'พื้นที่บาร์บีคิว'}},
  {code: 'CARPK', name: {en: 'Car Park', th: 'ที่จอดรถ'}},
  {code: 'CLUB', name: {en: 'Clubhouse', th: 'คลับเฮาส์'}},
  {code: 'FUNC', name: {en: 'Function Room', th: 'ห้องจัดเลี้ยง'}},
  {code: 'GYM', name: {en: 'Gymnasium', th: 'ฟิตเนส'}},
  {code: 'JAC', name: {en: 'Jacuzzi', th: 'จากุซซี่'}},
  {code: 'JOG', name: {en: 'Jogging Track', th: 'ทางวิ่ง'}},
  {code: 'LAU', name: {en: 'Laundry', th: 'ห้องซักรีด'}},
  {code: 'MMAR', name: {en: 'Mini-Mart', th: 'ร้านสะดวกซื้อ'}},
  {code: 'PLAY', name: {en: 'Playground', th: 'สนามเด็กเล่น'}},
  {code: 'SAUNA', name: {en: 'Sauna', th: 'ซาวน่า'}},
  {code: 'SEC', name: {en: '24-hour Security', th: 'รปภ. 24 ชั่วโมง'}},
  {code: 'SWI', name: {en: 'Swimming Pool', th: 'สระว่ายน้ำ'}},
  {code: 'TEN', name: {en: 'Tennis Court', th: 'สนามเทนนิส'}},
]

export const roomTypes: FilterValue[] = [
  {code: 'MAS', name: {en: 'Master Room', th: 'ห้องนอนใหญ่'}},
  {code: 'COM', name: {en: 'Common Room', th: 'ห้องนอนทั่วไป'}},
  {code: 'SHARE', name: {en: 'Shared Room', th: 'ห้องแชร์'}},
]

export const tenantGenders: FilterValue[] = [
  {code: 'ANY', name: {en: 'Any', th: 'ไม่จำกัด'}},
  {code: 'FEMA', name: {en: 'Female', th: 'หญิง'}},
  {code: 'MALE', name: {en: 'Male', th: 'ชาย'}},
]

export const cookingRules: FilterValue[] = [
  {code: 'ANY', name: {en: 'Cooking Allowed', th: 'ทำอาหารได้'}},
  {code: 'LIGHT', name: {en: 'Light Cooking Only', th: 'ทำอาหารเบา ๆ ได้'}},
  {code: 'NOT', name: {en: 'No Cooking', th: 'ห้ามทำอาหาร'}},
]

/** Search keys of their own. "ownerStays" asks for homes where the owner does not stay. */
export const tenancyConditions: FilterValue[] = [
  {code: 'hasAircon', name: {en: 'Air-conditioning', th: 'มีเครื่องปรับอากาศ'}},
  {code: 'ownerStays', name: {en: 'No Owner Staying', th: 'ไม่มีเจ้าของอยู่ด้วย'}},
  {code: 'allowPets', name: {en: 'Pets Allowed', th: 'เลี้ยงสัตว์ได้'}},
  {code: 'hasUtilities', name: {en: 'Utilities Included', th: 'รวมค่าน้ำค่าไฟ'}},
  {code: 'hasWifi', name: {en: 'Wi-Fi Included', th: 'มีไวไฟ'}},
  {code: 'allowVisitors', name: {en: 'Visitors Allowed', th: 'ให้เพื่อนมาเยี่ยมได้'}},
]

/** Posted within so many days. */
export const listedWithinDays: FilterValue[] = [
  {code: '1', name: {en: 'Today', th: 'วันนี้'}},
  {code: '3', name: {en: 'Last 3 days', th: '3 วันที่ผ่านมา'}},
  {code: '7', name: {en: 'Last 7 days', th: '7 วันที่ผ่านมา'}},
  {code: '14', name: {en: 'Last 14 days', th: '14 วันที่ผ่านมา'}},
  {code: '30', name: {en: 'Last 30 days', th: '30 วันที่ผ่านมา'}},
]

/** Where the unit stands in its row. */
export const propertyUnitTypes: FilterValue[] = [
  {code: 'CORNER', name: {en: 'Corner Lot', th: 'แปลงมุม'}},
  {code: 'END', name: {en: 'End Lot', th: 'แปลงริม'}},
  {code: 'INTER', name: {en: 'Intermediate Lot', th: 'แปลงกลาง'}},
]
