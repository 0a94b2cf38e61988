-- Stickers for chats and battles.
EMOTICON_MANAGER = {}

local function emoticon(id, name, type, grade, sound)
    table.insert(EMOTICON_MANAGER, {
        m_EmoticonID = id,
        m_EmoticonStrID = "EMOTICON_" .. name,
        m_EmoticonType = type,
        m_EmoticonGrade = grade,
        m_EmoticonName = "SI_EMOTICON_" .. name .. "_NAME",
        m_EmoticonDesc = "SI_EMOTICON_" .. name .. "_DESC",
        m_EmoticonAssetName = type == "NET_ANI" and "EMOTICON_" .. name or nil,
        m_EmoticonaAnimationName = type == "NET_ANI" and "PLAY" or "WHITE",
        m_EmoticonaIconName = "EMOTICON_ICON_" .. name,
        m_EmoticonSound = sound,
    })
end

emoticon(1, "HELLO", "NET_TEXT", "NEG_N")
emoticon(2, "WELL_PLAYED", "NET_TEXT", "NEG_N")
emoticon(3, "THANKS", "NET_TEXT", "NEG_N")
emoticon(4, "OOPS", "NET_TEXT", "NEG_N")
emoticon(101, "MAREN_NOD", "NET_ANI", "NEG_R")
emoticon(102, "BRASS_FOUR_STEAM", "NET_ANI", "NEG_SR")
