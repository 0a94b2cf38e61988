-- Expressions for the lobby; the animations are those of the units' illustrations. Loyalty in hundredths.
m_LobbyFaceTemplet = {
    { Key = 1, reqLoyalty = 0, AnimationName = "FACE_CALM", strFaceName = "SI_LOBBY_FACE_CALM" },
    { Key = 2, reqLoyalty = 0, AnimationName = "FACE_SMILE", strFaceName = "SI_LOBBY_FACE_SMILE" },
    { Key = 3, reqLoyalty = 3000, AnimationName = "FACE_ANGRY", strFaceName = "SI_LOBBY_FACE_ANGRY" },
    { Key = 4, reqLoyalty = 6000, AnimationName = "FACE_SURPRISED", strFaceName = "SI_LOBBY_FACE_SURPRISED" },
    { Key = 5, reqLoyalty = 10000, AnimationName = "FACE_SHY", strFaceName = "SI_LOBBY_FACE_SHY" },
}
