-- A room has the first grade whose ScoreMax its furniture does not exceed. Hearts fill in so many hours.
local function grade(letter, score, hours, credits)
    return { OfficeGrade = letter, ScoreMax = score, ChargingTime = hours, PartyRewardLoyalty = 100,
        PartyRewardType = "RT_MISC", PartyRewardId = 1, PartyRewardValue_Min = credits, PartyRewardValue_Max = 2 * credits }
end

m_OfficeGrade = {
    grade("F", 99, 24, 1000), grade("D", 299, 20, 2000), grade("C", 599, 16, 3000),
    grade("B", 999, 12, 5000), grade("A", 1499, 10, 7000), grade("S", 9999, 8, 10000),
}
