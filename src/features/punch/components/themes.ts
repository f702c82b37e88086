interface Theme {
  /** Fills the screen. */
  background: number;
  /** Stands on its lower edge. */
  ground: number;
}

/** The seasons, in the order in which they are switched. */
export const themes: readonly Theme[] = [
  {
    background: require('~assets/img/punch/zeve/ipad-vertical-bg.png'),
    ground: require('~assets/img/punch/zeve/ipad-cross.png'),
  },
  {
    background: require('~assets/img/punch/natsu/ipad-vertical-bg.png'),
    ground: require('~assets/img/punch/natsu/ipad-cross.png'),
  },
  {
    background: require('~assets/img/punch/aki/ipad-vertical-bg.png'),
    ground: require('~assets/img/punch/aki/ipad-cross.png'),
  },
  {
    background: require('~assets/img/punch/fuyu/ipad-vertical-bg.png'),
    ground: require('~assets/img/punch/fuyu/ipad-cross.png'),
  },
];
