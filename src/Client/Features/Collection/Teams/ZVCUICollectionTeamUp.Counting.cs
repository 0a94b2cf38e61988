using static Veltrane.Client.ZVCUICollectionTeamUp.eTeamUpRewardState;

namespace Veltrane.Client;

// The home screen counts with the same rules.
public sealed partial class ZVCUICollectionTeamUp
{
    public enum eTeamUpRewardState
    {
        RS_NOT_READY,
        RS_READY,
        RS_COMPLETE,
    }

    /// <summary>Adds to both counts. A team whose members are all still to come is listed and counted nowhere.</summary>
    /// <param name="hasTeamUpCount">Teams of which the player has met everybody.</param>
    /// <param name="bNotify">A reward waits.</param>
    public static List<TeamUpSlotData> UpdateTeamUpList(
        ref int hasTeamUpCount,
        ref int totalTeamUpCount,
        ZVMArmyData armyData,
        bool getTeamUpList,
        out bool bNotify
    )
    {
        List<TeamUpSlotData> teams = [];
        bNotify = false;
        foreach (var team in ZVMTempletContainer<ZVMCollectionTeamUpGroupTemplet>.Values)
        {
            var units = team.ListedUnits;
            if (units.Count == 0)
            {
                continue;
            }

            var met = armyData.GetUnitCollectCount(units);
            hasTeamUpCount += met >= units.Count ? 1 : 0;
            totalTeamUpCount++;
            var state = StateOf(team, armyData, met);
            bNotify |= state == RS_READY;
            if (getTeamUpList)
            {
                teams.Add(new(team, units, met, state));
            }
        }

        return teams;
    }

    public static bool HasRewardWaiting(ZVMArmyData? army)
    {
        var (complete, total, isWaiting) = (0, 0, false);
        if (army is not null && ZVCUnitMissionManager.GetOpenTagCollectionTeamUp())
        {
            UpdateTeamUpList(ref complete, ref total, army, getTeamUpList: false, out isWaiting);
        }

        return isWaiting;
    }

    static eTeamUpRewardState StateOf(ZVMCollectionTeamUpGroupTemplet team, ZVMArmyData army, int met) =>
        army.GetTeamCollectionData(team.TeamID) is { m_bReward: true } ? RS_COMPLETE
        : met >= team.RewardCriteria ? RS_READY
        : RS_NOT_READY;

    /// <param name="Units">Without those that are still to come.</param>
    public sealed record TeamUpSlotData(
        ZVMCollectionTeamUpGroupTemplet Team,
        IReadOnlyList<int> Units,
        int HasUnitCount,
        eTeamUpRewardState RewardState
    );
}
