export const formatBracketText = (text?: string | null) => (text ? `（${text}）` : '');
