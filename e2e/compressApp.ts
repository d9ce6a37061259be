import {compressBuild} from '@/sandbox/browser-build/browserBuild'

/** Once, before each worker's sandbox would. */
export default () => compressBuild('dist', '.cache/code')
