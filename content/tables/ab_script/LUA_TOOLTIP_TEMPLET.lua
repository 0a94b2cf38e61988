m_TooltipTemplet = {
	{ m_StrTooltipDesc = "SI_LOADING_TIP_SKILL" },
	{ m_StrTooltipDesc = "SI_LOADING_TIP_COST" },
	{ m_StrTooltipDesc = "SI_LOADING_TIP_ROLE" },
	{ m_StrTooltipDesc = "SI_LOADING_TIP_SHIP" },
	{ m_StrTooltipDesc = "SI_LOADING_TIP_EQUIP" },
	{ m_StrTooltipDesc = "SI_LOADING_TIP_HOLD" },
	{ m_StrTooltipDesc = "SI_LOADING_TIP_MAIL" },
	{ m_StrTooltipDesc = "SI_LOADING_TIP_AIR" },
}
