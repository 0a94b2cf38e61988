/*
 * Gathers the rows of one team-up into a single group and keeps the groups in the shared templet
 * container. Loading first groups the rows by team id, then builds one object per team, taking the
 * members from all rows but the name and reward from the first. Validate then checks the members
 * and the reward against the unit and reward tables.
 */
namespace Veltrane.Model;

/// <summary>A named set of units; collecting enough of them earns a reward.</summary>
public sealed partial class ZVMCollectionTeamUpGroupTemplet : IZVMTemplet
{
    public const string OpenTag = "TAG_COLLECTION_TEAMUP_REWARD";

    readonly List<int> unitIDList = [];
    readonly List<string> unitStrIDList = [];

    public ZVMCollectionTeamUpGroupTemplet(int teamID, IReadOnlyList<ZVMCollectionTeamUpTemplet> rows)
    {
        // Guards the read of rows[0] below. If the error call returns, the group keeps id 0 and an
        // empty name.
        if (rows.Count == 0)
        {
            Log.ErrorAndExit($"invalid list data. teamID:{teamID}");
            return;
        }

        TeamID = teamID;
        // Both lists follow the row order, so the same index means the same unit in each. A unit
        // repeated in the rows is repeated here.
        unitIDList.AddRange(rows.Select(row => row.UnitID));
        unitStrIDList.AddRange(rows.Select(row => row.UnitStrID));

        // Later rows are not compared with it: if two rows give reward values of 100 and 200, the
        // group silently has 100.
        var first = rows[0];
        TeamName = first.TeamName;
        RewardCriteria = first.RewardCriteria;
        RewardType = first.RewardType;
        RewardID = first.RewardID;
        RewardValue = first.RewardValue;
    }

    /// <summary>
    /// Asked anew at each read, so the answer follows the current open tags.
    /// </summary>
    public static bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    public int Key => TeamID;

    public int TeamID { get; }

    public string TeamName { get; } = "";

    public IReadOnlyList<int> UnitIDList => unitIDList;

    /// <summary>The members that exist by now.</summary>
    public IReadOnlyList<int> ListedUnits =>
        unitIDList.FindAll(static unitID => ZVMUnitManager.GetUnitTempletBase(unitID) is { PickupEnableByTag: true });

    public IReadOnlyList<string> UnitStrIDList => unitStrIDList;

    public int RewardCriteria { get; }

    public ZVM_REWARD_TYPE RewardType { get; }

    public int RewardID { get; }

    public int RewardValue { get; }

    public static ZVMCollectionTeamUpGroupTemplet? Find(int teamID) => ZVMTempletContainer<ZVMCollectionTeamUpGroupTemplet>.Find(teamID);

    /// <summary>Replaces all groups by those of the table.</summary>
    public static void LoadFromLua()
    {
        // When the loader gives null, an empty list stands in and the container is loaded with no
        // groups.
        var teams =
            ZVMTempletLoader<ZVMCollectionTeamUpTemplet>.LoadGroup(
                "AB_SCRIPT",
                "LUA_COLLECTION_TEAMUP_TEMPLET",
                "COLLECTION_TEAMUP_TEMPLET",
                ZVMCollectionTeamUpTemplet.LoadFromLUA
            ) ?? [];
        ZVMTempletContainer<ZVMCollectionTeamUpGroupTemplet>.Load(
            teams.Select(team => new ZVMCollectionTeamUpGroupTemplet(team.Key, team.Value)),
            null
        );
    }

    /// <summary>
    /// Looks units up in the unit manager, so the unit tables must be loaded before this runs.
    /// </summary>
    public void Validate()
    {
        foreach (var unitID in unitIDList)
        {
            if (ZVMUnitManager.GetUnitTempletBase(unitID) is null)
            {
                Log.ErrorAndExit($"[ZVMCollectionTeamUpGroupTemplet] 유닛 정보가 존재하지 않음 teamID:{TeamID}, unitID:{unitID}");
            }
        }

        if (!ZVMRewardTemplet.IsValidReward(RewardType, RewardID))
        {
            Log.ErrorAndExit(
                $"[CollectionTeamUpTemplet] 보상 정보가 존재하지 않음 teamID:{TeamID}, rewardType:{RewardType}, rewardID:{RewardID}"
            );
        }
    }
}
