-- Stickers for chats and battles.
EMOTICON_MANAGER = {}

local function emoticon(id, name, type, grade, ground, sound)
    table.insert(EMOTICON_MANAGER, {
        m_EmoticonID = id,
        m_EmoticonStrID = "EMOTICON_" .. name,
        m_EmoticonType = type,
        m_EmoticonGrade = grade,
        m_EmoticonName = "SI_EMOTICON_" .. name .. "_NAME",
        m_EmoticonDesc = "SI_EMOTICON_" .. name .. "_DESC",
        m_EmoticonAssetName = type == "NET_ANI" and "EMOTICON_" .. name or nil,
        m_EmoticonaAnimationName = type == "NET_ANI" and "PLAY" or ground or "WHITE",
        m_EmoticonaIconName = "EMOTICON_ICON_" .. name,
        m_EmoticonSound = sound or "POP",
    })
end

emoticon(1, "HELLO", "NET_TEXT", "NEG_N")
emoticon(2, "WELL_PLAYED", "NET_TEXT", "NEG_N")
emoticon(3, "THANKS", "NET_TEXT", "NEG_N")
emoticon(4, "OOPS", "NET_TEXT", "NEG_N")
emoticon(5, "GOOD_LUCK", "NET_TEXT", "NEG_N")
emoticon(6, "ONE_MOMENT", "NET_TEXT", "NEG_N")
emoticon(7, "NICE_SHIP", "NET_TEXT", "NEG_R")
emoticon(8, "ONE_MORE", "NET_TEXT", "NEG_R")
emoticon(9, "TEA_TIME", "NET_TEXT", "NEG_SR", "GOLD")
emoticon(10, "MIND_THE_GAP", "NET_TEXT", "NEG_SR", "GOLD")
emoticon(101, "MAREN_NOD", "NET_ANI", "NEG_R", nil, "GLAD")
emoticon(102, "BRASS_FOUR_STEAM", "NET_ANI", "NEG_SR", nil, "STEAM")
emoticon(103, "WREN_HELLO", "NET_ANI", "NEG_N", nil, "GLAD")
emoticon(104, "GRETA_THANKS", "NET_ANI", "NEG_N", nil, "GLAD")
emoticon(105, "ODA_SORRY", "NET_ANI", "NEG_R", nil, "SAD")
emoticon(106, "DARIO_NO", "NET_ANI", "NEG_R", nil, "NO")
emoticon(107, "HOB_SINGS", "NET_ANI", "NEG_R", nil, "SONG")
emoticon(108, "ILSE_LOST", "NET_ANI", "NEG_R", nil, "SAD")
emoticon(109, "PIKE_WHAT", "NET_ANI", "NEG_SR", nil, "WHAT")
emoticon(110, "VESPER_WELL_PLAYED", "NET_ANI", "NEG_SR", nil, "GLAD")
emoticon(111, "SUNA_GOOD_NIGHT", "NET_ANI", "NEG_SR", nil, "GOOD_NIGHT")
emoticon(112, "LUCAN_BLUFFS", "NET_ANI", "NEG_SSR", nil, "WHAT")
