/*
 * Calls start without awaiting it, then registers Root as root component.
 */
import { registerRootComponent } from 'expo';

import { Root, start } from './src/core/start';

void start();
registerRootComponent(Root);
