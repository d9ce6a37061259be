import {parseArgs} from 'node:util'
import {serve} from '@hono/node-server'
import {createSandbox} from './server.ts'

const {values} = parseArgs({
  options: {port: {type: 'string', default: '8090'}, dist: {type: 'string'}, memory: {type: 'boolean'}, homes: {type: 'string'}},
})

const app = await createSandbox({dist: values.dist, inMemory: values.memory, homes: values.homes ? Number(values.homes) : undefined})
serve({fetch: app.fetch, port: Number(values.port)}, ({port}) => console.log(`Sandbox: http://localhost:${port}`))
