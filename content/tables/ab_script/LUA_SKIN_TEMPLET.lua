-- Other looks of characters. Pictures and skeletons are named like those of the unit, with the skin's name behind.
local function skin(id, unitID, unit, name, grade, more)
    local full = unit .. "_" .. name
    local row = {
        m_SkinID = id,
        m_SkinEquipUnitID = unitID,
        m_SkinStrID = "SKIN_" .. full,
        m_Title = "SI_SKIN_" .. full .. "_NAME",
        m_SkinDesc = "SI_SKIN_" .. full .. "_DESC",
        m_SkinGrade = grade,
        m_bLimited = false,
        m_bEffect = false,
        m_SkinSkillCutIn = "CUTIN_EMPTY",
        m_SpriteBundleName = "AB_UNIT_" .. full,
        m_SpriteName = "AB_UNIT_" .. full,
        m_FaceCardName = "FACE_CARD_" .. full,
        m_SpineIllustName = "AB_UNIT_ILLUST_" .. full,
        m_SpineSDName = "AB_UNIT_SD_" .. full,
        m_InvenIconName = "INVEN_ICON_" .. full,
    }
    for key, value in pairs(more or {}) do row[key] = value end
    return row
end

SkinTemplet = {
    skin(100101, 1001, "MAREN", "RAINCOAT", "SG_NORMAL", { m_VoiceBundleName = "AB_UI_UNIT_VOICE_MAREN_RAINCOAT", m_CutscenePurchase = "CUTSCENE_RAINCOAT" }),
    skin(101301, 1013, "LUCAN", "WHITE_TIE", "SG_RARE", { m_bExclude = true, m_CutscenePurchase = "CUTSCENE_WHITE_TIE" }),
}
