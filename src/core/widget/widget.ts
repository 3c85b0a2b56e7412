import { widget } from '@/core/device/widget'

export const setLanguageCodeForWidget = (code: string) => widget.setLanguageCodeForWidget(code)
