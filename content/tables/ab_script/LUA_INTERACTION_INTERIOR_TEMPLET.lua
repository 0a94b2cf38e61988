INTERACTION_INTERIOR_TEMPLET = {
    { IDX = 1, InteractionGroupID = "SEAT", ActType = "Common", ActProbability = 1, ActTargetType = "Group", ActTargetID = { "ALL" },
        UnitAni = "LOOK_AROUND" },
}
