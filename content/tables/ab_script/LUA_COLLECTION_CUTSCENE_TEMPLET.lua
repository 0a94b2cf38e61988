-- Stages whose cutscenes the collection plays again.
COLLECTION_CUTSCENE_TEMPLET = {
    { m_StageID = 11211, m_UnlockReqType = "SURT_CLEAR_STAGE", m_UnlockReqValue = 11211, m_EPCategory = "EC_MAINSTREAM", m_EpisodeID = 2, m_actID = 1 },
}
