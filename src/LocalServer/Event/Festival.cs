namespace Veltrane.LocalServer;

/// <summary>The festival's missions repeat, and nobody has to claim them: they are paid as soon as they are done.</summary>
static class Festival
{
    /// <param name="before">How far the mission's count was.</param>
    public static void PayIfDue(Player player, ZVMMissionTemplet mission, long before, long now)
    {
        if (mission.m_TabTemplet.m_MissionType != ZVM_MISSION_TYPE.POINT_EXCHANGE || mission.m_Times <= 0)
        {
            return;
        }

        // Signing in pays once until the mission begins anew, other deeds pay each time that the count is reached.
        var comesOnce = mission.m_MissionCond.mission_cond == ZVM_MISSION_COND.LOGIN_DAYS;
        var rounds = comesOnce
            ? (before < mission.m_Times && now >= mission.m_Times ? 1 : 0)
            : (now / mission.m_Times) - (before / mission.m_Times);
        if (rounds > 0)
        {
            var rewards = mission.m_MissionReward.Select(one => Grants.Of(one.reward_type, one.reward_id, one.reward_value * (int)rounds));
            var reward = player.Grant(rewards.ToList());
            player.Send(
                new ZVMPacket_EVENT_POINT_NOT
                {
                    additionalReward = reward,
                    totalEventPoint = reward.miscItemDataList.Sum(item => player.User.m_InventoryData.GetCountMiscItem(item.ItemID)),
                }
            );
        }
    }
}
