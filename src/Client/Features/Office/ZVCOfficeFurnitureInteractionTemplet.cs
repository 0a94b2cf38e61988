namespace Veltrane.Client;

/// <summary>What a unit does with a piece of furniture. The table is read when it is first asked.</summary>
public sealed class ZVCOfficeFurnitureInteractionTemplet(ZVMLua lua) : IZVMTemplet
{
    static ILookup<string, ZVCOfficeFurnitureInteractionTemplet>? m_dicGroup;

    public int IDX;
    public string InteractionGroupID = "";
    public ActType eActType;
    public int ActProbability;
    public ActTargetType eActTargetType;

    public enum ActType
    {
        /// <summary>Of the unit's own accord.</summary>
        Common,

        /// <summary>When the player touches the furniture.</summary>
        Reaction,
    }

    public int Key => IDX;
    public IReadOnlyList<string>? m_hsActTargetGroupID { get; } = lua.GetDataList("ActTargetID", out List<string> ids) ? ids : null;
    public string UnitAni { get; } = lua.GetText("UnitAni");
    public string InteriorAni { get; } = lua.GetText("InteriorAni");

    public static ILookup<string, ZVCOfficeFurnitureInteractionTemplet> LoadFromLua() =>
        m_dicGroup = OfficeActTables
            .Load("INTERIOR", static lua => new ZVCOfficeFurnitureInteractionTemplet(lua), Fill)
            .ToLookup(static row => row.InteractionGroupID);

    public static List<ZVCOfficeFurnitureInteractionTemplet>? GetInteractionTempletList(
        ZVMOfficeInteriorTemplet? interior,
        ActType actType
    ) => interior is null ? null : GetInteractionTempletList(interior.InteractionGroupID, actType);

    public static List<ZVCOfficeFurnitureInteractionTemplet>? GetInteractionTempletList(string group, ActType actType)
    {
        var groups = m_dicGroup ?? LoadFromLua();
        return groups.Contains(group) ? [.. groups[group].Where(row => row.eActType == actType)] : null;
    }

    public bool CheckUnitInteractionCondition(IOfficeCharacter? character) =>
        ZVCOfficeManager.IsActTarget(character, eActTargetType, m_hsActTargetGroupID);

    /// <summary>The one unit or skin that the interaction is shown with, or -1.</summary>
    public int GetFirstExclusiveActTarget()
    {
        foreach (var text in eActTargetType == ActTargetType.Group ? [] : m_hsActTargetGroupID ?? [])
        {
            if (int.TryParse(text, out var id))
            {
                return id;
            }

            Log.Debug($"ZVCOfficeInteractionTemplet {IDX}: Int.Parse failed for id {text}");
        }

        return -1;
    }

    static bool Fill(ZVMLua lua, ZVCOfficeFurnitureInteractionTemplet row) =>
        lua.GetData("IDX", ref row.IDX)
        & lua.GetData("InteractionGroupID", ref row.InteractionGroupID)
        & lua.GetData("ActType", out row.eActType)
        & lua.GetData("ActProbability", ref row.ActProbability)
        & lua.GetData("ActTargetType", out row.eActTargetType);

    [DropsTables]
    static void Drop() => m_dicGroup = null;
}
