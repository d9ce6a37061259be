import {AirconOutline} from '@/design-system/icons/AirconOutline'
import {BadmintonOutline} from '@/design-system/icons/BadmintonOutline'
import {BasketballNbaOutline} from '@/design-system/icons/BasketballNbaOutline'
import {BasketballOutline} from '@/design-system/icons/BasketballOutline'
import {BathOutline} from '@/design-system/icons/BathOutline'
import {BbqBarbecuePitOutline} from '@/design-system/icons/BbqBarbecuePitOutline'
import {BellConciergeOutline} from '@/design-system/icons/BellConciergeOutline'
import {BikeBicycleOutline} from '@/design-system/icons/BikeBicycleOutline'
import {BooksLibraryOutline} from '@/design-system/icons/BooksLibraryOutline'
import {BowlingOutline} from '@/design-system/icons/BowlingOutline'
import {BuildingsOutline} from '@/design-system/icons/BuildingsOutline'
import {BurgerHamburgerSandwichOutline} from '@/design-system/icons/BurgerHamburgerSandwichOutline'
import {BusOutline} from '@/design-system/icons/BusOutline'
import {CctvOutline} from '@/design-system/icons/CctvOutline'
import {CelebratePartyConfettiOutline} from '@/design-system/icons/CelebratePartyConfettiOutline'
import {DropWaterPrecipitationLiquidOutline} from '@/design-system/icons/DropWaterPrecipitationLiquidOutline'
import {FenceOff} from '@/design-system/icons/FenceOff'
import {FunctionRoomOutline} from '@/design-system/icons/FunctionRoomOutline'
import {GarageOutline} from '@/design-system/icons/GarageOutline'
import {GolfBallOutline} from '@/design-system/icons/GolfBallOutline'
import {GolfOutline} from '@/design-system/icons/GolfOutline'
import {GymOutline} from '@/design-system/icons/GymOutline'
import {HandymanWrenchOutline} from '@/design-system/icons/HandymanWrenchOutline'
import {HomeRoofHouseOutline} from '@/design-system/icons/HomeRoofHouseOutline'
import {JacuzziBathingOutline} from '@/design-system/icons/JacuzziBathingOutline'
import {LiftOutline} from '@/design-system/icons/LiftOutline'
import {LoungeOutline} from '@/design-system/icons/LoungeOutline'
import {MeetingRoomOutline} from '@/design-system/icons/MeetingRoomOutline'
import {MicrophoneMicSoundOnPodcastOutline} from '@/design-system/icons/MicrophoneMicSoundOnPodcastOutline'
import {OutdoorGymOutline} from '@/design-system/icons/OutdoorGymOutline'
import {PantryOutline} from '@/design-system/icons/PantryOutline'
import {ParkingOutline} from '@/design-system/icons/ParkingOutline'
import {ParkOutline} from '@/design-system/icons/ParkOutline'
import {PicnicOutline} from '@/design-system/icons/PicnicOutline'
import {PlaygroundOutline} from '@/design-system/icons/PlaygroundOutline'
import {PrayOutline} from '@/design-system/icons/PrayOutline'
import {PrivateGardenOutline} from '@/design-system/icons/PrivateGardenOutline'
import {PrivatePoolOutline} from '@/design-system/icons/PrivatePoolOutline'
import {ReceptionServicesOutline} from '@/design-system/icons/ReceptionServicesOutline'
import {ReflexologyOutline} from '@/design-system/icons/ReflexologyOutline'
import {RestaurantOutline} from '@/design-system/icons/RestaurantOutline'
import {RestroomToiletOutline} from '@/design-system/icons/RestroomToiletOutline'
import {RoadOutline} from '@/design-system/icons/RoadOutline'
import {RoofTerraceOutline} from '@/design-system/icons/RoofTerraceOutline'
import {RunRunningOutline} from '@/design-system/icons/RunRunningOutline'
import {SalonBarberShopHaircutOutline} from '@/design-system/icons/SalonBarberShopHaircutOutline'
import {SaunaOutline} from '@/design-system/icons/SaunaOutline'
import {SeaViewOutline} from '@/design-system/icons/SeaViewOutline'
import {SecurityAccessControlOutline} from '@/design-system/icons/SecurityAccessControlOutline'
import {SharedSpaceSharedOutline} from '@/design-system/icons/SharedSpaceSharedOutline'
import {ShopGroceryOutline} from '@/design-system/icons/ShopGroceryOutline'
import {SunbedOutline} from '@/design-system/icons/SunbedOutline'
import {SwimSwimmingOutline} from '@/design-system/icons/SwimSwimmingOutline'
import {TaxiOutline} from '@/design-system/icons/TaxiOutline'
import {TennisBallOutline} from '@/design-system/icons/TennisBallOutline'
import {TrainMrtOutline} from '@/design-system/icons/TrainMrtOutline'
import {TreeOutline} from '@/design-system/icons/TreeOutline'
import {TwoDiceGameRandomOutline} from '@/design-system/icons/TwoDiceGameRandomOutline'
import {VideoGameGamingGameOutline} from '@/design-system/icons/VideoGameGamingGameOutline'
import {VolleyballCourtOutline} from '@/design-system/icons/VolleyballCourtOutline'
import {WalkInWardrobeWardrobeClosetOutline} from '@/design-system/icons/WalkInWardrobeWardrobeClosetOutline'
import {WasherOutline} from '@/design-system/icons/WasherOutline'
import {YogaOutline} from '@/design-system/icons/YogaOutline'
import {iconByCode} from './iconByCode'

/** What the people of a building share. */
export const facilitiesIconMapper = iconByCode([
  [AirconOutline, 'AIRFA'],
  [BadmintonOutline, 'BAD'],
  [BasketballNbaOutline, 'BAS'],
  [BasketballOutline, 'MULCO'],
  [BathOutline, 'STE'],
  [BbqBarbecuePitOutline, 'BBQ DINEP'],
  [BellConciergeOutline, 'BESCO'],
  [BikeBicycleOutline, 'BICP'],
  [BooksLibraryOutline, 'LIB REAA'],
  [BowlingOutline, 'BOWL'],
  [BuildingsOutline, 'BUSC'],
  [BurgerHamburgerSandwichOutline, 'CAFE EAT'],
  [BusOutline, 'EBS SHS'],
  [CctvOutline, 'CTV'],
  [CelebratePartyConfettiOutline, 'PARLA PLAD'],
  [DropWaterPrecipitationLiquidOutline, 'CASWF FOUNT'],
  [FenceOff, 'FENC PERF'],
  [FunctionRoomOutline, 'MEET'],
  [GarageOutline, 'CLWYS ME'],
  [GolfBallOutline, 'MGOL'],
  [GolfOutline, 'DRIV PUT'],
  [GymOutline, 'GYM'],
  [HandymanWrenchOutline, 'UTC'],
  [HomeRoofHouseOutline, 'PAVI'],
  [JacuzziBathingOutline, 'JAC SPA'],
  [LiftOutline, 'LLBY'],
  [LoungeOutline, 'FAML FUNC LOU RECOR'],
  [MeetingRoomOutline, 'AMP'],
  [MicrophoneMicSoundOnPodcastOutline, 'KAR'],
  [OutdoorGymOutline, 'AFS EWS FIT'],
  [PantryOutline, 'PNTRY'],
  [ParkOutline, 'COMMP'],
  [ParkingOutline, 'BCAR CARPK CCAR MSCP OCAR'],
  [PicnicOutline, 'PICA'],
  [PlaygroundOutline, 'ADV CHIPA PLAY'],
  [PrayOutline, 'MEDD SURAU'],
  [PrivateGardenOutline, 'COMMG FOCOT GREHO'],
  [PrivatePoolOutline, 'CAND PSL'],
  [ReceptionServicesOutline, 'ARRLC'],
  [ReflexologyOutline, 'REF'],
  [RestaurantOutline, 'ALFD RESTU'],
  [RestroomToiletOutline, 'ACCWS'],
  [RoadOutline, 'BICT'],
  [RoofTerraceOutline, 'GARTE RT'],
  [RunRunningOutline, 'JOG'],
  [SalonBarberShopHaircutOutline, 'SALON'],
  [SaunaOutline, 'SAUNA'],
  [SeaViewOutline, 'COACA'],
  [SecurityAccessControlOutline, 'SEC'],
  [SharedSpaceSharedOutline, 'CLUB COWRK MULTI'],
  [ShopGroceryOutline, 'MMAR'],
  [SunbedOutline, 'SKYL'],
  [SwimSwimmingOutline, 'AER AQUG CHIPO INFP SWI WAD'],
  [TaxiOutline, 'DOP'],
  [TennisBallOutline, 'TEN'],
  [TrainMrtOutline, 'ESS'],
  [TreeOutline, 'FORCO FORW'],
  [TwoDiceGameRandomOutline, 'BILL GAME SNRO'],
  [VideoGameGamingGameOutline, 'RECR RECRO'],
  [VolleyballCourtOutline, 'SQU TT'],
  [WalkInWardrobeWardrobeClosetOutline, 'CHAGR'],
  [WasherOutline, 'LAU'],
  [YogaOutline, 'AERYR DANS'],
])
