REWARD_BOARD_TEMPLET = {}

for id, points in ipairs { 200, 600, 1500, 3000 } do
    REWARD_BOARD_TEMPLET[id] = { ID = id, Reward_Board_ID = 1, Raid_Point = points, Reward_Type = "RT_MISC", Reward_ID = 101, Reward_Value = 30 * id }
end
