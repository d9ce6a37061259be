import {AirconOutline} from '@/design-system/icons/AirconOutline'
import {AudioMusicPlaylistMusicalNoteOutline} from '@/design-system/icons/AudioMusicPlaylistMusicalNoteOutline'
import {BalconyOutline} from '@/design-system/icons/BalconyOutline'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BatteryLoadingPowerOutline} from '@/design-system/icons/BatteryLoadingPowerOutline'
import {BbqBarbecuePitOutline} from '@/design-system/icons/BbqBarbecuePitOutline'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {BikeBicycleOutline} from '@/design-system/icons/BikeBicycleOutline'
import {BombBoomOutline} from '@/design-system/icons/BombBoomOutline'
import {BuildingsOutline} from '@/design-system/icons/BuildingsOutline'
import {CctvOutline} from '@/design-system/icons/CctvOutline'
import {ColonialHouseOutline} from '@/design-system/icons/ColonialHouseOutline'
import {CornerUnitOutline} from '@/design-system/icons/CornerUnitOutline'
import {FunctionRoomOutline} from '@/design-system/icons/FunctionRoomOutline'
import {FurnishedOutline} from '@/design-system/icons/FurnishedOutline'
import {Garage2Outline} from '@/design-system/icons/Garage2Outline'
import {HairDryerOutline} from '@/design-system/icons/HairDryerOutline'
import {HeaterWaterHeaterOutline} from '@/design-system/icons/HeaterWaterHeaterOutline'
import {IntercomOutline} from '@/design-system/icons/IntercomOutline'
import {JacuzziBathingOutline} from '@/design-system/icons/JacuzziBathingOutline'
import {KitchenOutline} from '@/design-system/icons/KitchenOutline'
import {LargeFloorPlatesOutline} from '@/design-system/icons/LargeFloorPlatesOutline'
import {Layers2StackOutline} from '@/design-system/icons/Layers2StackOutline'
import {LibraryOutline} from '@/design-system/icons/LibraryOutline'
import {LightBulbSimpleIdeaOutline} from '@/design-system/icons/LightBulbSimpleIdeaOutline'
import {LoungeOutline} from '@/design-system/icons/LoungeOutline'
import {MaidRoomOutline} from '@/design-system/icons/MaidRoomOutline'
import {OriginalConditionOutline} from '@/design-system/icons/OriginalConditionOutline'
import {PantryOutline} from '@/design-system/icons/PantryOutline'
import {ParkingOutline} from '@/design-system/icons/ParkingOutline'
import {ParkOutline} from '@/design-system/icons/ParkOutline'
import {PasswordLockProtectionOutline} from '@/design-system/icons/PasswordLockProtectionOutline'
import {PenthouseOutline} from '@/design-system/icons/PenthouseOutline'
import {PlaygroundOutline} from '@/design-system/icons/PlaygroundOutline'
import {PoolOutline} from '@/design-system/icons/PoolOutline'
import {PoolViewOutline} from '@/design-system/icons/PoolViewOutline'
import {PrivateGardenOutline} from '@/design-system/icons/PrivateGardenOutline'
import {RenovatedOutline} from '@/design-system/icons/RenovatedOutline'
import {RoofTerraceOutline} from '@/design-system/icons/RoofTerraceOutline'
import {SaunaOutline} from '@/design-system/icons/SaunaOutline'
import {SeaViewOutline} from '@/design-system/icons/SeaViewOutline'
import {SecurityAccessControlOutline} from '@/design-system/icons/SecurityAccessControlOutline'
import {SpeakerMusicSoundOutline} from '@/design-system/icons/SpeakerMusicSoundOutline'
import {StoveOutline} from '@/design-system/icons/StoveOutline'
import {SwimSwimmingOutline} from '@/design-system/icons/SwimSwimmingOutline'
import {Television2TvMonitorVideoScreenDisplayOutline} from '@/design-system/icons/Television2TvMonitorVideoScreenDisplayOutline'
import {TwoDiceGameRandomOutline} from '@/design-system/icons/TwoDiceGameRandomOutline'
import {WalkInWardrobeWardrobeClosetOutline} from '@/design-system/icons/WalkInWardrobeWardrobeClosetOutline'
import {WasherOutline} from '@/design-system/icons/WasherOutline'
import {iconByCode} from './iconByCode'

/** What a home of its own has. */
export const amenitiesIconMapper = iconByCode([
  [AirconOutline, 'AIRC AIRCO ARCON'],
  [AudioMusicPlaylistMusicalNoteOutline, 'AUD AUSYS'],
  [BalconyOutline, 'BAL BALC'],
  [BathOutline, 'BATH BTHTB'],
  [BatteryLoadingPowerOutline, 'CHPK'],
  [BbqBarbecuePitOutline, 'BBQP BQPV'],
  [BedOutline, 'BED MATTR'],
  [BikeBicycleOutline, 'BIPK TWPK'],
  [BombBoomOutline, 'BOMB'],
  [BuildingsOutline, 'CITV CITYV'],
  [CctvOutline, 'CCTV'],
  [ColonialHouseOutline, 'COLO'],
  [CornerUnitOutline, 'CORN'],
  [FunctionRoomOutline, 'MEET MTRM'],
  [FurnishedOutline, 'CHDLR MKFUR'],
  [Garage2Outline, 'GARG'],
  [HairDryerOutline, 'DRYER HAIR'],
  [HeaterWaterHeaterOutline, 'HEATE WHEAT WTHTR'],
  [IntercomOutline, 'INT'],
  [JacuzziBathingOutline, 'JACZ JCUZ'],
  [KitchenOutline, 'CKHOD COOK MDKIT'],
  [LargeFloorPlatesOutline, 'LFLR'],
  [Layers2StackOutline, 'HFLO LFLO'],
  [LibraryOutline, 'HMLIB'],
  [LightBulbSimpleIdeaOutline, 'BLIGH BSLT'],
  [LoungeOutline, 'SOFA'],
  [MaidRoomOutline, 'HLRM MAID'],
  [OriginalConditionOutline, 'ORIG'],
  [PantryOutline, 'PNTRY'],
  [ParkOutline, 'GREEN GRNV'],
  [ParkingOutline, 'COPK CRPK EVPK'],
  [PasswordLockProtectionOutline, 'ALRM'],
  [PenthouseOutline, 'PENT'],
  [PlaygroundOutline, 'INPLA'],
  [PoolOutline, 'PPOOL'],
  [PoolViewOutline, 'POOLV PRPL'],
  [PrivateGardenOutline, 'GARD TRGN'],
  [RenovatedOutline, 'RENO'],
  [RoofTerraceOutline, 'ROOF'],
  [SaunaOutline, 'SAUNA'],
  [SeaViewOutline, 'LAKEV SEAV'],
  [SecurityAccessControlOutline, 'SECG'],
  [SpeakerMusicSoundOutline, 'HMSYS'],
  [StoveOutline, 'STOVE'],
  [SwimSwimmingOutline, 'IDPL IFPL'],
  [Television2TvMonitorVideoScreenDisplayOutline, 'TV'],
  [TwoDiceGameRandomOutline, 'BOAL'],
  [WalkInWardrobeWardrobeClosetOutline, 'CABN CBNT WAR WICL WRDRB'],
  [WasherOutline, 'UTLY WAS'],
])
