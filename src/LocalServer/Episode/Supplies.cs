namespace Veltrane.LocalServer;

/// <summary>
/// What entries are paid with comes back by itself: energy with the clock, up to the level's cap, and by mail with each new level; drill
/// tickets and party invitations every day.
/// </summary>
sealed class Supplies(GameServer server) : Feature(server)
{
    static readonly TimeSpan MailLasts = TimeSpan.FromDays(30);

    static IEnumerable<(int ItemId, int Count)> Daily =>
        [
            (ZVMMain.IMI_DAILY_TICKET_A, ZVMMain.MAX_COUNT_NEW_DAILY_TICKET_FREE),
            (ZVMMain.IMI_DAILY_TICKET_B, ZVMMain.MAX_COUNT_NEW_DAILY_TICKET_FREE),
            (ZVMMain.IMI_DAILY_TICKET_C, ZVMMain.MAX_COUNT_NEW_DAILY_TICKET_FREE),
            (ZVMCommonConst.Office.PartyUseItem?.Key ?? 0, ZVMCommonConst.Office.PartyUseItemMaxRefillCount),
        ];

    /// <summary>Only the free ones are filled up; bought ones come on top.</summary>
    public override void OnNewDay(Player player, DateTime lastDay)
    {
        var bag = player.User.m_InventoryData;
        var filled = new List<ZVMItemMiscData>();
        foreach (var (id, count) in Daily.Where(static one => one.ItemId > 0))
        {
            bag.AddItemMisc(id, Math.Max(0, count - (bag.GetItemMisc(id)?.CountFree ?? 0)), 0);
            filled.Add(bag.GetItemMisc(id)!.DeepCopy());
        }

        player.Send(new ZVMPacket_CONTENTS_DAILY_REFRESH_NOT { refreshItemDataList = filled });
    }

    /// <summary>The join reply has no field for the time of the last charge.</summary>
    public override void OnJoined(Player player)
    {
        if (player.User.lastZeroduzeUpdateDate != DateTime.MinValue)
        {
            Tell(player);
        }
    }

    /// <summary>Who spends energy and leaves at once finds it charged on his return.</summary>
    public override void OnLeft(Player player) => OnTimePassed(player);

    public override void OnTimePassed(Player player)
    {
        if (player.State<LevelGifts>().PaidLevel != player.User.m_UserLevel)
        {
            Server.Changes.Make(() => PayLevels(player));
        }

        Charge(player);
    }

    /// <summary>Takes away what the player has of an item above that count.</summary>
    [Command]
    static void Leave(Player player, int itemId, int count) =>
        player.Pay(itemId, Math.Max(0, player.User.m_InventoryData.GetCountMiscItem(itemId) - count));

    /// <summary>Nothing is owed for the level at which a player is first seen.</summary>
    void PayLevels(Player player)
    {
        var (gifts, level) = (player.State<LevelGifts>(), player.User.m_UserLevel);
        if (gifts.PaidLevel > 0)
        {
            Server.Feature<OpeningGifts>().Send(player, gifts.PaidLevel, level);
        }

        var energy = Enumerable
            .Range(gifts.PaidLevel + 1, gifts.PaidLevel > 0 ? Math.Max(0, level - gifts.PaidLevel) : 0)
            .Sum(static reached => ZVMUserExpTemplet.Find(reached)?.m_ZeroduzeLevelupReward ?? 0);
        gifts.PaidLevel = level;
        if (energy > 0)
        {
            var gift = new ZVMRewardInfo
            {
                rewardType = ZVM_REWARD_TYPE.RT_MISC,
                ID = ZVMMain.IMI_ZERODUZE,
                Count = energy,
            };
            Posts.Deliver(player, ZVMConst.UserLevelUp.UserLevelUpPostTitle, ZVMConst.UserLevelUp.UserLevelUpPostDesc, MailLasts, gift);
        }
    }

    void Charge(Player player)
    {
        if (ZVCExpManager.GetUserExpTemplet(player.User) is null)
        {
            return;
        }

        var (gain, charged) = TimedRefill.Of(player.User, ZVMMain.IMI_ZERODUZE, ServiceTime.UtcNow);
        if (charged != player.User.lastZeroduzeUpdateDate)
        {
            Server.Changes.Make(() =>
            {
                player.User.m_InventoryData.AddItemMisc(ZVMMain.IMI_ZERODUZE, gain, 0);
                Tell(player, charged);
            });
        }
    }

    /// <summary>For energy that comes or goes in an answer that does not tell of it.</summary>
    public static void Tell(Player player) => Tell(player, player.User.lastZeroduzeUpdateDate);

    static void Tell(Player player, DateTime charged)
    {
        var held = player.User.m_InventoryData.GetItemMisc(ZVMMain.IMI_ZERODUZE)?.DeepCopy() ?? new(ZVMMain.IMI_ZERODUZE, 0, 0);
        var notice = new ZVMPacket_CHARGE_ITEM_NOT { lastUpdateDate = charged, itemData = held };
        player.User.SetUpdateDate(notice);
        player.Send(notice);
    }

    sealed class LevelGifts
    {
        public int PaidLevel { get; set; }
    }
}
