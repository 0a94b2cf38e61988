-- What players choose for themselves against a boss's nightmare form: DEBUFF makes it harder and pays more, BUFF helps and pays less.
-- The rate is in hundredths of a percent, for each of the three steps, and follows what each costs in victories (`bench -- modes` with its condition).
FIERCE_PENALTY = {}

for group, row in ipairs {
    { "DEBUFF", "BLUNT_BLADES", 400 }, { "DEBUFF", "CRACKED_PLATES", 600 }, { "DEBUFF", "SHORT_BREATH", 800 }, { "DEBUFF", "SHORT_RATIONS", 300 },
    { "DEBUFF", "NO_MEDICS", 200 }, { "DEBUFF", "JAMMED_RADIO", 500 }, { "DEBUFF", "BAD_TEMPER", 600 },
    { "BUFF", "FRESH_EDGES", -700 }, { "BUFF", "SPARE_PLATES", -600 }, { "BUFF", "HOT_SOUP", -800 },
} do
    local kind, name, rate = table.unpack(row)
    for step = 1, 3 do
        local texts = "SI_BC_" .. name
        table.insert(FIERCE_PENALTY, {
            PenaltyID = 10 * group + step, PenaltyGroupID = group, PenaltyLevel = step, FiercePenaltyType = kind, BCondStrID = "BC_" .. name .. "_" .. step,
            FierceScoreRate = rate * step, PenaltyGroupName = texts .. "_NAME", PenaltyGroupDesc = texts .. "_STORY", PenaltyLevelDesc = texts .. "_DESC",
            PenaltyIcon = "ab_ui_zvm_ui_common_bc@" .. name, PenaltyIconBG = "kit@CUT",
        })
    end
end
