-- What players vote for in a unit's reviews.
COLLECTION_TAG_TEMPLET = {
    { m_TagOrder = 1, m_TagName = "SI_REVIEW_TAG_STRONG" },
    { m_TagOrder = 2, m_TagName = "SI_REVIEW_TAG_STURDY" },
    { m_TagOrder = 3, m_TagName = "SI_REVIEW_TAG_EASY" },
    { m_TagOrder = 4, m_TagName = "SI_REVIEW_TAG_STYLISH" },
    { m_TagOrder = 5, m_TagName = "SI_REVIEW_TAG_FUNNY" },
    { m_TagOrder = 6, m_TagName = "SI_REVIEW_TAG_GOOD_STORY" },
}
