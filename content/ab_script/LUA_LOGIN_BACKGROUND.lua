LOGIN_BACKGROUND = {
	{ ID = 1, BundleName = "ab_login_screen", AssetName = "LOGIN_BACKGROUND", m_MusicName = "UI_LOGIN" },
}
