-- Expressions for the lobby; the animations are those of the units' illustrations. Loyalty in hundredths.
m_LobbyFaceTemplet = {
    { Key = 1, reqLoyalty = 0, AnimationName = "UNIT_IDLE", strFaceName = "SI_LOBBY_FACE_CALM" },
    { Key = 2, reqLoyalty = 0, AnimationName = "UNIT_LAUGH", strFaceName = "SI_LOBBY_FACE_SMILE" },
    { Key = 3, reqLoyalty = 3000, AnimationName = "UNIT_HATE", strFaceName = "SI_LOBBY_FACE_ANGRY" },
    { Key = 4, reqLoyalty = 6000, AnimationName = "UNIT_SURPRISE", strFaceName = "SI_LOBBY_FACE_SURPRISED" },
    { Key = 5, reqLoyalty = 10000, AnimationName = "UNIT_CONFUSION", strFaceName = "SI_LOBBY_FACE_SHY" },
}
