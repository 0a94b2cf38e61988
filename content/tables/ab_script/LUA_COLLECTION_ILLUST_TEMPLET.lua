-- The album: categories of groups of pictures. A group opens with a stage, or from the beginning; its first picture stands for it.
-- A picture is the name of a cutscene's still, or a whole layout that moves, with the still that it is shown by.
local RAIN = { "AB_UI_ZVM_UI_CUTSCEN_BG_RAIN", still = "NIGHT_STREET" }
local HARBOUR_LIGHT = { "AB_UI_ZVM_UI_CUTSCEN_ANI_HARBOUR", still = "HARBOUR" }

local ALBUM = {
    { "STREETS",
        { "NIGHT_SHIFT", { "NIGHT_STREET", RAIN } },
        { "MARKET", { "NIGHT_MARKET" }, stage = 11304 },
        { "TOLL", { "OLD_BRIDGE" }, stage = 11305 },
        { "MAYOR", { "TOWN_HALL", "MORNING" }, stage = 11310 },
    },
    { "WATER",
        { "HARBOUR_LIGHT", { HARBOUR_LIGHT, "HARBOUR" }, stage = 11401 },
        { "DRY_DOCK", { "DRY_DOCK" }, stage = 11406 },
        { "WRECKS", { "WRECK_SANDS", "DROWNED_LINE" }, stage = 11408 },
    },
    { "HOUSE",
        { "OFFICE", { "OFFICE" } },
        { "HOTEL", { "HOTEL", "WALTZ_HALL" }, stage = 11309 },
    },
}

COLLECTION_ILLUST_TEMPLET = {}

for category, groups in ipairs(ALBUM) do
    for index = 2, #groups do
        local group = groups[index]
        for _, picture in ipairs(group[2]) do
            table.insert(COLLECTION_ILLUST_TEMPLET, {
                m_CategoryID = category, m_CategoryTitle = "SI_ALBUM_" .. groups[1] .. "_TITLE", m_CategorySubtitle = "SI_ALBUM_" .. groups[1] .. "_NOTE",
                m_BGGroupID = index - 1, m_BGGroupTitle = "SI_PICTURE_" .. group[1] .. "_TITLE", m_BGGroupText = "SI_PICTURE_" .. group[1] .. "_TEXT",
                m_BGThumbnailFileName = picture.still or picture, m_BGFileName = picture[1] or picture, m_GameObjectBGAniName = "",
                m_UnlockReqType = group.stage and "SURT_CLEAR_STAGE" or "SURT_ALWAYS_UNLOCKED", m_UnlockReqValue = group.stage or 0,
            })
        end
    end
end
