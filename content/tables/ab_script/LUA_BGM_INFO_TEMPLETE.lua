-- Music that players can choose for their lobby. 9001 is everybody's.
BGM_INFO_TEMPLETE = {
    { IDX = 9001, BgmID = "NIGHT_SHIFT", BgmNameStringID = "SI_BGM_NIGHT_SHIFT", BgmAssetID = "UI_LOBBY", BgmVolume = 80, BgmCoverIMGID = "ab_ui_zvm_ui_cutscen_bg_night_street@AB_UI_ZVM_UI_CUTSCEN_BG_NIGHT_STREET" },
}
