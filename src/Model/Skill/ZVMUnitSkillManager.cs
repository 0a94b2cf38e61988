/*
 * Keeps the skill table in memory and looks skills up by number or by text id. LoadFromLUA drops
 * the old rows and hands each new one to Add, which opens a container for the first row of a skill
 * and puts further levels into it. Lookups go from the id to the container and from there to the
 * level. The overloads that take a unit ask it for the level first.
 */
namespace Veltrane.Model;

public static partial class ZVMUnitSkillManager
{
    static readonly Dictionary<int, ZVMUnitSkillTempletContainer> m_dicSkillTempletContainer = [];
    /// <summary>
    /// Points to the same container objects as the dictionary by number, so a level added through
    /// one is seen through both. The two must be cleared together.
    /// </summary>
    static readonly Dictionary<string, ZVMUnitSkillTempletContainer> m_dicSkillTempletContainerByStrID = [];

    public static bool LoadFromLUA(string filename)
    {
        // Without this, a second load would meet the containers of the first and each level would
        // be reported as a duplicate.
        Drop();
        foreach (
            var templet in ZVMTempletLoader.LoadCommonPath(
                "AB_SCRIPT_UNIT_DATA",
                filename,
                "m_UnitSkillTemplet",
                ZVMUnitSkillTemplet.LoadFromLUA
            )
        )
        {
            Add(templet);
        }

        return true;
    }

    /// <summary>
    /// Rows may come in any order of level, since the container sorts them.
    /// </summary>
    public static void Add(ZVMUnitSkillTemplet templet)
    {
        if (!m_dicSkillTempletContainer.TryGetValue(templet.m_ID, out var container))
        {
            // The first row of an id fixes the text id that later rows are compared with.
            container = new(templet.m_ID, templet.m_strID);
            m_dicSkillTempletContainer.Add(templet.m_ID, container);
            // When two numbers share a text id, the text keeps leading to the first skill. The
            // second stays reachable by its number, and the message names both.
            if (!m_dicSkillTempletContainerByStrID.TryAdd(templet.m_strID, container))
            {
                ZVMTempletError.Add($"[UnitSkill] two skills share {templet.m_strID}: {GetSkillID(templet.m_strID)}, {templet.m_ID}");
            }
        }

        // Catches a later row that repeats a number under another text id. For the row that has
        // just opened the container the two are equal.
        if (container.SkillStrID != templet.m_strID)
        {
            Log.ErrorAndExit($"Skill ID and SkillStrID Mismatch : ID {templet.m_ID}, StrID {templet.m_strID}, level {templet.m_Level}");
        }

        container.AddSkillTemplet(templet);
    }

    [DropsTables]
    public static void Drop()
    {
        m_dicSkillTempletContainer.Clear();
        m_dicSkillTempletContainerByStrID.Clear();
    }

    public static ZVMUnitSkillTempletContainer? GetSkillTempletContainer(int skillID) =>
        m_dicSkillTempletContainer.GetValueOrDefault(skillID);

    public static ZVMUnitSkillTempletContainer? GetSkillTempletContainer(string skillStrID) =>
        m_dicSkillTempletContainerByStrID.GetValueOrDefault(skillStrID);

    /// <summary>
    /// Null both for an unknown skill and for a level without a row; callers cannot tell which from
    /// the result.
    /// </summary>
    public static ZVMUnitSkillTemplet? GetSkillTemplet(int ID, int level) => GetSkillTempletContainer(ID)?.GetSkillTemplet(level);

    public static ZVMUnitSkillTemplet? GetSkillTemplet(string strID, int level) => GetSkillTempletContainer(strID)?.GetSkillTemplet(level);

    /// <summary>
    /// The same lookup as GetSkillTemplet, next to overloads that take the level from a unit.
    /// </summary>
    public static ZVMUnitSkillTemplet? GetUnitSkillTemplet(string strID, int skillLevel) => GetSkillTemplet(strID, skillLevel);

    /// <summary>At the level that the unit has.</summary>
    public static ZVMUnitSkillTemplet? GetUnitSkillTemplet(string strID, ZVMUnitData unitData) =>
        GetSkillTemplet(strID, unitData.GetSkillLevel(strID));

    /// <inheritdoc cref="GetUnitSkillTemplet(string, ZVMUnitData)"/>
    public static ZVMUnitSkillTemplet? GetUnitSkillTemplet(int skillID, ZVMUnitData unitData) =>
        GetUnitSkillTemplet(GetSkillStrID(skillID), unitData);

    /// <summary>The empty text for an unknown skill.</summary>
    public static string GetSkillStrID(int ID)
    {
        if (GetSkillTempletContainer(ID) is { } container)
        {
            return container.SkillStrID;
        }

        // An unknown number is logged here, whereas GetSkillID answers an unknown text without a
        // log.
        Log.Error($"Skill Templet for ID {ID} Not Found");
        return "";
    }

    /// <summary>-1 for an unknown skill.</summary>
    public static int GetSkillID(string strID) => GetSkillTempletContainer(strID)?.SkillID ?? -1;

    /// <summary>Every level of every skill.</summary>
    public static IEnumerable<ZVMUnitSkillTemplet> AllSkillTempletEnumerator() =>
        m_dicSkillTempletContainer.Values.SelectMany(container => container.dicTemplets.Values);

    /// <summary>At the levels that the unit has.</summary>
    public static List<ZVMUnitSkillTemplet> GetUnitAllSkillTemplets(ZVMUnitData? unitData) =>
        unitData is null
            ? []
            :
            [
                .. Enumerable
                    .Range(0, unitData.GetUnitSkillCount())
                    .Select(unitData.GetUnitSkillTempletByIndex)
                    .OfType<ZVMUnitSkillTemplet>(),
            ];
}
