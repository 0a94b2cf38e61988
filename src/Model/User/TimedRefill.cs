namespace Veltrane.Model;

/// <summary>
/// Goods that come back by themselves, up to a limit: eternium and the arena's tickets. The clock runs from the first moment below the limit;
/// there it stands, at the smallest date.
/// </summary>
public static class TimedRefill
{
    /// <returns>What has come since the last refill, and when the last of it did.</returns>
    public static (long Gain, DateTime Since) Of(ZVMUserData user, int itemId, DateTime now)
    {
        var arena = ZVMPvpCommonConst.Instance;
        return itemId switch
        {
            ZVMMain.IMI_ZERODUZE when ZVCExpManager.GetUserExpTemplet(user) is { } level => Reckon(
                user.lastZeroduzeUpdateDate,
                level.m_ZeroduzeCap,
                level.m_RechargeZeroduze,
                ZVMCommonConst.RECHARGE_TIME
            ),
            ZVMMain.IMI_ASYNC_PVP_TICKET => Reckon(
                user.lastAsyncTicketUpdateDate,
                arena.AsyncTicketMaxCount,
                arena.AsyncTicketChargeCount,
                arena.AsyncTicketChargeTimeSpan
            ),
            _ => default,
        };

        (long Gain, DateTime Since) Reckon(DateTime since, long limit, long step, TimeSpan span)
        {
            var missing = Math.Max(0, limit - user.m_InventoryData.GetCountMiscItem(itemId));
            var steps = since == DateTime.MinValue ? 0 : Math.Max(0, (now - since).Ticks / span.Ticks);
            var gain = Math.Min(missing, steps * step);
            return (
                gain,
                gain == missing ? DateTime.MinValue
                : since == DateTime.MinValue ? now
                : since + (span * steps)
            );
        }
    }
}
