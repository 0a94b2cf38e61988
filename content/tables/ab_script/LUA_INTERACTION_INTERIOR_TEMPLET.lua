-- What people do with furniture. A piece names its group; of several acts that fit, the more probable one is done more often.
-- "Common" is done of one's own accord, "Reaction" when the piece is touched.
local function use(idx, group, scene, probability, row)
    row = row or {}
    row.IDX, row.InteractionGroupID, row.UnitAni, row.ActProbability = idx, group, scene, probability
    row.ActType = row.ActType or "Common"
    row.ActTargetType = row.ActTargetType or "Group"
    row.ActTargetID = row.ActTargetID or { "ALL" }
    return row
end

-- For one person only.
local function own(idx, group, scene, ...)
    return use(idx, group, scene, 1, { ActTargetType = "Unit", ActTargetID = { ... } })
end

INTERACTION_INTERIOR_TEMPLET = {
    use(1, "SEAT", "SIT_DOWN", 3),
    use(2, "SEAT", "SIT_AND_THINK", 2),
    use(6, "SEAT", "SIT_AND_LAUGH", 2),
    use(3, "BED", "LIE_DOWN", 1),
    use(4, "DESK", "DESK_WORK", 1),
    use(5, "BAG", "HIT_THE_BAG", 1),
    own(11, "MIRAS_STAGE", "SING_ON_STAGE", "1018"),
    own(12, "HOBS_CORNER", "SIT_DOWN", "1017"),
    own(13, "CHAIR_404", "SIT_AND_THINK", "1013", "1014"),
    use(21, "MUSIC", "DANCE", 1, { ActType = "Reaction" }),
    use(22, "SEAT", "WONDER_AT_IT", 1, { ActType = "Reaction" }),
    use(23, "BED", "WONDER_AT_IT", 1, { ActType = "Reaction" }),
}
