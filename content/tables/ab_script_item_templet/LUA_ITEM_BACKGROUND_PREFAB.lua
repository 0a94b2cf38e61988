-- Places that the player's characters can stand in, by the item that gives them. 9001 is everybody's.
ITEM_BACKGROUND_PREFAB = {
    { m_ItemMiscID = 9001, m_Background_Prefab = "AB_UI_BG_SPRITE_CITY_NIGHT", m_Background_Music = "UI_LOBBY", m_bBackground_CamMove = true },
    { m_ItemMiscID = 9002, m_Background_Prefab = "AB_UI_BG_SPRITE_HARBOUR", m_Background_Music = "HARBOUR_LIGHTS", m_bBackground_CamMove = true },
    { m_ItemMiscID = 9003, m_Background_Prefab = "AB_UI_BG_SPRITE_NIGHT_MARKET", m_Background_Music = "PAPER_LANTERNS", m_bBackground_CamMove = true },
    { m_ItemMiscID = 9004, m_Background_Prefab = "AB_UI_BG_SPRITE_HOTEL", m_Background_Music = "ROOM_404", m_bBackground_CamMove = true },
    { m_ItemMiscID = 9005, m_Background_Prefab = "AB_UI_BG_SPRITE_MORNING", m_Background_Music = "FIRST_TRAM", m_bBackground_CamMove = true },
}
