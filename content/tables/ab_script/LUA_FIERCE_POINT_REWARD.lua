-- Everybody who fights all three bosses down to their nightmare form comes to the last step. The fastest get there on less.
local BOUNTY, CREDIT, QUARTZ, DOCUMENTS, TRAINING = 27, 1, 101, 1001, 1019

FIERCE_POINT_REWARD_TEMPLET = {}

for step, points in ipairs { 1500, 3000, 5000, 8000, 12000, 16000, 20000, 25000, 30000, 36000, 42000 } do
    local extra = step % 3 == 0 and { QUARTZ, 50 } or step % 3 == 1 and { TRAINING, 2 + step // 3 } or { DOCUMENTS, 1 }
    FIERCE_POINT_REWARD_TEMPLET[step] = {
        FiercePointRewardID = step, FiercePointRewardGroupID = 1, Step = step, Point = points, PointDescStrID = "SI_FIERCE_POINT_STEP",
        PointRewardType_1 = "RT_MISC", PointRewardID_1 = BOUNTY, PointRewardQuantity_1 = 20 + 10 * step,
        PointRewardType_2 = "RT_MISC", PointRewardID_2 = CREDIT, PointRewardQuantity_2 = 10000 * step,
        PointRewardType_3 = "RT_MISC", PointRewardID_3 = extra[1], PointRewardQuantity_3 = extra[2],
    }
end
