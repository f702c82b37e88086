import { CurrentConfig } from '@/core/config';

export const helpCentreHome = `${CurrentConfig.HELP_SITE}/hc/ja`;

export const getHelpArticle = (id: number) => `${helpCentreHome}/articles/${id}`;
