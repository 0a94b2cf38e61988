/*
 * Describes one warfare: its look, its win and lose conditions, its missions and its rewards.
 * LoadFromLUA builds it from a table row, with ReadRewards adding the numbered reward columns, and
 * Join later attaches the reward groups. The map is not part of the row: it is fetched through
 * ZVMWarfareMapContainer by m_WarfareMapStrID on first use. Find and Values look into the shared
 * ZVMTempletContainer.
 */
using static Veltrane.Model.WARFARE_GAME_CONDITION;

namespace Veltrane.Model;

/// <summary>An operation played in turns on a map of tiles.</summary>
public sealed partial class ZVMWarfareTemplet : IZVMTemplet
{
    public const int MAX_REWARD_COUNT = 10;

    /// <summary>
    /// Serves as the key in the container. A row where it is 0 is not counted as whole by
    /// LoadFromLUA.
    /// </summary>
    public int m_WarfareID;
    public string m_WarfareStrID = "";
    public string m_WarfareName = "";
    public string m_WarfareMapStrID = "";

    /// <summary>Squads that the player may place, a supporter not counted.</summary>
    public int m_UserTeamCount = 1;
    public string m_WarfareBG_Stop = "";
    public string m_WarfareBG_Playing = "";
    public string m_WarfareBGM = "";
    public string m_WarfareIcon = "";
    public int m_WarfareLevel;
    public int m_fWarfareTimeMax;
    public int m_WFRecommendFightPower;
    public int m_WFLimitUserLevel;
    public string m_CutScenStrIDBefore = "";
    public string m_CutScenStrIDAfter = "";
    /// <summary>
    /// Also applies when the row names no condition; the map must then have a flagged tile to pass
    /// ValidateWin.
    /// </summary>
    public WARFARE_GAME_CONDITION m_WFWinCondition = WFC_KILL_BOSS;

    /// <summary>Targets to destroy, or turns to hold a tile.</summary>
    public int m_WFWinValue;
    public WARFARE_GAME_CONDITION m_WFLoseCondition = WFC_KILL_ALL;
    public int m_WFLoseValue;
    public WARFARE_GAME_MISSION_TYPE m_WFMissionType_1;
    public int m_WFMissionValue_1;
    public WARFARE_GAME_MISSION_TYPE m_WFMissionType_2;
    public int m_WFMissionValue_2;
    public int m_RewardUserEXP;
    /// <summary>
    /// Both ends can be drawn. Validate requires 0 &lt;= min &lt;= max, here and for the pair
    /// below.
    /// </summary>
    public int m_RewardCredit_Min;
    public int m_RewardCredit_Max;
    public int m_RewardZeroduze_Min;
    public int m_RewardZeroduze_Max;
    public int m_RewardMultiplyMax = 1;
    /// <summary>
    /// Closed groups are left out, so a place in the list is not a column number: with column 2
    /// closed, place 1 holds column 3.
    /// </summary>
    public readonly List<RewardData> RewardList = [];

    /// <summary>What the chests on the map hold.</summary>
    public int m_ContainerGroupID;
    public bool m_bFriendSummon;

    /// <summary>
    /// A null result is kept as well, so a map that failed to load is not tried again by this
    /// object. A later ForceLoad changes the container's entry, not the map held here.
    /// </summary>
    readonly Lazy<ZVMWarfareMapTemplet?> map;

    /// <summary>
    /// The lambda reads m_WarfareMapStrID only when the map is asked for, by which time
    /// LoadFromLUA's initializer has set it. MapTemplet must therefore not be touched before the id
    /// is in place.
    /// </summary>
    public ZVMWarfareTemplet() => map = new(() => ZVMWarfareMapContainer.GetOrLoad(m_WarfareMapStrID));

    public static IEnumerable<ZVMWarfareTemplet> Values => ZVMTempletContainer<ZVMWarfareTemplet>.Values;

    public int Key => m_WarfareID;
    public string WarfareName => m_WarfareName;

    /// <summary>Its file is read when it is first asked for, and only that once.</summary>
    public ZVMWarfareMapTemplet? MapTemplet => map.Value;

    /// <summary>Set by the stage that names it.</summary>
    public ZVMStageTemplet? StageTemplet { get; set; }
    /// <summary>
    /// Null until Join has run, and after it where m_ContainerGroupID is 0.
    /// </summary>
    public ZVMRewardGroupTemplet? ContainerRewardTemplet { get; private set; }

    /// <summary>
    /// Won by entering or holding a tile, so the map must have one whose m_TileWinType equals the
    /// win condition.
    /// </summary>
    public bool IsArrivalGame => m_WFWinCondition is WFC_TILE_ENTER or WFC_PHASE_TILE_HOLD;
    /// <summary>
    /// The same two conditions on the losing side: here the enemy must be kept off the tile.
    /// </summary>
    public bool IsTileDefenceGame => m_WFLoseCondition is WFC_TILE_ENTER or WFC_PHASE_TILE_HOLD;

    public static ZVMWarfareTemplet? Find(int key) => ZVMTempletContainer<ZVMWarfareTemplet>.Find(key);

    public static ZVMWarfareTemplet? Find(string key) => ZVMTempletContainer<ZVMWarfareTemplet>.Find(key);

    public static ZVMWarfareTemplet? LoadFromLUA(ZVMLua lua)
    {
        // Comes first, so a row that is not for this contents version is dropped before its
        // columns are read.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // The fallbacks for absent columns repeat the field initialisers, such as 1 for
        // m_UserTeamCount and m_RewardMultiplyMax. Change both together, or a row that is read
        // will differ from a new object.
        var row = new ZVMWarfareTemplet
        {
            m_WarfareID = lua.GetInt32("m_WarfareID", 0),
            m_WarfareStrID = lua.GetText("m_WarfareStrID"),
            m_WarfareName = lua.GetText("m_WarfareName"),
            m_WarfareMapStrID = lua.GetText("m_WarfareMapStrID"),
            m_UserTeamCount = lua.GetInt32("m_UserTeamCount", 1),
            m_WarfareBG_Stop = lua.GetText("m_WarfareBG_Stop"),
            m_WarfareBG_Playing = lua.GetText("m_WarfareBG_Playing"),
            m_WarfareBGM = lua.GetText("m_WarfareBGM"),
            m_WarfareIcon = lua.GetText("m_WarfareIcon"),
            m_WarfareLevel = lua.GetInt32("m_WarfareLevel", 0),
            m_fWarfareTimeMax = lua.GetInt32("m_fWarfareTimeMax", 0),
            m_WFRecommendFightPower = lua.GetInt32("m_WFRecommendFightPower", 0),
            m_WFLimitUserLevel = lua.GetInt32("m_WFLimitUserLevel", 0),
            m_CutScenStrIDBefore = lua.GetText("m_CutScenStrIDBefore"),
            m_CutScenStrIDAfter = lua.GetText("m_CutScenStrIDAfter"),
            m_WFWinCondition = lua.GetEnum("m_WFWinCondition", WFC_KILL_BOSS),
            m_WFWinValue = lua.GetInt32("m_WFWinValue", 0),
            m_WFLoseCondition = lua.GetEnum("m_WFLoseCondition", WFC_KILL_ALL),
            m_WFLoseValue = lua.GetInt32("m_WFLoseValue", 0),
            m_WFMissionType_1 = lua.GetEnum("m_WFMissionType_1", WARFARE_GAME_MISSION_TYPE.WFMT_NONE),
            m_WFMissionValue_1 = lua.GetInt32("m_WFMissionValue_1", 0),
            m_WFMissionType_2 = lua.GetEnum("m_WFMissionType_2", WARFARE_GAME_MISSION_TYPE.WFMT_NONE),
            m_WFMissionValue_2 = lua.GetInt32("m_WFMissionValue_2", 0),
            m_RewardUserEXP = lua.GetInt32("m_RewardUserEXP", 0),
            m_RewardCredit_Min = lua.GetInt32("m_RewardCredit_Min", 0),
            m_RewardCredit_Max = lua.GetInt32("m_RewardCredit_Max", 0),
            m_RewardZeroduze_Min = lua.GetInt32("m_RewardZeroduze_Min", 0),
            m_RewardZeroduze_Max = lua.GetInt32("m_RewardZeroduze_Max", 0),
            m_ContainerGroupID = lua.GetInt32("m_ContainerGroupID", 0),
            m_bFriendSummon = lua.GetBoolean("m_bFriendSummon", false),
            m_RewardMultiplyMax = lua.GetInt32("m_RewardMultiplyMax", 1),
        };
        row.ReadRewards(lua);
        return lua.Whole(row.m_WarfareID != 0, row);
    }

    /// <summary>
    /// A warfare that no stage has claimed gives Empty, so callers need not test for null.
    /// </summary>
    public FirstRewardData GetFirstRewardData() => StageTemplet?.GetFirstRewardData() ?? FirstRewardData.Empty;

    /// <summary>
    /// One is added so that the maximum itself can come up: 100 to 200 asks for Range(100, 201).
    /// Each call draws again, so keep the result if it is needed twice.
    /// </summary>
    public int DecideRewardCredit() => RandomGenerator.Range(m_RewardCredit_Min, m_RewardCredit_Max + 1);

    public int DecideRewardZeroduze() => RandomGenerator.Range(m_RewardZeroduze_Min, m_RewardZeroduze_Max + 1);

    /// <summary>The numbered columns end at the first gap. A group that is closed by its tags is passed over.</summary>
    void ReadRewards(ZVMLua lua)
    {
        for (var n = 1; n <= MAX_REWARD_COUNT; n++)
        {
            // Group and rate are needed together, and a group without a rate also ends the
            // reading. With columns 1, 2 and 4 filled, column 4 is not reached.
            if (!lua.GetData($"m_RewardGroupID_{n}", out int group, 0) || !lua.GetData($"m_fRewardRate_{n}", out int rate, 0))
            {
                return;
            }

            // An unknown group is skipped without ending the loop, so the columns after it still
            // count.
            if (ZVMRewardManager.GetRewardGroup(group) is not null)
            {
                RewardList.Add(new() { m_RewardGroupID = group, m_RewardRate = rate });
            }
        }
    }

    public sealed class RewardData
    {
        public int m_RewardGroupID;

        /// <summary>Of 10,000.</summary>
        public int m_RewardRate;

        /// <summary>
        /// Null until Join looks the group up by m_RewardGroupID.
        /// </summary>
        public ZVMRewardGroupTemplet? Templet { get; set; }
    }
}
