import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native-unistyles'
import { t } from '@/i18n/i18n'
import { Page } from '@/ui/frames/Page'
import { Loader } from '@/ui/images/Loader'
import { Flex } from '@/ui/layout/Flex'
import { B1 } from '@/ui/text/Type'
import type { LoginDetails } from './useAuth'

interface AuthPageProps {
  title: string
  /** While an account of another company signs in, the page says so and takes no presses. */
  loginDetails?: LoginDetails
  children: ReactNode
}

/** The frame of the pages that lead to an account. */
export function AuthPage({ title, loginDetails, children }: AuthPageProps) {
  return (
    <Page title={title}>
      <Page.ScrollView>
        <Flex gap="$6" grow={1} pb="$4" style={styles.column}>
          {children}
        </Flex>
      </Page.ScrollView>
      {loginDetails && (
        <Flex absoluteFill center gap="$4" p="$8" style={styles.cover} role="status">
          <Loader size="large" />
          <B1 align="center">
            {t('loginWithSSO', { platform: loginDetails.platform, account: loginDetails.email ?? '...' })}
          </B1>
        </Flex>
      )}
    </Page>
  )
}

const styles = StyleSheet.create(theme => ({
  column: { alignSelf: 'center', width: '100%', maxWidth: 480 },
  cover: { backgroundColor: theme.colors.background },
}))
