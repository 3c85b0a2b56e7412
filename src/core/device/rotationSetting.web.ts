/*
 * Reads and follows the setting through `standIn`, under the key `rotationSetting`.
 */
import type { rotationSetting as native } from './rotationSetting'
import { standIn } from './standIn'

export const rotationSetting: typeof native = {
  get: async () => standIn.get('rotationSetting'),
  listen: fn => standIn.listen('rotationSetting', fn),
}
