/*
 * Fills the static templet containers with six units, their stat rows and two equip items, and
 * puts a stopped clock in place of the service clock. The constructor adds the units, joins the
 * unit container, clears the errors that the join logs and only then adds the items. Containers
 * and clock are static, so two worlds at once would get in each other's way. A test therefore
 * holds one world and disposes it, which restores the clock and drops the three containers.
 */
namespace Veltrane.Model.Tests;

/// <summary>A small world of units, ships and items, and a clock that stands still. Everything is gone after the test.</summary>
sealed class SmallWorld : IDisposable
{
    public const int Soldier = 1001;
    public const int RearmedSoldier = 1002;
    public const int Ranger = 1003;
    public const int Trophy = 1100;
    public const int Ship = 21050;
    public const int Operator = 3001;
    public const int Rifle = 5001;
    public const int Relic = 5002;

    public static readonly DateTime Now = new(2026, 5, 4, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Field initializers run before the constructor body, so this still catches the clock that was
    /// set before the world replaced it.
    /// </summary>
    readonly IServiceClock clockBefore = ServiceTime.Clock;

    public SmallWorld()
    {
        ServiceTime.Clock = new StoppedClock(Now, TimeSpan.FromHours(9));
        AddUnit(Soldier, ZVM_UNIT_TYPE.NUT_NORMAL, ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER, skills: ["S_ATTACK", "S_SPECIAL", "S_PASSIVE"]);
        AddUnit(RearmedSoldier, ZVM_UNIT_TYPE.NUT_NORMAL, ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER, cost: 4, baseUnit: Soldier);
        AddUnit(Ranger, ZVM_UNIT_TYPE.NUT_NORMAL, ZVM_UNIT_STYLE_TYPE.NUST_COUNTER, cost: 2);
        AddUnit(Trophy, ZVM_UNIT_TYPE.NUT_NORMAL, ZVM_UNIT_STYLE_TYPE.NUST_TRAINER);
        AddUnit(Ship, ZVM_UNIT_TYPE.NUT_SHIP, ZVM_UNIT_STYLE_TYPE.NUST_SHIP_ASSAULT);
        AddUnit(Operator, ZVM_UNIT_TYPE.NUT_OPERATOR, ZVM_UNIT_STYLE_TYPE.NUST_OPERATOR);
        ZVMTempletContainer<ZVMUnitTempletBase>.Join();

        // This world has no unit missions and no levels, which the join reports.
        Log.Errors.Clear();

        Add(
            new ZVMEquipTemplet
            {
                m_ItemEquipID = Rifle,
                m_ZVM_ITEM_TIER = 5,
                m_ZVM_ITEM_GRADE = ZVM_ITEM_GRADE.NIG_SSR,
            }
        );
        Add(
            new ZVMEquipTemplet
            {
                m_ItemEquipID = Relic,
                m_ZVM_ITEM_TIER = 5,
                m_bRelic = true,
            }
        );
    }

    /// <summary>
    /// Created before the constructor body runs, so it already listens when the join reports its
    /// errors.
    /// </summary>
    public LogLines Log { get; } = new();

    public static void Add<T>(T templet, Func<T, string>? text = null)
        where T : class, IZVMTemplet => ZVMTempletContainer<T>.Add(templet, text);

    /// <summary>The three characters have ids that can only be deleted once their tags are open.</summary>
    public static void AllowDeletion() =>
        ZVMOpenTagManager.SetTagList(["TAG_DELETE_TEAM_1001", "TAG_DELETE_TEAM_ZOVIDO", "TAG_DELETE_TEAM_1003"]);

    /// <summary>Levels that each need the same experience.</summary>
    public static ZVMUnitExpTable ExpTable(int levels, int expRequired)
    {
        using var lua = new ZVMLua();
        // Experience is cumulated and starts at zero: three levels at 100 each give 0, 100 and
        // 200.
        lua.DoString($"T = {{}} for i = 1, {levels} do T[i] = {{ m_iLevel = i, m_iExpCumulated = (i - 1) * {expRequired} }} end");
        lua.OpenTable("T");
        var table = new ZVMUnitExpTable(ZVM_UNIT_GRADE.NUG_COUNT, 0, false);
        // Rows are numbered from 1 without gaps, so the first index that does not open ends the
        // loop. Each row is closed again so that the next index is looked up in T.
        for (var i = 1; lua.OpenTable(i); i++)
        {
            table.LoadData(lua);
            lua.CloseTable();
        }

        table.Join();
        return table;
    }

    public void Dispose()
    {
        ServiceTime.Clock = clockBefore;
        ZVMTempletContainer<ZVMUnitTempletBase>.Drop();
        ZVMTempletContainer<ZVMUnitStatTemplet>.Drop();
        ZVMTempletContainer<ZVMEquipTemplet>.Drop();
        Log.Dispose();
    }

    /// <summary>
    /// Adds the stat row and the base row under the same id, with a cost of 3 unless told
    /// otherwise. A base unit other than 0 makes a rearmed unit of grade 1, and null skills become
    /// an empty list.
    /// </summary>
    static void AddUnit(int id, ZVM_UNIT_TYPE type, ZVM_UNIT_STYLE_TYPE style, int cost = 3, int baseUnit = 0, string[]? skills = null)
    {
        Add(new ZVMUnitStatTemplet { m_UnitID = id, m_RespawnCost = cost });
        Add(
            new ZVMUnitTempletBase
            {
                m_UnitID = id,
                m_ZVM_UNIT_TYPE = type,
                m_ZVM_UNIT_STYLE_TYPE = style,
                m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_STRIKER,
                m_ZVM_UNIT_GRADE = ZVM_UNIT_GRADE.NUG_SR,
                m_StarGradeMax = 6,
                m_BaseUnitID = baseUnit,
                m_RearmGrade = baseUnit == 0 ? 0 : 1,
                m_lstSkillStrID = [.. skills ?? []],
            }
        );
    }
}
