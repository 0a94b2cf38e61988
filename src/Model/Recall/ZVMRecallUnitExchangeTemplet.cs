/*
 * Holds one row of the exchange table, which ties a unit to the group it is offered in. Rows are
 * keyed by their index, so many of them can share a group; GetUnitGroupTemplet gathers these, and
 * ZVMRecallTemplet uses it to check its own group id.
 */
namespace Veltrane.Model;

/// <summary>A unit that is offered in return for a recalled one.</summary>
public sealed partial class ZVMRecallUnitExchangeTemplet : IZVMTemplet
{
    int index;
    int unitExchangeGroupId;
    int unitId;

    public int Key => index;

    public int Index => index;

    public int UnitExchangeGroupId => unitExchangeGroupId;

    public int UnitId => unitId;

    public static ZVMRecallUnitExchangeTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMRecallUnitExchangeTemplet();
        // All three columns are required; a row that lacks one yields null, with no log entry made
        // here.
        var complete =
            lua.GetData("Index", ref templet.index)
            & lua.GetData("UnitExchangeGroupID", ref templet.unitExchangeGroupId)
            & lua.GetData("UnitID", ref templet.unitId);
        return complete ? templet : null;
    }

    /// <summary>The offers of a group in table order, or null when there is no such group.</summary>
    public static IReadOnlyList<ZVMRecallUnitExchangeTemplet>? GetUnitGroupTemplet(int unitExchangeGroupId)
    {
        // Each call goes through all loaded rows and builds a new list.
        var group = ZVMTempletContainer<ZVMRecallUnitExchangeTemplet>
            .Values.Where(templet => templet.unitExchangeGroupId == unitExchangeGroupId)
            .ToList();
        // Callers test for null and need not test for an empty list.
        return group.Count == 0 ? null : group;
    }

    public void Validate()
    {
        if (ZVMUnitTempletBase.Find(unitId) is null)
        {
            Log.ErrorAndExit($"unit id가 유효하지 않습니다. unit id: {unitId}, index: {index}");
        }
    }
}
