import { chromium } from '@playwright/test'
import { findChromium } from './findChromium.cjs'

/** A browser that calls nobody, and draws the map also where there is no graphics card. */
export const openBrowser = () =>
  chromium.launch({
    executablePath: findChromium(),
    args: ['--use-angle=swiftshader', '--enable-unsafe-swiftshader', '--disable-background-networking'],
  })
