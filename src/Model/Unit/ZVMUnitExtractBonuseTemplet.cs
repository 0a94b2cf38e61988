namespace Veltrane.Model;

/// <summary>The items that come with the extraction of a unit, one of them drawn by weight.</summary>
public sealed partial class ZVMUnitExtractBonuseTemplet
{
    const string FileName = "LUA_EXTRACT_BONUS_TEMPLET";
    const string TableName = "ECTRACT_BONUS_TEMPLET";

    readonly RatioLottery<MiscItemUnit> lottery = new();
    readonly List<(int Ratio, MiscItemUnit Item)> ItemData = [];

    /// <summary>Null until the first load; each load makes a new one.</summary>
    public static ZVMUnitExtractBonuseTemplet? Instance { get; private set; }

    public IEnumerable<MiscItemUnit> Items => lottery.CaseValues;

    /// <summary>For display. Weights are shown as hundredths of a percent.</summary>
    public IReadOnlyList<(int Ratio, MiscItemUnit Item)> Datas => ItemData;

    public static void LoadFromLua()
    {
        Instance = new();
        using var lua = new ZVMLua();
        if (!lua.LoadCommonPath("AB_SCRIPT", FileName, bAddCompiledLuaPostFix: true) || !lua.OpenTable(TableName))
        {
            ZVMTempletError.Add($"[ExtractTemplet] loading file failed. fileName:{FileName} tablName:{TableName}");
            return;
        }

        // The first row that the contents tags exclude ends the list, so that it is the same as the server's.
        var goesOn = true;
        for (var row = 1; goesOn && lua.ReadRow(row, ReadOpen); row++) { }

        void ReadOpen(ZVMLua open) => goesOn = ZVMContentsVersionManager.CheckContentsVersion(open) && Instance!.TryAdd(open);
    }

    public MiscItemUnit GetRandom() => lottery.Decide();

    public void Join()
    {
        foreach (var item in Items)
        {
            item.Join();
        }
    }

    /// <summary>False when the row's weight is impossible, which ends the list.</summary>
    bool TryAdd(ZVMLua lua)
    {
        var itemId = lua.GetInt32("m_ExtractBonusItemID");
        var count = lua.GetInt32("m_ExtractBonusItemCount");
        var ratio = lua.GetInt32("m_Ratio");
        if (ratio < 0)
        {
            ZVMTempletError.Add($"invalid ratio data. ratio:{ratio} filename:{lua.Place}");
            return false;
        }

        if (lua.IsWholeRow)
        {
            lottery.AddCase(ratio, new(itemId, count));
            ItemData.Add((ratio, new(itemId, count)));
        }

        return true;
    }
}
