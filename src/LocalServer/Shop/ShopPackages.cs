using ClientPacket.Shop;

namespace Veltrane.LocalServer;

/// <summary>Products that go on paying by mail: subscriptions each day, other packages as the player rises or spends.</summary>
sealed class ShopPackages(GameServer server) : Feature(server)
{
    /// <summary>Starts what a product brings over time. Returns the subscription, if it is one.</summary>
    public static ZVMShopSubscriptionData? Begin(Player player, ShopItemTemplet product)
    {
        switch (product.m_PurchaseEventType)
        {
            case PURCHASE_EVENT_REWARD_TYPE.LEVELUP_PACKAGE:
                player.State<LevelUpPackages>().PaidLevels[product.m_ProductID] = 0;
                PayLevels(player);
                break;
            case PURCHASE_EVENT_REWARD_TYPE.CONSUMER_PACKAGE:
                Tell(player, new() { productId = product.m_ProductID });
                break;
        }

        return product.IsSubscribeItem() ? Subscribe(player.User.m_ShopData, product) : null;
    }

    /// <summary>
    /// A letter for each day that has not been paid yet, also for those on which the player was away. The day of the purchase has had its
    /// share with the reply.
    /// </summary>
    public override void OnNewDay(Player player, DateTime lastDay)
    {
        foreach (var subscription in player.User.m_ShopData.subscriptions?.Values.ToList() ?? [])
        {
            if (ShopItemTemplet.Find(subscription.productId) is { } product)
            {
                PayDays(player, subscription, product, lastDay);
            }
        }
    }

    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        if (reward.userExp > 0)
        {
            PayLevels(player);
        }
    }

    public override void OnDeed(Player player, Deed deed)
    {
        if (deed.Kind != ZVM_MISSION_COND.USE_RESOURCE)
        {
            return;
        }

        foreach (var productID in player.User.m_ShopData.histories.Keys)
        {
            if (
                player.User.GetConsumerPackageData(productID, out var data)
                && ConsumerPackageGroupTemplet.Find(PackageID(productID)) is { } package
                && package.RequireItemId == deed.Subject
                && data.rewardedLevel < package.MaxLevel
            )
            {
                Spend(player, data, package, deed.Times);
            }
        }
    }

    static int PackageID(int productID) => ShopItemTemplet.Find(productID)?.m_PurchaseEventValue ?? 0;

    static ZVMShopSubscriptionData Subscribe(ZVMShopData shop, ShopItemTemplet product)
    {
        var now = ServiceTime.UtcNow;
        shop.subscriptions ??= [];
        shop.subscriptions.TryAdd(product.m_ProductID, new() { productId = product.m_ProductID });
        var subscription = shop.subscriptions[product.m_ProductID];
        var days = product.m_PurchaseEventType.ToSucscriptionDays();
        RefusedException.Unless(
            subscription.endDate <= now.AddDays(ZVMCommonConst.SubscriptionBuyCriteriaDate),
            ZVM_ERROR_CODE.NEC_FAIL_LIMITED_SHOP_COUNT_FAIL
        );

        // A renewal has the first of its days paid at once too.
        subscription.rewardCount++;
        if (subscription.endDate > now)
        {
            subscription.endDate = subscription.endDate.AddDays(days - 1);
        }
        else
        {
            (subscription.startDate, subscription.lastUpdateDate) = (now - ZVMShopSubscriptionData.HeadStart, now);
            subscription.endDate = ServiceTime.ToUtcTime(DailyReset.CalcLastReset(ServiceTime.Now)).AddDays(days);
        }

        return new()
        {
            productId = subscription.productId,
            rewardCount = subscription.rewardCount,
            startDate = subscription.startDate + ZVMShopSubscriptionData.HeadStart,
            lastUpdateDate = subscription.lastUpdateDate,
            endDate = subscription.endDate,
        };
    }

    static void PayDays(Player player, ZVMShopSubscriptionData subscription, ShopItemTemplet product, DateTime lastDay)
    {
        var today = DailyReset.CalcLastReset(ServiceTime.Now);
        var paid = DailyReset.CalcLastReset(ServiceTime.FromUtcTime(subscription.lastUpdateDate));
        // One that was bought again after a pause once kept the date from before it.
        paid = paid > lastDay ? paid : lastDay;
        var end = ServiceTime.FromUtcTime(subscription.endDate);
        for (var day = paid.AddDays(1); day <= today && day < end; day = day.AddDays(1))
        {
            (subscription.lastUpdateDate, subscription.rewardCount) = (ServiceTime.ToUtcTime(day), subscription.rewardCount + 1);
            Posts.Deliver(player, product.m_ItemName, "SI_SHOP_DAILY_MAIL_DESC", lasts: null, ShopGoods.Contents(product));
            player.Send(
                new ZVMPacket_SHOP_SUBSCRIPTION_NOT { productId = product.m_ProductID, lastUpdateDate = subscription.lastUpdateDate }
            );
        }
    }

    static void PayLevels(Player player)
    {
        var (paid, level) = (player.State<LevelUpPackages>().PaidLevels, player.User.m_UserLevel);
        foreach (var (productID, paidLevel) in paid.ToList())
        {
            ShopLevelUpPackageGroupTemplet.Find(PackageID(productID))?.GetGroupDatas(paidLevel, level).ForEach(step => Mail(player, step));
            paid[productID] = level;
        }
    }

    static void Spend(Player player, ZVMConsumerPackageData data, ConsumerPackageGroupTemplet package, long spent)
    {
        data.spendCount += spent;
        while (data.rewardedLevel < package.RewardLevel(data.spendCount))
        {
            Mail(player, package.GetRewardData(++data.rewardedLevel)!);
        }

        Tell(player, data);
    }

    static void Tell(Player player, ZVMConsumerPackageData data)
    {
        player.User.UpdateConsumerPackageData(data);
        player.Send(new ZVMPacket_CONSUMER_PACKAGE_UPDATED_NOT { list = [data] });
    }

    static void Mail(Player player, PackageStep step) =>
        Posts.Deliver(player, step.MailTitle, step.MailDesc, lasts: null, step.RewardInfos);
}
