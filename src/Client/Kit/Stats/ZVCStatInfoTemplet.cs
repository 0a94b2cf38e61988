namespace Veltrane.Client;

/// <summary>How the screens explain a stat. Names and descriptions are string keys.</summary>
public sealed class ZVCStatInfoTemplet : IZVMTemplet
{
    static IReadOnlyDictionary<int, List<ZVCStatInfoTemplet>> StatInfoGroups = new Dictionary<int, List<ZVCStatInfoTemplet>>();

    public int index;

    /// <summary>The category, by whose number the stat guide groups its rows.</summary>
    public int Category_Order_List;

    public STAT_TYPE Category_Type;
    public string Stat_Category_Name = "";
    public string Stat_ID = "";
    public ZVM_STAT_TYPE StatType;
    public string Stat_Name = "";

    /// <summary>For a negative value; empty when there is no other name.</summary>
    public string Stat_Negative_Name = "";

    public string Stat_Desc = "";
    public string Stat_Negative_DESC = "";

    /// <summary>The equipment filter offers the stat.</summary>
    public bool UseFilter;

    public bool m_bShowGuide = true;

    public int Key => index;

    public static IReadOnlyCollection<ZVCStatInfoTemplet> Values => ZVMTempletContainer<ZVCStatInfoTemplet>.Values;

    /// <summary>The rows by category, in the order of the table.</summary>
    public static IReadOnlyDictionary<int, List<ZVCStatInfoTemplet>> Groups => StatInfoGroups;

    public static ZVCStatInfoTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVCStatInfoTemplet();
        var complete =
            lua.GetData("index", ref templet.index)
            & lua.GetData("Category_Order_List", ref templet.Category_Order_List)
            & lua.GetData("Category_Type", out templet.Category_Type)
            & lua.GetData("Stat_Category_Name", ref templet.Stat_Category_Name)
            & lua.GetData("Stat_ID", ref templet.Stat_ID)
            & lua.GetData("Stat_ID", out templet.StatType)
            & lua.GetData("Stat_Name", ref templet.Stat_Name)
            & lua.GetData("Stat_Desc", ref templet.Stat_Desc);
        lua.GetData("Stat_Negative_Name", out templet.Stat_Negative_Name, "");
        lua.GetData("Stat_Negative_DESC", out templet.Stat_Negative_DESC, "");
        lua.GetData("UseFilter", out templet.UseFilter, false);
        lua.GetData("m_bShowGuide", out templet.m_bShowGuide, true);
        if (complete)
        {
            return templet;
        }

        Log.ErrorAndExit($"[ZVCStatInfoTemplet] data is invalid, Category_Order_List: {templet.Category_Order_List}");
        return null;
    }

    /// <summary>Rebuilds the groups after the table was loaded.</summary>
    public static void MakeGroups() =>
        StatInfoGroups = Values.GroupBy(templet => templet.Category_Order_List).ToDictionary(group => group.Key, group => group.ToList());

    [DropsTables]
    static void Drop() => StatInfoGroups = new Dictionary<int, List<ZVCStatInfoTemplet>>();
}
