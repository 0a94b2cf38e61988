m_LoadingTemplet = {
	{ m_eContentType = "DEFAULT", m_ImgID = 1 },
	{ m_eContentType = "DEFAULT", m_ImgID = 2 },
	{ m_eContentType = "DEFAULT", m_ImgID = 5 },
	{ m_eContentType = "DUNGEON", m_ImgID = 1 },
	{ m_eContentType = "DUNGEON", m_ImgID = 2 },
	{ m_eContentType = "DUNGEON", m_ImgID = 3 },
	{ m_eContentType = "DUNGEON", m_ImgID = 4 },
	{ m_eContentType = "GAUNTLET", m_ImgID = 1, m_DescStrID = "SI_LOADING_TIP_PVP" },
	{ m_eContentType = "GAUNTLET", m_ImgID = 10, m_DescStrID = "SI_LOADING_TIP_PVP_SUPPLY" },
	{ m_eContentType = "GAUNTLET", m_ImgID = 10, m_DescStrID = "SI_LOADING_TIP_PVP_TIME" },
	{ m_eContentType = "GAUNTLET", m_ImgID = 2, m_DescStrID = "SI_LOADING_TIP_PVP_REPLAY" },
}
