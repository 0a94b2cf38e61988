/*
 * Describes one dive as read from a table row: its size, entry cost, unlock condition, first
 * rewards and cutscenes. LoadFromLUA fills the optional columns in an initializer and leaves the
 * mandatory ones to Read, whose flag tells whether all were found. Loaded dives are looked up
 * through ZVMTempletContainer by stage ID. Validate checks the references to items, rewards and
 * unlock conditions, so the data behind those has to be present before it runs.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>An expedition of several squads across columns of sectors, to a boss.</summary>
public sealed partial class ZVMDiveTemplet : IZVMTemplet
{
    /// <summary>
    /// Also the number of column groups that LoadFromLUA asks for, numbered from 1.
    /// </summary>
    public const int MaxFirstRewardCount = 3;

    /// <summary>
    /// These fields bear the names of their columns and stay at zero or empty until Read fills them
    /// through ref and out.
    /// </summary>
    int INDEX_ID;
    int STAGE_ID;
    string STAGE_STR_ID = "";
    string STAGE_NAME = "";
    string STAGE_NAME_SUB = "";
    string BACKGROUND_FILENAME = "";
    ZVM_DIVE_STAGE_TYPE DIVE_STAGE_TYPE;
    int STAGE_LEVEL;
    int STAGE_LEVEL_SCALE;
    int SET_LEVEL_SCALE;
    int BIND_SET;
    STAGE_UNLOCK_REQ_TYPE unlockType;
    int STAGE_UNLOCK_REQ_VALUE;
    string OPEN_TAG = "";
    int STAGE_REQ_ITEM_ID;
    int STAGE_REQ_ITEM_COUNT;
    int SQUAD_COUNT;
    int RANDOM_SET_COUNT;
    int SLOT_COUNT;
    int SLOT_EVENT_GROUP_ID;
    int BOSS_EVENT_GROUP_ID;
    bool IS_EVENT_DIVE;

    public static IEnumerable<ZVMDiveTemplet> Values => ZVMTempletContainer<ZVMDiveTemplet>.Values;

    /// <summary>
    /// The stage ID and not IndexID, so Find must be given a stage ID.
    /// </summary>
    public int Key => STAGE_ID;

    /// <summary>Its depth: the dives are played in this order.</summary>
    public int IndexID => INDEX_ID;
    public int StageID => STAGE_ID;
    public string StageStrID => STAGE_STR_ID;
    public string StageName => STAGE_NAME;
    public string StageNameSub => STAGE_NAME_SUB;
    public string BackgroundFilename => BACKGROUND_FILENAME;
    public string? MusicBundleName { get; private init; }
    public string? MusicFileName { get; private init; }
    public ZVM_DIVE_STAGE_TYPE StageType => DIVE_STAGE_TYPE;
    public int StageLevel => STAGE_LEVEL;
    public int StageLevelScale => STAGE_LEVEL_SCALE;
    public int SetLevelScale => SET_LEVEL_SCALE;
    public int BindSet => BIND_SET;
    public STAGE_UNLOCK_REQ_TYPE StageUnlockReqType => unlockType;
    public int StageUnlockReqValue => STAGE_UNLOCK_REQ_VALUE;
    /// <summary>
    /// Built anew on each read from the type and value columns, which only mean something together.
    /// </summary>
    public UnlockInfo Unlock => new(unlockType, STAGE_UNLOCK_REQ_VALUE);
    public int StageReqItemId => STAGE_REQ_ITEM_ID;
    public int StageReqItemCount => STAGE_REQ_ITEM_COUNT;
    public int SquadCount => SQUAD_COUNT;

    /// <summary>Columns before the boss's.</summary>
    public int RandomSetCount => RANDOM_SET_COUNT;
    public int SlotCount => SLOT_COUNT;
    public int SlotEventGroupID => SLOT_EVENT_GROUP_ID;
    public int BossEventGroupID => BOSS_EVENT_GROUP_ID;

    /// <summary>Found by a city of the world map, and may be repeated.</summary>
    public bool IsEventDive => IS_EVENT_DIVE;
    public string CutsceneDiveEnter { get; private init; } = "";
    public string CutsceneDiveStart { get; private init; } = "";
    public string CutsceneDiveBossBefore { get; private init; } = "";
    public string CutsceneDiveBossAfter { get; private init; } = "";

    /// <summary>Always three entries. Those that the row leaves out have no reward type.</summary>
    public IReadOnlyList<ZVMDiveFirstReward> FirstRewardList { get; private init; } = [];
    /// <summary>
    /// Asked of the tag manager on each read, so the answer is not fixed at loading.
    /// </summary>
    public bool EnableByTag => ZVMOpenTagManager.IsOpened(OPEN_TAG);

    public static ZVMDiveTemplet? Find(int key) => ZVMTempletContainer<ZVMDiveTemplet>.Find(key);

    public static ZVMDiveTemplet? LoadFromLUA(ZVMLua lua)
    {
        // These columns may be missing without spoiling the row, so they are read with defaults
        // and stay out of the flag that Read returns.
        var row = new ZVMDiveTemplet
        {
            MusicBundleName = lua.GetString("MUSIC_ASSET_BUNDLE_NAME", null),
            MusicFileName = lua.GetString("STAGE_MUSIC_NAME", null),
            FirstRewardList = [.. Enumerable.Range(1, MaxFirstRewardCount).Select(n => ReadFirstReward(lua, n))],
            CutsceneDiveEnter = lua.GetText("DIVE_ENTER_CUTSCENE"),
            CutsceneDiveStart = lua.GetText("DIVE_START_CUTSCENE"),
            CutsceneDiveBossBefore = lua.GetText("DIVE_BOSS_BEFORE_CUTSCENE"),
            CutsceneDiveBossAfter = lua.GetText("DIVE_BOSS_AFTER_CUTSCENE"),
            OPEN_TAG = lua.GetText("m_OpenTag"),
        };
        // The version is checked first, so Read does not run for a row that fails the check, and
        // the result is null. Otherwise Whole gets both the flag and the row and settles what is
        // returned.
        return ZVMContentsVersionManager.CheckContentsVersion(lua) ? lua.Whole(row.Read(lua), row) : null;
    }

    /// <summary>
    /// True for the hard type alone; a scavenger dive counts with the normal ones.
    /// </summary>
    public bool GetCommonDifficultyData() => DIVE_STAGE_TYPE == ZVM_DIVE_STAGE_TYPE.NDST_HARD;

    /// <summary>
    /// The boss's column is not counted: 10 random columns at a multiplier of 2 cost 20.
    /// </summary>
    public int GetDiveJumpPlusCost() => RANDOM_SET_COUNT * DiveStormCostMultiply;

    /// <summary>
    /// Numbers run from 1 to 4 in the order of play. Any other number gives an empty string, the
    /// same answer as for a scene that the dive does not have.
    /// </summary>
    public string GetCutsceneID(int num) =>
        num switch
        {
            1 => CutsceneDiveEnter,
            2 => CutsceneDiveStart,
            3 => CutsceneDiveBossBefore,
            4 => CutsceneDiveBossAfter,
            _ => "",
        };

    /// <summary>
    /// One scene out of the four is enough. The range must grow along with the switch in
    /// GetCutsceneID, or a fifth scene would go unnoticed here.
    /// </summary>
    public bool IsCutsceneMode() => Enumerable.Range(1, 4).Any(num => GetCutsceneID(num).Length > 0);

    public void Validate()
    {
        // Only the ID is looked up, so the item must exist even when the required count is 0.
        Require(
            ZVMItemManager.GetItemMiscTempletByID(STAGE_REQ_ITEM_ID) is not null,
            $"[DiveTemplet] 다이브 필요 아이템 정보가 존재하지 않음 StageID:{STAGE_ID} MissionReqItemId:{STAGE_REQ_ITEM_ID}"
        );
        // All three entries are checked, including those that the row leaves out, which arrive as
        // RT_NONE with ID 0.
        foreach (var (type, id, _, _) in FirstRewardList)
        {
            Require(
                ZVMRewardTemplet.IsValidReward(type, id),
                $"[DiveTemplet] 첫 클리어 보상 정보가 존재하지 않음 StageID:{STAGE_ID} RewardType:{type} RewardID:{id}"
            );
        }

        Require(
            ZVMContentUnlockManager.IsValidMissionUnlockType(Unlock),
            $"[DiveTemplet] 해제조건이 유효하지 않음 StageID:{STAGE_ID} StageUnlockReqType:{unlockType} StageUnlockReqValue:{STAGE_UNLOCK_REQ_VALUE}"
        );
    }

    /// <summary>
    /// For n = 2 this reads FIRSTREWARD_TYPE_2, FIRSTREWARD_ID_2 and so on. Missing columns take
    /// the defaults given here, which keeps the list at three entries whatever the row holds.
    /// </summary>
    static ZVMDiveFirstReward ReadFirstReward(ZVMLua lua, int n) =>
        new(
            lua.GetEnum($"FIRSTREWARD_TYPE_{n}", ZVM_REWARD_TYPE.RT_NONE),
            lua.GetInt32($"FIRSTREWARD_ID_{n}", 0),
            lua.GetString($"FIRSTREWARD_STRID_{n}", null),
            lua.GetInt32($"FIRSTREWARD_QUANTITY_{n}", 0)
        );

    /// <summary>
    /// The single &amp; is deliberate in effect: every column is read even after one has failed, so
    /// the fields behind it are still filled. With &amp;&amp; the first missing column would leave
    /// all later ones unread. One failure makes the whole result false.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("INDEX_ID", ref INDEX_ID)
        & lua.GetData("STAGE_ID", ref STAGE_ID)
        & lua.GetData("STAGE_STR_ID", ref STAGE_STR_ID)
        & lua.GetData("STAGE_NAME", ref STAGE_NAME)
        & lua.GetData("STAGE_NAME_SUB", ref STAGE_NAME_SUB)
        & lua.GetData("BACKGROUND_FILENAME", ref BACKGROUND_FILENAME)
        & lua.GetData("EVENT_DIVE", ref IS_EVENT_DIVE)
        & lua.GetDataEnum("DIVE_STAGE_TYPE", out DIVE_STAGE_TYPE)
        & lua.GetData("STAGE_LEVEL", ref STAGE_LEVEL)
        & lua.GetData("STAGE_LEVEL_SCALE", ref STAGE_LEVEL_SCALE)
        & lua.GetData("SET_LEVEL_SCALE", ref SET_LEVEL_SCALE)
        & lua.GetData("BIND_SET", ref BIND_SET)
        & lua.GetDataEnum("STAGE_UNLOCK_REQ_TYPE", out unlockType)
        & lua.GetData("STAGE_UNLOCK_REQ_VALUE", ref STAGE_UNLOCK_REQ_VALUE)
        & lua.GetData("STAGE_REQ_ITEM_ID", ref STAGE_REQ_ITEM_ID)
        & lua.GetData("STAGE_REQ_ITEM_COUNT", ref STAGE_REQ_ITEM_COUNT)
        & lua.GetData("SQUAD_COUNT", ref SQUAD_COUNT)
        & lua.GetData("RANDOM_SET_COUNT", ref RANDOM_SET_COUNT)
        & lua.GetData("SLOT_COUNT", ref SLOT_COUNT)
        & lua.GetData("SLOT_EVENT_GROUP_ID", ref SLOT_EVENT_GROUP_ID)
        & lua.GetData("BOSS_EVENT_GROUP_ID", ref BOSS_EVENT_GROUP_ID);
}
