namespace Veltrane.Model;

/// <summary>A unit offered in return for a recalled one, in the older form of the table, which names units by text.</summary>
public sealed partial class ZVMRecallUnitGroupTemplet : IZVMTemplet
{
    int index;
    int unitExchangeGroupId;
    string unitStrId = "";

    public int Key => index;

    public int Index => index;

    public int UnitExchangeGroupId => unitExchangeGroupId;

    public string UnitStrId => unitStrId;

    public static ZVMRecallUnitGroupTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMRecallUnitGroupTemplet();
        var complete =
            lua.GetData("Index", ref templet.index)
            & lua.GetData("UnitExchangeGroupID", ref templet.unitExchangeGroupId)
            & lua.GetData("UnitStrID", ref templet.unitStrId);
        if (complete)
        {
            return templet;
        }

        Log.ErrorAndExit("[ZVMRecallUnitGroupTemplet] lua loading failed");
        return null;
    }

    /// <summary>The offers of a group in table order, or null when there is no such group.</summary>
    public static IReadOnlyList<ZVMRecallUnitGroupTemplet>? GetUnitGroupTemplet(int unitExchangeGroupId)
    {
        var group = ZVMTempletContainer<ZVMRecallUnitGroupTemplet>
            .Values.Where(templet => templet.unitExchangeGroupId == unitExchangeGroupId)
            .ToList();
        return group.Count == 0 ? null : group;
    }
}
