/*
 * Holds one rearmament recipe: the units it leads from and to, the grade, the tag that opens it
 * and the items it costs. LoadFromLua reads plain ids from a row, Join turns them into unit
 * templets, and Validate checks the outcome. The order matters: the three templet properties are
 * null until Join has run, and stay null for an id that no unit has.
 */
namespace Veltrane.Model;

/// <summary>A recipe that turns a unit into the next form of its line.</summary>
public sealed partial class ZVMUnitRearmamentTemplet : IZVMTemplet
{
    public const int MaxRearmGrade = 2;

    /// <summary>
    /// Filled by LoadFromLua; callers see it through the read-only RearmamentUseItems.
    /// </summary>
    readonly List<MiscItemUnit> rearmamentUseItems = [];

    public int rearmId;

    /// <summary>The line's base unit.</summary>
    public int baseUnitId;

    /// <summary>The form that is rearmed.</summary>
    public int rearmTargetUnitId;

    /// <summary>The form that comes out.</summary>
    public int rearmUnitId;

    public string? OpenTag;

    public int Key => rearmId;

    public string RearmStringId { get; private set; } = "";

    public string Color { get; private set; } = "";

    /// <summary>The grade that the unit reaches.</summary>
    public int RearmGrade { get; private set; }

    public IReadOnlyList<MiscItemUnit> RearmamentUseItems => rearmamentUseItems;

    public ZVMUnitTempletBase? BaseUnitTemplet { get; private set; }

    public ZVMUnitTempletBase? FromUnitTemplet { get; private set; }

    public ZVMUnitTempletBase? ToUnitTemplet { get; private set; }

    /// <summary>
    /// Asks the tag manager on each access, so the answer is not fixed at load time.
    /// </summary>
    public bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    public static ZVMUnitRearmamentTemplet? LoadFromLua(ZVMLua lua)
    {
        // A row that fails the version check gives null before any of its columns is read.
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // OpenTag may stay null, while the two texts fall back to an empty string.
        var templet = new ZVMUnitRearmamentTemplet
        {
            rearmId = lua.GetInt32("m_RearmID"),
            RearmStringId = lua.GetString("m_RearmStringID") ?? "",
            OpenTag = lua.GetString("m_OpenTag"),
            Color = lua.GetString("m_RearmColor") ?? "",
            baseUnitId = lua.GetInt32("m_BaseUnitID"),
            rearmTargetUnitId = lua.GetInt32("m_RearmTargetUnitID"),
            rearmUnitId = lua.GetInt32("m_RearmUnitID"),
            RearmGrade = lua.GetInt32("m_RearmGrade"),
        };
        // The {0} in the column names stands for the item's number, up to RearmamentCostItemCount.
        // OfType passes on only MiscItemUnit entries and drops nulls, so the list can be shorter
        // than that count.
        templet.rearmamentUseItems.AddRange(
            MiscItemColumns
                .Load(lua, "m_RearmUseItemID{0}", "m_RearmUseItemValue{0}", ZVMCommonConst.RearmamentCostItemCount)
                .OfType<MiscItemUnit>()
        );
        return templet;
    }

    public void Join()
    {
        BaseUnitTemplet = FindUnit(baseUnitId, nameof(baseUnitId));
        FromUnitTemplet = FindUnit(rearmTargetUnitId, nameof(rearmTargetUnitId));
        ToUnitTemplet = FindUnit(rearmUnitId, nameof(rearmUnitId));
    }

    /// <summary>
    /// Reports an unknown id and returns null rather than stopping, so one Join can report all
    /// three columns. The column name serves only the message.
    /// </summary>
    ZVMUnitTempletBase? FindUnit(int unitId, string column)
    {
        var templet = ZVMUnitTempletBase.Find(unitId);
        if (templet is null)
        {
            ZVMTempletError.Add($"[RearmamentTemple:{rearmId}] 잘못된 {column}:{unitId}");
        }

        return templet;
    }
}
