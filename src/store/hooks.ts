/*
 * Binds react-redux's `useSelector` to `RootState`, so that selectors needn't name the state's
 * type.
 */
import { useSelector as useAnySelector } from 'react-redux'
import type { RootState } from '@/store/state'

export const useSelector = useAnySelector.withTypes<RootState>()
