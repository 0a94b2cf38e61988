/*
 * Works out for each group of alarms the moment at which its notification is due. GetCompleteTime
 * picks the rule by group; the private methods read missions, supplies and PvP points from the
 * user's data and answer 0 when there is nothing to wait for.
 */
using static Veltrane.Client.ZVC_GAME_OPTION_ALARM_GROUP;

namespace Veltrane.Client;

/// <summary>When that will be finished which the device notifies of: ticks of UTC, and 0 where nothing is under way.</summary>
static class PushTimes
{
    const int LongAbsenceDays = 10;
    const int PvpChargePoint = 6;

    /// <summary>
    /// Of several craft slots the latest counts, and no slots give 0. The long absence is reckoned
    /// from the server's present time, so each call moves it ten days ahead of that call.
    /// </summary>
    public static long GetCompleteTime(ZVC_GAME_OPTION_ALARM_GROUP type, ZVMUserData user) =>
        type switch
        {
            WORLD_MAP_MISSION_COMPLETE => GetCompleteTimeWorldMission(user),
            RESOURCE_SUPPLY_COMPLETE => GetCompleteTimeAutoSupply(user),
            PVP_POINT_COMPLETE => GetCompleteTimePVPPoint(user),
            CRAFT_COMPLETE => user.m_CraftData.SlotList.Values.Select(static slot => slot.CompleteDate).DefaultIfEmpty().Max(),
            LONG_TERM_NOT_CONNECTED_NOTIFY => ZVCSynchronizedTime.GetServerUTCTime().AddDays(LongAbsenceDays).Ticks,
            _ => 0,
        };

    /// <summary>
    /// Takes the last mission still running. Finished ones are dropped, and a city without a
    /// mission contributes 0, which cannot win over a real time.
    /// </summary>
    static long GetCompleteTimeWorldMission(ZVMUserData user) =>
        user
            .m_WorldmapData.worldMapCityDataMap.Values.Select(static city => city.worldMapMission?.completeTime ?? 0)
            .Where(static time => !ZVCSynchronizedTime.IsFinished(time))
            .DefaultIfEmpty()
            .Max();

    static long GetCompleteTimeAutoSupply(ZVMUserData user)
    {
        var lacking = user.GetZeroduzeCap() - user.m_InventoryData.GetCountMiscItem(ZVMMain.IMI_ZERODUZE);
        // Nothing is due when the supply is full, when no last update is known, or when the level
        // recharges nothing, which would also mean a division by zero below.
        if (
            lacking <= 0
            || user.lastZeroduzeUpdateDate == default
            || ZVCExpManager.GetUserExpTemplet(user) is not { m_RechargeZeroduze: > 0 } level
        )
        {
            return 0;
        }

        // Rounds to the nearest whole charge: 50 lacking at 20 a charge is 2.5, plus 0.5 makes 3.
        // The charges are counted from the last update, not from now.
        var charges = (int)((float)lacking / level.m_RechargeZeroduze + 0.5f);
        return (user.lastZeroduzeUpdateDate + charges * ZVMCommonConst.RECHARGE_TIME).Ticks;
    }

    static long GetCompleteTimePVPPoint(ZVMUserData user)
    {
        var rules = ZVMPvpCommonConst.Instance;
        var lacking = rules.CHARGE_POINT_MAX_COUNT - user.m_InventoryData.GetCountMiscItem(PvpChargePoint);
        // Rounds up, since a partly used charge still takes its whole interval: 5 lacking at 2 a
        // step gives (5 + 2 - 1) / 2 = 3.
        var charges = (lacking + rules.CHARGE_POINT_ONE_STEP - 1) / rules.CHARGE_POINT_ONE_STEP;
        return lacking > 0 ? ZVCPVPManager.GetLastUpdateChargePointTicks() + charges * rules.CHARGE_POINT_REFRESH_INTERVAL_TICKS : 0;
    }
}
