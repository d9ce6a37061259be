/*
 * Holds the Thai projects that are written out by hand, next to those that are generated. Each row
 * goes through one helper that turns a flat list of values into a Project, with the names, the
 * street and the developer in both languages. Whatever the helper has no parameter for is spread
 * over its result.
 */
import type {Project} from '../types.ts'

/**
 * The values go by position, and neighbours often have the same type: the compiler won't notice if
 * units and floors, sale and rent, or district and area change places. The tenure is F for every
 * row, so a leasehold would have to override it in the way isNew is added below.
 */
const homes = (
  en: string,
  th: string,
  group: string,
  type: string,
  district: string,
  area: string,
  streetEn: string,
  streetTh: string,
  postalCode: string,
  completed: number,
  units: number,
  floors: number,
  salePerArea: number,
  rentPerArea: number,
  developerEn: string,
  developerTh: string,
): Project => ({
  name: {en, th},
  group,
  type,
  district,
  area,
  street: {en: streetEn, th: streetTh},
  postalCode,
  completed,
  tenure: 'F',
  units,
  floors,
  salePerArea,
  rentPerArea,
  developer: {en: developerEn, th: developerTh},
})

/**
 * "as const" makes this a pair of fixed length. A plain array of strings could not be spread into
 * the last two parameters. The names are the same as in the generated projects' list of
 * developers, so keep both alike.
 */
const mali = ['Malirin Asset', 'มะลิริน แอสเสท'] as const
const thara = ['Thara Nakhon', 'ธารานคร'] as const
const phuphan = ['Phufa Estate', 'ภูฟ้า เอสเตท'] as const

/**
 * An area's code begins with that of its district: 103901 lies in 1039. Prices are for a square
 * metre and rents for a month of it, so 820 against 215000 makes 9840 a year, or 4.6 percent. Land
 * has 0 for the year and the floors. In rows with isNew, the year is when the project is expected
 * to be ready.
 */
export const projects: Project[] = [
  homes('Malirin Thonglor', 'มะลิริน ทองหล่อ', 'N', 'CONDO', '1039', '103901', 'Sukhumvit 55', 'สุขุมวิท 55', '10110', 2019, 310, 31, 215000, 820, ...mali),
  homes('Vela Asoke', 'เวลา อโศก', 'N', 'CONDO', '1039', '103904', 'Sukhumvit 21', 'สุขุมวิท 21', '10110', 2017, 480, 36, 195000, 790, ...thara),
  homes('The Lamoon Ekkamai', 'เดอะ ละมุน เอกมัย', 'N', 'CONDO', '1039', '103902', 'Sukhumvit 63', 'สุขุมวิท 63', '10110', 2014, 212, 8, 142000, 610, ...mali),
  homes('Fahsai Onnut', 'ฟ้าใส อ่อนนุช', 'N', 'CONDO', '1034', '103401', 'Sukhumvit 77', 'สุขุมวิท 77', '10250', 2020, 890, 29, 98000, 480, ...thara),
  homes('Sathorn Baitoei', 'สาทร ใบเตย', 'N', 'CONDO', '1028', '102802', 'Naradhiwas Rajanagarindra', 'นราธิวาสราชนครินทร์', '10120', 2018, 355, 38, 188000, 740, ...phuphan),
  homes('Ari Garden Place', 'อารีย์ การ์เด้น เพลส', 'N', 'CONDO', '1014', '101401', 'Phahon Yothin 7', 'พหลโยธิน 7', '10400', 2016, 178, 8, 152000, 650, ...mali),
  homes('Ratchada Sky Loft', 'รัชดา สกาย ลอฟท์', 'N', 'CONDO', '1017', '101702', 'Ratchadaphisek', 'รัชดาภิเษก', '10310', 2021, 760, 34, 118000, 560, ...thara),
  homes('Thara Charoen Nakhon', 'ธารา เจริญนคร', 'N', 'CONDO', '1018', '101801', 'Charoen Nakhon', 'เจริญนคร', '10600', 2022, 620, 42, 164000, 690, ...thara),
  homes('Lom Talay Jomtien', 'ลมทะเล จอมเทียน', 'N', 'CONDO', '2004', '200402', 'Jomtien Beach Road', 'เลียบหาดจอมเทียน', '20150', 2015, 540, 27, 74000, 390, ...phuphan),
  homes('Nimman Doi Suites', 'นิมมาน ดอย สวีท', 'N', 'CONDO', '5001', '500101', 'Nimmanhaemin', 'นิมมานเหมินท์', '50200', 2018, 164, 8, 86000, 430, ...phuphan),
  {...homes('Malirin Rama 9', 'มะลิริน พระราม 9', 'N', 'CONDO', '1017', '101701', 'Rama 9', 'พระราม 9', '10310', 2028, 930, 45, 149000, 620, ...mali), isNew: true},
  {...homes('Baan Phufa Rangsit', 'บ้านภูฟ้า รังสิต', 'T', 'TOWN', '1303', '130301', 'Rangsit-Nakhon Nayok', 'รังสิต-นครนายก', '12110', 2027, 280, 2, 26000, 95, ...phuphan), isNew: true},
  homes('Baan Suan Bang Na', 'บ้านสวน บางนา', 'B', 'BUNG', '1047', '104701', 'Bang Na-Trat', 'บางนา-ตราด', '10260', 2012, 140, 2, 62000, 210, ...phuphan),
  homes('Phatthanakan Villa', 'พัฒนาการ วิลล์', 'B', 'BUNG', '1034', '103402', 'Phatthanakan 32', 'พัฒนาการ 32', '10250', 2019, 86, 3, 92000, 300, ...mali),
  homes('Urban Row Lat Phrao', 'เออร์เบิน โรว์ ลาดพร้าว', 'T', 'TOWN', '1038', '103801', 'Lat Phrao 71', 'ลาดพร้าว 71', '10230', 2017, 64, 3, 48000, 190, ...thara),
  homes('Rawai Palm Villas', 'ราไวย์ ปาล์ม วิลล่า', 'V', 'VIL', '8301', '830102', 'Wiset', 'วิเศษ', '83130', 2016, 32, 2, 88000, 380, ...phuphan),
  homes('Chaeng Watthana Land', 'ที่ดินแจ้งวัฒนะ', 'L', 'LAND', '1206', '120601', 'Chaeng Watthana', 'แจ้งวัฒนะ', '11120', 0, 1, 0, 21000, 30, ...phuphan),
  homes('Silom Square Tower', 'สีลม สแควร์ ทาวเวอร์', 'C', 'OFF', '1004', '100401', 'Silom', 'สีลม', '10500', 2009, 120, 28, 128000, 750, ...thara),
  homes('Pinklao Shophouses', 'ตึกแถวปิ่นเกล้า', 'C', 'SHOP', '1020', '102001', 'Somdet Phra Pin Klao', 'สมเด็จพระปิ่นเกล้า', '10700', 1999, 24, 4, 56000, 220, ...mali),
]
