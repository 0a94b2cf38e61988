-- One of these may come with an extraction whose units form a synergy. Ratios in hundredths of a percent.
ECTRACT_BONUS_TEMPLET = {
    { m_ExtractBonusItemID = 3, m_ExtractBonusItemCount = 20, m_Ratio = 6000 },
    { m_ExtractBonusItemID = 1018, m_ExtractBonusItemCount = 2, m_Ratio = 3000 },
    { m_ExtractBonusItemID = 1019, m_ExtractBonusItemCount = 1, m_Ratio = 900 },
    { m_ExtractBonusItemID = 101, m_ExtractBonusItemCount = 100, m_Ratio = 100 },
}
