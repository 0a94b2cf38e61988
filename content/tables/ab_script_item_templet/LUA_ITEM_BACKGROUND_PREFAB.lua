-- Places that the player's characters can stand in, by the item that gives them. 9001 is everybody's.
ITEM_BACKGROUND_PREFAB = {
    { m_ItemMiscID = 9001, m_Background_Prefab = "AB_UI_BG_SPRITE_CITY_NIGHT", m_Background_Music = "UI_LOBBY", m_bBackground_CamMove = true },
}
