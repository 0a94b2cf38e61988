-- Effects that every battle needs many of, and how many are made while it loads. Bundle and asset have the same name.
m_dicEffectTemplet = {
  { "AB_FX_HIT_SIMPLE", 12 },
}
