// Written by scripts/icons.mjs from icons.json.
export {PoolOutline as PrivatePoolOutline} from './PoolOutline'
