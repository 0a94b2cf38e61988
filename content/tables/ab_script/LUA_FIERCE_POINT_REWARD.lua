FIERCE_POINT_REWARD_TEMPLET = {}

for step, points in ipairs { 2000, 6000, 12000, 20000 } do
    FIERCE_POINT_REWARD_TEMPLET[step] = {
        FiercePointRewardID = step, FiercePointRewardGroupID = 1, Step = step, Point = points, PointDescStrID = "SI_FIERCE_POINT_STEP",
        PointRewardType_1 = "RT_MISC", PointRewardID_1 = 101, PointRewardQuantity_1 = 25 * step,
        PointRewardType_2 = "RT_MISC", PointRewardID_2 = 1, PointRewardQuantity_2 = 20000 * step,
        PointRewardType_3 = "RT_NONE", PointRewardID_3 = 0, PointRewardQuantity_3 = 0,
    }
end
