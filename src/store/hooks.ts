import { useDispatch as useAnyDispatch, useSelector as useAnySelector } from 'react-redux'
import type { Action, Dispatch } from 'redux'
import type { RootState } from '@/store/state'

export const useSelector = useAnySelector.withTypes<RootState>()
export const useDispatch = useAnyDispatch.withTypes<Dispatch<Action>>()
