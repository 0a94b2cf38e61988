-- The album: a row for each picture. The first row of a group says what opens it.
local function picture(group, place, dungeon)
    return { m_CategoryID = 1, m_CategoryTitle = "SI_EPISODE_CITY_TITLE", m_CategorySubtitle = "SI_EPISODE_CITY_NAME",
        m_BGGroupID = group, m_BGGroupTitle = "SI_ACT_CITY_" .. group .. "_NAME", m_BGGroupText = "SI_EPISODE_CITY_DESC",
        m_BGThumbnailFileName = place, m_BGFileName = place, m_GameObjectBGAniName = "", m_UnlockReqType = "SURT_CLEAR_DUNGEON", m_UnlockReqValue = dungeon }
end

COLLECTION_ILLUST_TEMPLET = { picture(1, "NIGHT_STREET", 1105), picture(1, "OLD_BRIDGE", 1105), picture(2, "HARBOUR", 1110) }
