import type { Random } from './random.ts';

/** Written form, reading, and the reading in Latin letters for mail addresses. */
const surnames = `
佐藤 さとう sato|鈴木 すずき suzuki|高橋 たかはし takahashi|田中 たなか tanaka|伊藤 いとう ito
渡辺 わたなべ watanabe|山本 やまもと yamamoto|中村 なかむら nakamura|小林 こばやし kobayashi
加藤 かとう kato|吉田 よしだ yoshida|山田 やまだ yamada|佐々木 ささき sasaki|山口 やまぐち yamaguchi
松本 まつもと matsumoto|井上 いのうえ inoue|木村 きむら kimura|林 はやし hayashi|清水 しみず shimizu
山崎 やまざき yamazaki|森 もり mori|池田 いけだ ikeda|橋本 はしもと hashimoto|石川 いしかわ ishikawa
前田 まえだ maeda|藤田 ふじた fujita|小川 おがわ ogawa|岡田 おかだ okada|後藤 ごとう goto
長谷川 はせがわ hasegawa|村上 むらかみ murakami|近藤 こんどう kondo|石井 いしい ishii
坂本 さかもと sakamoto|遠藤 えんどう endo|青木 あおき aoki|藤井 ふじい fujii|西村 にしむら nishimura
福田 ふくだ fukuda|太田 おおた ota|三浦 みうら miura|岡本 おかもと okamoto|松田 まつだ matsuda
中島 なかじま nakajima|原田 はらだ harada|小野 おの ono|竹内 たけうち takeuchi|金子 かねこ kaneko
和田 わだ wada|中山 なかやま nakayama|石田 いしだ ishida|上田 うえだ ueda|森田 もりた morita
`;
const givenNames = {
  boys: `
蓮 れん|陽翔 はると|湊 みなと|蒼 あおい|樹 いつき|悠真 ゆうま|大翔 ひろと|朝陽 あさひ|律 りつ|颯太 そうた
陽向 ひなた|結翔 ゆいと|新 あらた|暖 だん|奏 かなで|海斗 かいと|健人 けんと|拓海 たくみ|旭 あさひ|伊織 いおり
壮真 そうま|瑛太 えいた|駿 しゅん|凪 なぎ|碧斗 あおと|航 わたる|理人 りひと|晴 はる`,
  girls: `
陽葵 ひまり|凛 りん|紬 つむぎ|芽依 めい|結菜 ゆいな|詩 うた|澪 みお|葵 あおい|杏 あん|莉子 りこ
さくら さくら|美月 みつき|心春 こはる|花 はな|咲良 さら|ひなた ひなた|結衣 ゆい|琴音 ことね|柚葉 ゆずは
楓 かえで|小春 こはる|彩葉 いろは|千紘 ちひろ|七海 ななみ|茉白 ましろ|すみれ すみれ|朱莉 あかり|和花 のどか`,
  men: `
健一 けんいち|大輔 だいすけ|翔太 しょうた|直樹 なおき|剛 つよし|和也 かずや|拓也 たくや|亮 りょう
達也 たつや|雄介 ゆうすけ|誠 まこと|智也 ともや`,
  women: `
美咲 みさき|愛 あい|由美子 ゆみこ|真由美 まゆみ|智子 ともこ|彩 あや|麻衣 まい|裕子 ゆうこ|千尋 ちひろ
恵 めぐみ|沙織 さおり|陽子 ようこ|奈々 なな|香織 かおり|理恵 りえ|久美子 くみこ|早紀 さき|明日香 あすか`,
};

function parse(names: string) {
  return names
    .trim()
    .split(/[|\n]/)
    .map((name) => {
      const [written = '', reading = '', latin = ''] = name.split(' ');
      return { written, reading, latin };
    });
}

export const families = parse(surnames);
export type Family = (typeof families)[number];

const given = {
  boys: parse(givenNames.boys),
  girls: parse(givenNames.girls),
  men: parse(givenNames.men),
  women: parse(givenNames.women),
};

export function createPerson(random: Random, family: Family, group: keyof typeof given) {
  const { written, reading } = random.pick(given[group]);
  return {
    name: `${family.written} ${written}`,
    furiGana: `${family.reading} ${reading}`,
    nickName: reading + (group === 'boys' ? 'くん' : 'ちゃん'),
  };
}
