-- Effects that every battle needs many of, and how many are made while it loads. Bundle and asset have the same name.
m_dicEffectTemplet = {
    { "AB_FX_HIT_SIMPLE", 12 },
  { "AB_FX_HIT_B_BLUE_SMALL", 6 },
  { "AB_FX_HIT_BLUNT", 4 },
  { "AB_FX_HIT_CLAW", 4 },
  { "AB_FX_BUFF_IN_HEAL", 4 },
    { "AB_FX_DAMAGE_TEXT", 20 },
    { "AB_FX_BUFF_TEXT", 10 },
    { "AB_FX_BUFF_IN_HEAL", 6 },
    { "AB_FX_CMN_RECALL", 2 },
}
