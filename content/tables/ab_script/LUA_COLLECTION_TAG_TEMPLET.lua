-- What players vote for in a unit's reviews.
COLLECTION_TAG_TEMPLET = {}

for order, name in ipairs { "STRONG", "STURDY", "EASY", "STYLISH", "FUNNY", "GOOD_STORY", "KEEPS_US_ALIVE", "WORTH_THE_COST", "LOUD", "FRIEND" } do
    table.insert(COLLECTION_TAG_TEMPLET, { m_TagOrder = order, m_TagName = "SI_REVIEW_TAG_" .. name })
end
