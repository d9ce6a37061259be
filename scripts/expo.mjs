import {fileURLToPath} from 'node:url'

export const root = fileURLToPath(new URL('..', import.meta.url))

// Node keeps what it has compiled for the many processes that start alike.
process.env.NODE_COMPILE_CACHE ??= `${root}.cache/node`

const {CI: _unwatched, ...outside} = process.env

/** The bundler asks no server for anything, and watches files on every machine. */
export const expoEnvironment = {...outside, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_UNSTABLE_HEADLESS: '1', BROWSER: 'none'}

export const expoCli = 'node_modules/expo/bin/cli'
