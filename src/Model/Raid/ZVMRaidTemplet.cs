/*
 * Describes raid stages: what an attempt costs, which dungeon is fought, and which points and
 * reward groups each role earns. LoadFromLUA takes the optional columns in the object initializer
 * and the required ones in Read. Join then looks up the dungeon and checks that each role in Roles
 * leads to a reward group, and Validate checks the attendance limit. The reward group properties
 * look their group up on each access through groupIds, so they need a row built by LoadFromLUA and
 * reward groups that are already loaded.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>A boss that turns up on the world map, and what those get who fight it.</summary>
public sealed class ZVMRaidTemplet : IZVMTemplet
{
    /// <summary>
    /// Inclusive: 15 passes Validate and 16 is reported.
    /// </summary>
    const int MostAttendants = 15;

    /// <summary>The ends of the columns that name reward groups, each with the word for it in an error.</summary>
    static readonly (string Role, string Word)[] Roles =
    [
        ("Ace", "최고기록"),
        ("Finder", "발견자"),
        ("Entry", "참여자"),
        ("Finder_Victory", "참여자"),
        ("Entry_Victory", "참여자"),
        ("Finder_Fail", "참여자"),
        ("Entry_Fail", "참여자"),
        ("Victory", "승리"),
        ("Fail", "참여자"),
    ];

    public int StageID;
    public string StageStrID = "";
    public int RaidLevel;

    /// <summary>For each player.</summary>
    public int RaidTryCount;

    public int StageReqItemID;
    public int StageReqItemCount;
    public int m_DungeonID;
    public string m_DungeonStrID = "";
    public string Difficulty = "";
    public int RewardRaidPoint_Victory;
    public int RewardRaidPoint_Fail;
    /// <summary>
    /// The same column also feeds groupIds under the role Victory. This field comes from the
    /// required read, while RewardRaidGroupTemplet_Victory goes by the dictionary.
    /// </summary>
    public int RewardRaidGroupID_Victory;
    public int RewardRaidGroupID_Fail;

    /// <summary>
    /// Role to reward group id, with one entry for each role in Roles. It is empty on a row not
    /// made by LoadFromLUA, and GroupOf would then throw on the missing key.
    /// </summary>
    Dictionary<string, int> groupIds = [];

    public int Key => StageID;

    public string DebugName => $"[{StageID}] {StageStrID}";

    /// <summary>
    /// 0, which is also the value for a missing column, means no limit.
    /// </summary>
    public int AttendLimit { get; private init; }

    public bool HasAttendLimit => AttendLimit > 0;

    public string EventPointColorName { get; private init; } = "";

    public string FaceCardName { get; private init; } = "";

    public string GuideShortCut { get; private init; } = "";

    /// <summary>
    /// Null until Join, and after it if the dungeon is unknown. IsSolo is false as long as this is
    /// null.
    /// </summary>
    public ZVMDungeonTempletBase? DungeonTempletBase { get; private set; }

    /// <summary>Fought alone: no help, and its tries are all there is.</summary>
    public bool IsSolo => DungeonTempletBase?.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_SOLO_RAID;

    /// <summary>
    /// This and the other three points by role and outcome are 0 where the column is missing,
    /// unlike RewardRaidPoint_Victory and RewardRaidPoint_Fail, which are required.
    /// </summary>
    public int RewardRaidPoint_Finder_Victory { get; private init; }

    public int RewardRaidPoint_Entry_Victory { get; private init; }

    public int RewardRaidPoint_Finder_Fail { get; private init; }

    public int RewardRaidPoint_Entry_Fail { get; private init; }

    /// <summary>Of all roles and outcomes.</summary>
    public IEnumerable<int> RewardGroupIDs => groupIds.Values.Distinct();

    /// <summary>For whoever dealt the most damage.</summary>
    public ZVMRewardGroupTemplet? RewardGroupTemplet_Ace => GroupOf("Ace");

    public ZVMRewardGroupTemplet? RewardGroupTemplet_Finder => GroupOf("Finder");

    public ZVMRewardGroupTemplet? RewardGroupTemplet_Entry => GroupOf("Entry");

    public ZVMRewardGroupTemplet? RewardGroupTemplet_Finder_Victory => GroupOf("Finder_Victory");

    public ZVMRewardGroupTemplet? RewardGroupTemplet_Entry_Victory => GroupOf("Entry_Victory");

    public ZVMRewardGroupTemplet? RewardGroupTemplet_Finder_Fail => GroupOf("Finder_Fail");

    public ZVMRewardGroupTemplet? RewardGroupTemplet_Entry_Fail => GroupOf("Entry_Fail");

    public ZVMRewardGroupTemplet? RewardRaidGroupTemplet_Victory => GroupOf("Victory");

    public ZVMRewardGroupTemplet? RewardRaidGroupTemplet_Fail => GroupOf("Fail");

    public static ZVMRaidTemplet? Find(int stageId) => ZVMTempletContainer<ZVMRaidTemplet>.Find(stageId);

    public static ZVMRaidTemplet? LoadFromLUA(ZVMLua lua)
    {
        // Properties cannot be passed by ref, so the optional columns are set here, with defaults.
        // The role Finder_Fail, for example, reads m_RewardRaidGroupID_Finder_Fail, and gets 0 if
        // that is missing.
        var row = new ZVMRaidTemplet
        {
            AttendLimit = lua.GetInt32("Attend_Limit", 0),
            EventPointColorName = lua.GetText("m_EventPointColorName"),
            FaceCardName = lua.GetText("m_FaceCardName"),
            GuideShortCut = lua.GetText("GuideShortCut"),
            RewardRaidPoint_Finder_Victory = lua.GetInt32("m_RewardRaidPoint_Finder_Victory", 0),
            RewardRaidPoint_Entry_Victory = lua.GetInt32("m_RewardRaidPoint_Entry_Victory", 0),
            RewardRaidPoint_Finder_Fail = lua.GetInt32("m_RewardRaidPoint_Finder_Fail", 0),
            RewardRaidPoint_Entry_Fail = lua.GetInt32("m_RewardRaidPoint_Entry_Fail", 0),
            groupIds = Roles.ToDictionary(static each => each.Role, each => lua.GetInt32($"m_RewardRaidGroupID_{each.Role}", 0)),
        };
        // The version is checked after the optional columns but before the required ones. A row
        // for another version gives null.
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    public void Join()
    {
        DungeonTempletBase = ZVMDungeonManager.GetDungeonTempletBase(m_DungeonStrID);
        Require(DungeonTempletBase is not null, $"[{DebugName}] 던전 정보가 존재하지 않음 m_DungeonStrID:{m_DungeonStrID}");
        foreach (var (role, word) in Roles)
        {
            // A role whose column was missing is looked up as group 0, and reported if there is no
            // such group.
            Require(
                GroupOf(role) is not null,
                $"[{DebugName}] {word} 보상 그룹이 존재하지 않음 m_RewardRaidGroupID_{role}:{groupIds[role]}"
            );
        }
    }

    public void Validate() =>
        Require(AttendLimit is >= 0 and <= MostAttendants, $"[{DebugName}] 입장 인원수 제한이 올바르지 않음:{AttendLimit}");

    ZVMRewardGroupTemplet? GroupOf(string role) => ZVMRewardManager.GetRewardGroup(groupIds[role]);

    /// <summary>
    /// The single &amp; does not short-circuit, so one missing column does not keep the later ones
    /// from being read.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("m_StageID", ref StageID)
        & lua.GetData("m_StageStrID", ref StageStrID)
        & lua.GetData("m_RaidLevel", ref RaidLevel)
        & lua.GetData("m_RaidTryCount", ref RaidTryCount)
        & lua.GetData("m_StageReqItemID", ref StageReqItemID)
        & lua.GetData("m_StageReqItemCount", ref StageReqItemCount)
        & lua.GetData("m_DungeonID", ref m_DungeonID)
        & lua.GetData("m_DungeonStrID", ref m_DungeonStrID)
        & lua.GetData("m_Difficulty", ref Difficulty)
        & lua.GetData("m_RewardRaidPoint_Victory", ref RewardRaidPoint_Victory)
        & lua.GetData("m_RewardRaidPoint_Fail", ref RewardRaidPoint_Fail)
        & lua.GetData("m_RewardRaidGroupID_Victory", ref RewardRaidGroupID_Victory)
        & lua.GetData("m_RewardRaidGroupID_Fail", ref RewardRaidGroupID_Fail);
}
