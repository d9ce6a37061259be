import type {PropertyTypeGroup} from '../types'

export const propertyTypes: PropertyTypeGroup[] = [
  {code: 'N', name: {en: 'Condo', th: 'คอนโด'}, commercial: false, types: [{code: 'CONDO', name: {en: 'Condo', th: 'คอนโด'}}]},
  {
    code: 'B',
    name: {en: 'Single Detached House', th: 'บ้านเดี่ยว'},
    commercial: false,
    types: [{code: 'BUNG', name: {en: 'Single Detached House', th: 'บ้านเดี่ยว'}}],
  },
  {
    code: 'S',
    name: {en: 'Semi-Detached House', th: 'บ้านแฝด'},
    commercial: false,
    types: [{code: 'SEMI', name: {en: 'Semi-Detached House', th: 'บ้านแฝด'}}],
  },
  {code: 'V', name: {en: 'Villa', th: 'วิลล่า'}, commercial: false, types: [{code: 'VIL', name: {en: 'Villa', th: 'วิลล่า'}}]},
  {code: 'T', name: {en: 'Townhouse', th: 'ทาวน์เฮ้าส์'}, commercial: false, types: [{code: 'TOWN', name: {en: 'Townhouse', th: 'ทาวน์เฮ้าส์'}}]},
  {code: 'L', name: {en: 'Land', th: 'ที่ดิน'}, commercial: false, types: [{code: 'LAND', name: {en: 'Land', th: 'ที่ดิน'}}]},
  {
    code: 'A',
    name: {en: 'Apartment', th: 'อพาร์ทเมนท์'},
    commercial: false,
    types: [{code: 'APT', name: {en: 'Apartment', th: 'อพาร์ทเมนท์'}}],
  },
  {
    code: 'C',
    name: {en: 'Commercial Property', th: 'อสังหาริมทรัพย์เชิงพาณิชย์'},
    commercial: true,
    types: [
      {code: 'RET', name: {en: 'Retail Space', th: 'พื้นที่ขายของ'}},
      {code: 'OFF', name: {en: 'Office Space', th: 'สำนักงาน'}},
      {code: 'WAR', name: {en: 'Warehouse/Factory', th: 'โกดัง-โรงงาน'}},
      {code: 'BIZ', name: {en: 'Business', th: 'กิจการ'}},
      {code: 'SHOP', name: {en: 'Shophouse', th: 'ตึกแถว-อาคารพาณิชย์'}},
    ],
  },
]
