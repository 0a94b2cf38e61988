using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Model;

/// <summary>Giving a unit or ship back, once in its recall period, for what its growth cost. Times are UTC.</summary>
public static partial class ZVCRecallManager
{
    public static bool IsValidTime(ZVMRecallTemplet recallTemplet, DateTime utcNow) =>
        recallTemplet.IntervalTemplet is { } period && period.GetStartDateUtc() <= utcNow && utcNow < period.GetEndDateUtc();

    /// <summary>False for a unit that joined during the recall's period: it was taken knowingly.</summary>
    public static bool IsValidRegTime(ZVMRecallTemplet recallTemplet, DateTime regDateUtc) => !IsValidTime(recallTemplet, regDateUtc);

    public static int GetFirstLevelShipID(int shipID)
    {
        var first = shipID;
        for (var id = shipID; ZVMShipBuildTemplet.Find(id) is { } build; id -= ZVMRecallResources.FormDistance)
        {
            first = build.m_ShipID;
        }

        return first;
    }

    /// <summary>All forms of a ship share the entry of the first.</summary>
    public static ZVMRecallTemplet? FindTemplet(ZVMUnitData? unit, DateTime utcNow) =>
        ZVMUnitManager.GetUnitTempletBase(unit) is { } templet
            ? ZVMRecallTemplet.Find(
                templet.IsShip() ? GetFirstLevelShipID(templet.m_UnitID) : templet.m_UnitID,
                ServiceTime.FromUtcTime(utcNow)
            )
            : null;

    public static bool IsRecallTargetUnit(ZVMUserData user, ZVMUnitData? unit, DateTime utcNow) =>
        FindTemplet(unit, utcNow) is { } entry && IsValidRegTime(entry, unit!.m_regDate) && !IsUsedUp(user, entry);

    public static bool IsRecallTargetUnit(ZVMUserData user, int unitID, DateTime utcNow) =>
        ZVMRecallTemplet.Find(unitID, ServiceTime.FromUtcTime(utcNow)) is { } entry && !IsUsedUp(user, entry);

    /// <summary>What the calendar has against the recall.</summary>
    public static ZVM_ERROR_CODE CheckDates(ZVMUserData user, ZVMUnitData unit, ZVMRecallTemplet entry, DateTime utcNow)
    {
        if (IsUsedUp(user, entry))
        {
            return NEC_FAIL_RECALL_ALREADY_USED;
        }

        if (!IsValidTime(entry, utcNow))
        {
            return NEC_FAIL_RECALL_PERIOD_EXPIRED;
        }

        return IsValidRegTime(entry, unit.m_regDate) ? NEC_OK : NEC_FAIL_RECALL_INVALID_ACCQUIRE_TIME;
    }

    /// <summary>Locked, or with a duty somewhere. Equipment is no obstacle: it is taken off first.</summary>
    public static bool IsInUse(ZVMUserData user, ZVMUnitData unit) =>
        unit.m_bLock
        || user.m_ArmyData.IsUnitInAnyDeck(unit.m_UnitUID)
        || user.m_ArmyData.IsShipInAnyDeck(unit.m_UnitUID)
        || user.GetBackgroundUnitIndex(unit.m_UnitUID) >= 0
        || user.m_WorldmapData.worldMapCityDataMap.Values.Any(city => city.leaderUnitUID == unit.m_UnitUID)
        || unit.officeRoomId > 0;

    static bool IsUsedUp(ZVMUserData user, ZVMRecallTemplet entry) =>
        user.m_RecallHistoryData.TryGetValue(entry.UnitId, out var last) && IsValidTime(entry, last.lastUpdateDate);
}
