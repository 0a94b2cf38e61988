/*
 * Holds one row of the older recall table, found by unit id and not by row index. LoadFromLUA
 * reads the row, and Join then turns the interval's text id into IntervalTemplet, which is null
 * until then. Find does not look at the time, so a caller that cares about the interval has to
 * test it.
 */
namespace Veltrane.Model;

/// <summary>A unit that may be given back, in the older form of the table, which has one entry a unit.</summary>
public sealed partial class ZVMRecallUnitTemplet : IZVMTemplet
{
    string exchangeDateStrId = "";
    int index;
    int unitId;
    int unitExchangeGroupId;
    int itemMiscId;
    int itemValue;

    /// <summary>
    /// Find searches by this value, so it must stay the unit id; Index is only carried along.
    /// </summary>
    public int Key => unitId;

    public int Index => index;

    public int UnitId => unitId;

    public int UnitExchangeGroupId => unitExchangeGroupId;

    public int ItemMiscId => itemMiscId;

    public int ItemValue => itemValue;

    public ZVMIntervalTemplet? IntervalTemplet { get; private set; }

    public static ZVMRecallUnitTemplet? Find(int unitId) => ZVMTempletContainer<ZVMRecallUnitTemplet>.Find(unitId);

    public static ZVMRecallUnitTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // The unit's column is named for a text id but holds the number.
        var templet = new ZVMRecallUnitTemplet();
        // All six columns are required, whereas ZVMRecallTemplet lets the group and item columns
        // default to 0.
        var complete =
            lua.GetData("Index", ref templet.index)
            & lua.GetData("ExchangeDateStrID", ref templet.exchangeDateStrId)
            & lua.GetData("UnitStrID", ref templet.unitId)
            & lua.GetData("UnitExchangeGroupID", ref templet.unitExchangeGroupId)
            & lua.GetData("ItemMiscID", ref templet.itemMiscId)
            & lua.GetData("ItemValue", ref templet.itemValue);
        if (complete)
        {
            return templet;
        }

        // Only a missing column is reported; a row meant for another contents version has already
        // been passed over silently.
        Log.ErrorAndExit("[ZVMRecallUnitTemplet] lua loading failed");
        return null;
    }

    public void Join()
    {
        // When the lookup fails the property stays null, as no substitute is put in its place.
        IntervalTemplet = ZVMIntervalTemplet.Find(exchangeDateStrId);
        if (IntervalTemplet is null)
        {
            Log.ErrorAndExit($"[ZVMRecallUnitTemplet] interval templet is null, interval str id: {exchangeDateStrId}");
        }
    }
}
