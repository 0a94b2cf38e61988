/*
 * Holds one row of the recall table: which unit or ship can be given back, in which interval, and
 * with which exchange group and item. LoadFromLUA reads the row, and joining then resolves the
 * interval's text id into IntervalTemplet, in Join on the server and in PostJoin everywhere. Find
 * relies on that step having run.
 */
namespace Veltrane.Model;

/// <summary>A unit or ship that may be given back for some time.</summary>
public sealed partial class ZVMRecallTemplet : IZVMTempletEx
{
    string exchangeDateStrId = "";
    int index;
    int unitId;

    public int Key => index;

    public int Index => index;

    /// <summary>Of a ship the first form, before any upgrade.</summary>
    public int UnitId => unitId;

    /// <summary>The units offered in return; ships have none.</summary>
    public int UnitExchangeGroupId { get; private set; }

    public int ItemMiscId { get; private set; }

    public int ItemValue { get; private set; }

    /// <summary>Null until the server's intervals are known.</summary>
    public ZVMIntervalTemplet? IntervalTemplet { get; private set; }

    public static ZVMRecallTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        // These three columns may be absent and then become 0; Validate refuses a zero group for
        // units but does not look at it for ships.
        var templet = new ZVMRecallTemplet
        {
            UnitExchangeGroupId = lua.GetInt32("UnitExchangeGroupID", 0),
            ItemMiscId = lua.GetInt32("ItemMiscID", 0),
            ItemValue = lua.GetInt32("ItemValue", 0),
        };
        // The single & does not stop early, so all three columns are read even after one has
        // failed.
        var complete =
            lua.GetData("Index", ref templet.index)
            & lua.GetData("ExchangeDateStrID", ref templet.exchangeDateStrId)
            & lua.GetData("UnitID", ref templet.unitId);
        if (complete)
        {
            return templet;
        }

        Log.ErrorAndExit("[ZVMRecallTemplet] lua loading failed");
        return null;
    }

    /// <summary>The unit's first entry, in table order, whose time has come.</summary>
    public static ZVMRecallTemplet? Find(int unitId, DateTime serviceTime)
    {
        foreach (var templet in ZVMTempletContainer<ZVMRecallTemplet>.Values)
        {
            if (templet.unitId != unitId)
            {
                continue;
            }

            // An unresolved interval ends the whole search instead of skipping the row, so a later
            // row of the same unit is not tried.
            if (templet.IntervalTemplet is null)
            {
                return null;
            }

            // A unit may have several rows with different intervals; one whose time is not now is
            // passed over.
            if (templet.IntervalTemplet.IsValidTime(serviceTime))
            {
                return templet;
            }
        }

        return null;
    }

    public void Join()
    {
        if (ZVMUtil.IsServer)
        {
            JoinIntervalTemplet();
        }
    }

    /// <summary>
    /// Runs on the server as well, where it repeats the lookup made in Join.
    /// </summary>
    public void PostJoin() => JoinIntervalTemplet();

    void JoinIntervalTemplet()
    {
        IntervalTemplet = ZVMIntervalTemplet.Find(exchangeDateStrId);
        if (IntervalTemplet is not null)
        {
            return;
        }

        // Set before the error is reported, so the property is not left null, which Find would
        // take for not yet joined.
        IntervalTemplet = ZVMIntervalTemplet.Invalid;
        Log.ErrorAndExit($"[ZVMRecallTemplet] interval templet is null, interval str id: {exchangeDateStrId}");
    }
}
