/*
 * Shows the site's blog as a section page, with its links answered by answerBlogLink.
 */
import { url } from '@/api/http/url'
import { t } from '@/i18n/i18n'
import { SitePage } from './SitePage'
import { answerBlogLink } from './webLinks'

export const Blog = () => <SitePage title={t('tovrenBlog')} start={url.blog} answerLink={answerBlogLink} />
