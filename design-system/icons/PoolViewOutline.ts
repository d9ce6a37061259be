// Written by scripts/icons.mjs from icons.json.
export {PoolOutline as PoolViewOutline} from './PoolOutline'
