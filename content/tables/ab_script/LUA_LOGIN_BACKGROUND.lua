-- What the title screen shows and plays. The first row whose time it is counts.
LOGIN_BACKGROUND = {
    {
        ID = 1,
        BundleName = "AB_LOGIN_SCREEN_ZVM_LS_202001_OPEN",
        AssetName = "AB_LOGIN_SCREEN_ZVM_LS_202001_OPEN",
        m_MusicName = "UI_LOBBY",
    },
}
