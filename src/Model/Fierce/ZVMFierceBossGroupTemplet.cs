/*
 * Holds the boss rows and finds them by boss id, or by group and level. LoadFromLUA builds one row
 * at a time; once all are in the container, MakeGroups sorts them into Groups, which
 * GetBossGroupTemplet and TryGetNextBossGroupTemplet search. Until MakeGroups has run, and again
 * after Drop, both find nothing. The two validation methods look up items and dungeons, so those
 * tables must be loaded before them.
 */
using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Veltrane.Model;

/// <summary>One boss at one level. The levels of a boss are its group.</summary>
public sealed class ZVMFierceBossGroupTemplet : IZVMTemplet
{
    public const int MaxBossLevel = 3;

    public int FierceBossID;
    public int FierceBossGroupID;
    public int Level;
    public int OperationPower;
    public int DungeonID;
    public int StageReqItemID;
    public int StageReqItemCount;
    public string BCondStrID_1 = "";
    public string BCondStrID_2 = "";
    public int BasePoint;
    public int MaxDamagePoint;
    public int MaxTimePoint;

    /// <summary>The nightmare form, against which players may choose penalties.</summary>
    public bool UI_HellModeCheck;

    public string? UI_BossFaceCard;
    public string? UI_BossFaceSlot;
    public string? UI_BossTitle;
    public string? UI_BossDesc;
    public string? UI_BossPrefabStrID;
    public ZVMVector2 UI_BossPrefabPos;
    public int UI_BossPrefabScale;
    public bool UI_BossPrefabFlip;

    public static IEnumerable<ZVMFierceBossGroupTemplet> Values => ZVMTempletContainer<ZVMFierceBossGroupTemplet>.Values;

    /// <summary>The lowest level first.</summary>
    public static Dictionary<int, List<ZVMFierceBossGroupTemplet>> Groups { get; private set; } = [];

    public int Key => FierceBossID;

    /// <summary>
    /// Compares with the fixed limit, not with the levels that the group really has.
    /// </summary>
    public bool IsBossMaxLevel => Level >= MaxBossLevel;

    public static ZVMFierceBossGroupTemplet? Find(int bossId) => ZVMTempletContainer<ZVMFierceBossGroupTemplet>.Find(bossId);

    /// <summary>
    /// Gives null both for an unknown group and for a level that the group lacks.
    /// </summary>
    public static ZVMFierceBossGroupTemplet? GetBossGroupTemplet(int bossGroupId, int level) =>
        Groups.GetValueOrDefault(bossGroupId)?.Find(boss => boss.Level == level);

    public static ZVMFierceBossGroupTemplet? LoadFromLUA(ZVMLua lua)
    {
        // The columns read here have fallbacks and cannot make the row invalid; those in Read are
        // required. The prefab position is text such as "10,20", which becomes (10, 20). Text with
        // fewer than two parts gives the default position, and parts after the second are ignored.
        var row = new ZVMFierceBossGroupTemplet
        {
            StageReqItemID = lua.GetInt32("StageReqItemID", 0),
            StageReqItemCount = lua.GetInt32("StageReqItemCount", 0),
            UI_HellModeCheck = lua.GetBoolean("UI_HellModeCheck", false),
            UI_BossFaceCard = lua.GetString("UI_BossFaceCard", null),
            UI_BossFaceSlot = lua.GetString("UI_BossFaceSlot", null),
            UI_BossTitle = lua.GetString("UI_BossTitle", null),
            UI_BossDesc = lua.GetString("UI_BossDesc", null),
            UI_BossPrefabStrID = lua.GetString("UI_BossPrefabStrID", null),
            UI_BossPrefabPos = lua.GetText("UI_BossPrefabPos").Split(',') is [var x, var y, ..] ? new(Whole(x), Whole(y)) : default,
            UI_BossPrefabScale = lua.GetInt32("UI_BossPrefabScale", 0),
            UI_BossPrefabFlip = lua.GetBoolean("UI_BossPrefabFlip", false),
        };
        // Read runs before the message is put together, so the message can name the group id that
        // was just read.
        return lua.Expect(row.Read(lua), $"[FierceBossGroupTemplet] data is invalid, fierceBossGroupId: {row.FierceBossGroupID}")
            ? row
            : null;

        // A part that is not a whole number counts as 0, so "1.5,20" gives (0, 20). The invariant
        // culture keeps the result the same on every machine.
        static int Whole(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0;
    }

    /// <summary>
    /// Grouping keeps the order of its input, so sorting all rows once by level leaves each group
    /// sorted too.
    /// </summary>
    public static void MakeGroups() => Groups = Values.OrderBy(static boss => boss.Level).ToGroups(static boss => boss.FierceBossGroupID);

    [DropsTables]
    public static void Drop() => Groups = [];

    public static void ValidateGameServerOnly()
    {
        foreach (var boss in Values)
        {
            var (type, ids) = (
                ZVMDungeonManager.GetDungeonTempletBase(boss.DungeonID)?.m_DungeonType,
                $"fierceBossId: {boss.Key}, dungeonId: {boss.DungeonID}"
            );
            ZVMTempletError.Require(type is not null, $"해당 보스의 던전 템플릿이 존재하지 않습니다. {ids}");
            // A null type passes here because the check above has already covered the missing
            // dungeon; otherwise one mistake would be reported twice.
            ZVMTempletError.Require(
                type is null or ZVM_DUNGEON_TYPE.NDT_FIERCE,
                $"해당 던전의 던전 타입이 유효하지 않습니다. {ids}, dungeonType: {type}"
            );
        }
    }

    /// <summary>
    /// At level 2 this looks for level 3 of the same group; at level 3 it gives null without a
    /// search. A gap in the levels also ends the climb, since only Level + 1 is tried.
    /// </summary>
    public bool TryGetNextBossGroupTemplet([NotNullWhen(true)] out ZVMFierceBossGroupTemplet? templet) =>
        (templet = IsBossMaxLevel ? null : GetBossGroupTemplet(FierceBossGroupID, Level + 1)) is not null;

    /// <summary>
    /// An item id of 0 passes without a lookup.
    /// </summary>
    public void Validate() =>
        ZVMTempletError.Require(
            StageReqItemID == 0 || ZVMItemManager.GetItemMiscTempletByID(StageReqItemID) is not null,
            "[FierceBossGroupTemplet] stageReqItemID is invalid"
        );

    /// <summary>
    /// The single &amp; lets every column be read even when an earlier one is missing, so the
    /// fields are filled as far as possible.
    /// </summary>
    bool Read(ZVMLua lua) =>
        lua.GetData("FierceBossID", ref FierceBossID)
        & lua.GetData("FierceBossGroupID", ref FierceBossGroupID)
        & lua.GetData("Level", ref Level)
        & lua.GetData("OperationPower", ref OperationPower)
        & lua.GetData("DungeonID", ref DungeonID)
        & lua.GetData("BCondStrID_1", ref BCondStrID_1)
        & lua.GetData("BCondStrID_2", ref BCondStrID_2)
        & lua.GetData("BasePoint", ref BasePoint)
        & lua.GetData("MaxDamagePoint", ref MaxDamagePoint)
        & lua.GetData("MaxTimePoint", ref MaxTimePoint);
}
