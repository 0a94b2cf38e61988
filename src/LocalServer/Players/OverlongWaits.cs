namespace Veltrane.LocalServer;

/// <summary>
/// A player's last visit lies ahead of today if the machine's clock was ahead then, or is back now, and nobody can tell which. So what he
/// waits for may come early: no wait is longer than one that begins now. What he owns keeps its end, and his progress stays.
/// </summary>
static class OverlongWaits
{
    /// <summary>Of all that his own record holds. Features see to what they keep beside it.</summary>
    public static void Shorten(Player player)
    {
        var (user, now, tomorrow) = (player.User, ServiceTime.UtcNow, TimeReset.CalcNextResetUtc(TimeResetType.Day));
        ShortenLimits(player, tomorrow);
        ShortenWork(user, now);
        Recharge(user, now);
        user.m_AttendanceData.LastUpdateDate = Earlier(user.m_AttendanceData.LastUpdateDate, now);
        user.m_GuildJoinDisableTime = Earlier(user.m_GuildJoinDisableTime, ServiceTime.Now + ZVMCommonConst.Guild.ExitPenaltyDuration);
    }

    static void ShortenLimits(Player player, DateTime tomorrow)
    {
        var (lobby, shop, post) = (player.Record.Lobby, player.User.m_ShopData, player.User.OfficeData.PostState);
        foreach (var play in player.User.StagePlays)
        {
            // The hunt's is in service time.
            var next = play.stageId == ZVMFierceConst.StageId ? ServiceTime.FromUtcTime(tomorrow) : tomorrow;
            play.nextResetDate = Earlier(play.nextResetDate, next);
        }

        foreach (var history in shop.histories.Values)
        {
            var next = ShopItemTemplet.Find(history.shopId) is { } product ? Shop.NextReset(product) : long.MaxValue;
            history.nextResetDate = Math.Min(history.nextResetDate, next);
        }

        Shop.RenewChains(player);
        shop.randomShop?.nextRefreshDate = Math.Min(shop.randomShop.nextRefreshDate, tomorrow.Ticks);
        lobby.contractState.ForEach(state => state.nextResetDate = Earlier(state.nextResetDate, tomorrow));
        post.nextResetDate = Earlier(post.nextResetDate, ServiceTime.FromUtcTime(tomorrow));
        lobby.privateGuildData.lastDailyResetDate = Earlier(
            lobby.privateGuildData.lastDailyResetDate,
            TimeReset.CalcLastReset(TimeResetType.Day)
        );
    }

    static void ShortenWork(ZVMUserData user, DateTime now)
    {
        foreach (var slot in user.m_CraftData.m_dicSlot.Values)
        {
            if (ZVMItemMoldTemplet.Find(slot.MoldID) is { } mold)
            {
                slot.CompleteDate = Math.Min(slot.CompleteDate, now.AddMinutes(mold.m_Time * slot.Count).Ticks);
            }
        }

        foreach (var city in user.m_WorldmapData.worldMapCityDataMap.Values)
        {
            if (ZVMWorldMapManager.GetMissionTemplet(city.worldMapMission.currentMissionID) is { } mission)
            {
                var end = now.AddMinutes(city.GetMissionMinutes(mission)).Ticks;
                city.worldMapMission.completeTime = Math.Min(city.worldMapMission.completeTime, end);
            }
        }
    }

    /// <summary>What fills up with time does so from now on, if not since earlier.</summary>
    static void Recharge(ZVMUserData user, DateTime now)
    {
        user.SetUpdateDate(
            new() { itemData = new(ZVMMain.IMI_ZERODUZE, 0, 0), lastUpdateDate = Earlier(user.lastZeroduzeUpdateDate, now) }
        );
        user.SetUpdateDate(
            new() { itemData = new(ZVMMain.IMI_ASYNC_PVP_TICKET, 0, 0), lastUpdateDate = Earlier(user.lastAsyncTicketUpdateDate, now) }
        );
        user.LastPvpPointChargeTimeUTC = Earlier(user.LastPvpPointChargeTimeUTC, now);
        foreach (var unit in user.m_ArmyData.m_dicMyUnit.Values.Concat(user.m_ArmyData.m_dicMyTrophy.Values))
        {
            unit.officeGaugeStartTime = Earlier(unit.officeGaugeStartTime, ServiceTime.Now);
        }
    }

    static DateTime Earlier(DateTime one, DateTime other) => one < other ? one : other;
}
