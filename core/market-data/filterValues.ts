import type {LocalName, Market} from './types'

/** What a listing can say of itself and a search can ask for, by code. */
export interface FilterValue {
  code: string
  name: LocalName
}

export const furnishing: FilterValue[] = [
  {code: 'UNFUR', name: {en: 'Unfurnished', th: 'ไม่มีเฟอร์นิเจอร์'}},
  {code: 'PART', name: {en: 'Partially furnished', th: 'มีเฟอร์นิเจอร์บางส่วน'}},
  {code: 'FULL', name: {en: 'Fully furnished', th: 'เฟอร์นิเจอร์ครบ'}},
]

export const floorLevels: FilterValue[] = [
  {code: 'GND', name: {en: 'Ground', th: 'ชั้น 1'}},
  {code: 'LOW', name: {en: 'Low', th: 'ชั้นล่าง'}},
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
    {code: 'L30', name: {en: '30-year Leasehold', th: 'เช่าระยะยาว 30 ปี'}},
    {code: 'L60', name: {en: '60-year Leasehold', th: 'เช่าระยะยาว 60 ปี'}},
    {code: 'L90', name: {en: '90-year Leasehold', th: 'เช่าระยะยาว 90 ปี'}},
    {code: 'L99', name: {en: '99-year Leasehold', th: 'เช่าระยะยาว 99 ปี'}},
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
  {code: 'AIRC', name: {en: 'Air-conditioning', th: 'แอร์'}},
  {code: 'BALC', name: {en: 'Balcony', th: 'ระเบียง'}},
  {code: 'BTHTB', name: {en: 'Bathtub', th: 'อ่างอาบน้ำ'}},
  {code: 'CITYV', name: {en: 'City view', th: 'วิวเมือง'}},
  {code: 'CORN', name: {en: 'Corner unit', th: 'ห้องมุม'}},
  {code: 'GARD', name: {en: 'Private garden', th: 'สวนส่วนตัว'}},
  {code: 'HFLO', name: {en: 'High floor', th: 'ชั้นสูง'}},
  {code: 'MAID', name: {en: 'Maid’s room', th: 'ห้องแม่บ้าน'}},
  {code: 'PPOOL', name: {en: 'Private pool', th: 'สระว่ายน้ำส่วนตัว'}},
  {code: 'RENO', name: {en: 'Renovated', th: 'ปรับปรุงใหม่'}},
  {code: 'SEAV', name: {en: 'Sea view', th: 'วิวทะเล'}},
  {code: 'WICL', name: {en: 'Walk-in wardrobe', th: 'ห้องแต่งตัว'}},
  {code: 'WAS', name: {en: 'Washing machine', th: 'เครื่องซักผ้า'}},
  {code: 'WHEAT', name: {en: 'Water heater', th: 'เครื่องทำน้ำอุ่น'}},
]

export const facilities: FilterValue[] = [
  {code: 'BBQ', name: {en: 'Barbecue area', th: 'พื้นที่บาร์บีคิว'}},
  {code: 'CARPK', name: {en: 'Car park', th: 'ที่จอดรถ'}},
  {code: 'CLUB', name: {en: 'Clubhouse', th: 'คลับเฮาส์'}},
  {code: 'FUNC', name: {en: 'Function room', th: 'ห้องจัดเลี้ยง'}},
  {code: 'GYM', name: {en: 'Gym', th: 'ฟิตเนส'}},
  {code: 'JAC', name: {en: 'Jacuzzi', th: 'จากุซซี่'}},
  {code: 'JOG', name: {en: 'Jogging track', th: 'ทางวิ่ง'}},
  {code: 'LAU', name: {en: 'Laundry', th: 'ห้องซักรีด'}},
  {code: 'MMAR', name: {en: 'Mini-mart', th: 'ร้านสะดวกซื้อ'}},
  {code: 'PLAY', name: {en: 'Playground', th: 'สนามเด็กเล่น'}},
  {code: 'SAUNA', name: {en: 'Sauna', th: 'ซาวน่า'}},
  {code: 'SEC', name: {en: '24-hour security', th: 'รปภ. 24 ชั่วโมง'}},
  {code: 'SWI', name: {en: 'Swimming pool', th: 'สระว่ายน้ำ'}},
  {code: 'TEN', name: {en: 'Tennis court', th: 'สนามเทนนิส'}},
]

export const roomTypes: FilterValue[] = [
  {code: 'MAS', name: {en: 'Master room', th: 'ห้องนอนใหญ่'}},
  {code: 'COM', name: {en: 'Common room', th: 'ห้องนอนเล็ก'}},
  {code: 'SHARE', name: {en: 'Shared room', th: 'ห้องแชร์'}},
]

export const tenantGenders: FilterValue[] = [
  {code: 'ANY', name: {en: 'Any', th: 'ไม่จำกัด'}},
  {code: 'FEMA', name: {en: 'Female', th: 'หญิง'}},
  {code: 'MALE', name: {en: 'Male', th: 'ชาย'}},
]

export const cookingRules: FilterValue[] = [
  {code: 'ANY', name: {en: 'Cooking allowed', th: 'ทำอาหารได้'}},
  {code: 'LIGHT', name: {en: 'Light cooking only', th: 'ทำอาหารเบาๆ ได้'}},
  {code: 'NOT', name: {en: 'No cooking', th: 'ห้ามทำอาหาร'}},
]

/** Search keys of their own. "ownerStays" asks for homes where the owner does not stay. */
export const tenancyConditions: FilterValue[] = [
  {code: 'hasAircon', name: {en: 'Air-conditioning', th: 'มีแอร์'}},
  {code: 'ownerStays', name: {en: 'No owner staying', th: 'ไม่มีเจ้าของอยู่ด้วย'}},
  {code: 'allowPets', name: {en: 'Pets allowed', th: 'เลี้ยงสัตว์ได้'}},
  {code: 'hasUtilities', name: {en: 'Utilities included', th: 'รวมค่าน้ำค่าไฟ'}},
  {code: 'hasWifi', name: {en: 'Wi-Fi included', th: 'มี Wi-Fi'}},
  {code: 'allowVisitors', name: {en: 'Visitors allowed', th: 'พาแขกมาที่ห้องได้'}},
]

/** Posted within so many days. */
export const listedWithinDays: FilterValue[] = [
  {code: '1', name: {en: 'Today', th: 'วันนี้'}},
  {code: '3', name: {en: 'Last 3 days', th: 'ภายใน 3 วัน'}},
  {code: '7', name: {en: 'Last 7 days', th: 'ภายใน 7 วัน'}},
  {code: '14', name: {en: 'Last 14 days', th: 'ภายใน 14 วัน'}},
  {code: '30', name: {en: 'Last 30 days', th: 'ภายใน 30 วัน'}},
]

/** Where the unit stands in its row. */
export const propertyUnitTypes: FilterValue[] = [
  {code: 'CORNER', name: {en: 'Corner Lot', th: 'แปลงมุม'}},
  {code: 'END', name: {en: 'End Lot', th: 'แปลงริม'}},
  {code: 'INTER', name: {en: 'Intermediate Lot', th: 'แปลงกลาง'}},
]
