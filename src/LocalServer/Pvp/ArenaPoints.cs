namespace Veltrane.LocalServer;

/// <summary>
/// What matches are paid with and what they bring. Charged points fill up every six hours, those for practice every day, the passes of
/// strategy matches one after another. A match turns charged points into the arena's currency.
/// </summary>
public sealed class ArenaPoints : Feature
{
    public ArenaPoints(GameServer server)
        : base(server) => Change<ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ>(Refresh);

    static ZVMPvpCommonConst Rules => ZVMPvpCommonConst.Instance;

    public override void OnNewPlayer(Player player)
    {
        player.User.m_InventoryData.AddItemMisc(ZVMMain.IMI_ASYNC_PVP_TICKET, Rules.AsyncTicketMaxCount, 0);
        Charge(player);
    }

    /// <summary>The join reply has no field for the time of the last pass.</summary>
    public override void OnJoined(Player player)
    {
        if (player.User.lastAsyncTicketUpdateDate != DateTime.MinValue)
        {
            Tell(player, ZVMMain.IMI_ASYNC_PVP_TICKET, player.User.lastAsyncTicketUpdateDate);
        }
    }

    public override void OnLeft(Player player) => OnTimePassed(player);

    public override void OnTimePassed(Player player)
    {
        var (gain, charged) = TimedRefill.Of(player.Sheet, ZVMMain.IMI_ASYNC_PVP_TICKET, ServiceTime.UtcNow);
        if (charged != player.Sheet.lastAsyncTicketUpdateDate)
        {
            Server.Changes.Make(() =>
            {
                player.User.m_InventoryData.AddItemMisc(ZVMMain.IMI_ASYNC_PVP_TICKET, gain, 0);
                Tell(player, ZVMMain.IMI_ASYNC_PVP_TICKET, charged);
            });
        }
    }

    /// <summary>Within a change. Each double token adds one point to what a match brings, up to twice as much.</summary>
    /// <returns>What the player gains, null for nothing, and what is left of all that was used up.</returns>
    public static (ZVMItemMiscData? Gained, List<ZVMItemMiscData> Left) Turn(Player player, int source, int most)
    {
        Charge(player);
        var (bag, buffs) = (player.User.m_InventoryData, CompanyBuffs.InForce(player.User));
        var points = Math.Min(most, bag.GetCountMiscItem(source));
        List<ZVMItemMiscData> left = [player.Pay(source, points).DeepCopy()];
        if (points == 0)
        {
            return (null, left);
        }

        points += points * ZVCCompanyBuff.GetTotalRatio(buffs, ZVMConst.Buff.BuffType.ALL_PVP_POINT_REWARD) / 100;
        var tokens = source == ZVMMain.IMI_PVP_CHARGE_POINT ? Math.Min(points, bag.GetCountMiscItem(ZVMMain.IMI_PVP_CHARGE_POINT_X2)) : 0;
        if (tokens > 0)
        {
            left.Add(player.Pay(ZVMMain.IMI_PVP_CHARGE_POINT_X2, tokens).DeepCopy());
            points += tokens;
        }

        player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_PVP_POINT, (int)points);
        return (new(ZVMMain.IMI_PVP_POINT, points, 0), left);
    }

    static ZVMPacket_PVP_CHARGE_POINT_REFRESH_ACK Refresh(Player player, ZVMPacket_PVP_CHARGE_POINT_REFRESH_REQ request)
    {
        RefusedException.Unless(
            request.itemId is ZVMMain.IMI_PVP_CHARGE_POINT or ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE,
            ZVM_ERROR_CODE.NEC_FAIL_INVALID_REQUEST
        );
        Charge(player);
        return new()
        {
            itemData = player.User.m_InventoryData.GetItemMisc(request.itemId)?.DeepCopy() ?? new(request.itemId, 0, 0),
            chrageTime = ServiceTime.FromUtcTime(player.User.LastPvpPointChargeTimeUTC),
        };
    }

    /// <summary>
    /// Adds points that have come back; the first time, all of both kinds. Only for requests whose reply tells of them: of those for practice
    /// it may not.
    /// </summary>
    static void Charge(Player player)
    {
        var (user, now, interval) = (player.User, ServiceTime.UtcNow, Rules.ChargePointRefreshInterval);
        var isFirst = user.LastPvpPointChargeTimeUTC == DateTime.MinValue;
        var steps = isFirst ? 0 : (now - user.LastPvpPointChargeTimeUTC).Ticks / interval.Ticks;
        user.LastPvpPointChargeTimeUTC = isFirst ? now : user.LastPvpPointChargeTimeUTC + (interval * steps);
        var step = Rules.CHARGE_POINT_ONE_STEP;
        ZVCCompanyBuff.IncreaseChargePointOfPvpWithBonusRatio(CompanyBuffs.InForce(user), ref step, out _);
        Fill(user, ZVMMain.IMI_PVP_CHARGE_POINT, Rules.CHARGE_POINT_MAX_COUNT, isFirst ? int.MaxValue : steps * step);

        var (practice, today) = (player.State<Practice>(), TimeReset.CalcLastReset(TimeResetType.Day));
        if (practice.FilledOn != today)
        {
            practice.FilledOn = today;
            Fill(user, ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE, Rules.CHARGE_POINT_MAX_COUNT_FOR_PRACTICE, int.MaxValue);
            Tell(player, ZVMMain.IMI_PVP_CHARGE_POINT_FOR_PRACTICE, now);
        }
    }

    static void Fill(ZVMUserData user, int item, int maximum, long most)
    {
        var missing = Math.Max(0, maximum - user.m_InventoryData.GetCountMiscItem(item));
        if (Math.Min(missing, most) is > 0 and var gain)
        {
            user.m_InventoryData.AddItemMisc(item, gain, 0);
        }
    }

    static void Tell(Player player, int item, DateTime charged)
    {
        var held = player.User.m_InventoryData.GetItemMisc(item)?.DeepCopy();
        var notice = new ZVMPacket_CHARGE_ITEM_NOT { lastUpdateDate = charged, itemData = held ?? new(item, 0, 0) };
        player.User.SetUpdateDate(notice);
        // The client counts from it in service time. The smallest date stands for none on its way.
        notice.lastUpdateDate = charged == DateTime.MinValue ? charged : ServiceTime.FromUtcTime(charged);
        player.Send(notice);
    }

    sealed class Practice
    {
        /// <summary>Service time.</summary>
        public DateTime FilledOn { get; set; }
    }
}
