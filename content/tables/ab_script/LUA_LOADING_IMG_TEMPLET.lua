m_LoadingImg = {
	{ m_imgID = 1, m_eImgType = "FULL", m_ImgAssetName = "LOADING_CITY" },
	{ m_imgID = 2, m_eImgType = "FULL", m_ImgAssetName = "LOADING_HARBOUR" },
}
