-- The loading screen shows the places as the story does.
m_LoadingImg = {}
for id, place in ipairs({ "NIGHT_STREET", "HARBOUR", "OLD_BRIDGE", "NIGHT_MARKET", "OFFICE", "DRY_DOCK", "DROWNED_LINE", "WALTZ_HALL", "WRECK_SANDS" }) do
    local picture = "AB_UI_ZVM_UI_CUTSCEN_BG_" .. place
    m_LoadingImg[id] = { m_imgID = id, m_eImgType = "FULL", m_ImgAssetName = picture .. "@" .. picture }
end
table.insert(m_LoadingImg, { m_imgID = 10, m_eImgType = "FULL", m_ImgAssetName = "AB_UI_BACKDROP@ARENA" })
