using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.LocalServer;

// What the missions of a month, an event or a newcomer's first days have brought comes by mail, if they are over and nobody has claimed it.
// Those of a day or a week are claimed within it.
sealed partial class Missions
{
    static bool IsOfPastNewcomer(ZVMMissionTabTemplet tab, ZVMUserData user) => tab.IsNewbieMission && IsMissionTabExpired(tab, user);

    static bool IsPaidByMail(ZVMMissionTemplet head, ZVMUserData user) =>
        IsCumulative(head)
        && head.m_ResetInterval is ZVM_MISSION_RESET_INTERVAL.NONE or ZVM_MISSION_RESET_INTERVAL.MONTHLY
        // Those of bingo mark a window of a board that is over, too, and those of the point exchange pay by themselves.
        && head.m_TabTemplet.m_MissionType is not (ZVM_MISSION_TYPE.BINGO or ZVM_MISSION_TYPE.POINT_EXCHANGE)
        // Everybody's deeds count for the sheet of stickers, but only one edition shows it.
        && (ZVMEventTabTemplet.Find(head.m_MissionTabId)?.m_EventType != ZVM_EVENT_TYPE.KAKAOEMOTE || user.IsKakaoMissionOngoing());

    /// <param name="ended">The first missions of counts that are over.</param>
    void MailUnclaimed(Player player, IEnumerable<ZVMMissionTemplet> ended) =>
        Leftovers.Send(
            player,
            from head in ended
            where IsPaidByMail(head, player.User)
            group head by head.m_TabTemplet.m_MissionTabDesc into matter
            select new Leftover(matter.Key, [.. matter.SelectMany(head => TakeRest(player, head))])
        );

    /// <summary>From then on it counts as claimed.</summary>
    IEnumerable<ZVMRewardInfo> TakeRest(Player player, ZVMMissionTemplet head)
    {
        var records = player.User.m_MissionData;
        while (
            records.GetMissionData(head) is { isComplete: false, times: > 0 } record
            && GetMissionTemplet(record.mission_id) is { } mission
            && CanCompleteCumulative(mission, record)
        )
        {
            records.SetComplete(record);
            news.Add(player, record.group_id);
            foreach (var reward in RewardsOf(mission))
            {
                yield return reward;
            }
        }
    }
}
