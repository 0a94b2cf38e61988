-- The rate is in hundredths of a percent.
local function penalty(id, kind, condition, texts, icon, rate)
    return {
        PenaltyID = id, PenaltyGroupID = id, PenaltyLevel = 1, FiercePenaltyType = kind, BCondStrID = condition, FierceScoreRate = rate,
        PenaltyGroupName = texts .. "_NAME", PenaltyGroupDesc = texts .. "_DESC", PenaltyLevelDesc = texts .. "_DESC",
        PenaltyIcon = icon, PenaltyIconBG = "",
    }
end

FIERCE_PENALTY = {
    penalty(1, "DEBUFF", "BC_FOG", "SI_BC_FOG", "ICON_EYE", 1000),
    penalty(2, "BUFF", "BC_WARM_COATS", "SI_OPR_SKILL_WARM_COATS", "ICON_DEFENCE", -1500),
}
