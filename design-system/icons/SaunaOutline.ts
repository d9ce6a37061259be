// Written by scripts/icons.mjs from icons.json.
export {HeaterWaterHeaterOutline as SaunaOutline} from './HeaterWaterHeaterOutline'
