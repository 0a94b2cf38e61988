using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>The month's event: notes each trophy that a player gets, and merges those of one grade into one of the next.</summary>
sealed class Trophies : Feature
{
    /// <summary>The month of which each player has been told.</summary>
    readonly Dictionary<long, DateTime> told = [];

    public Trophies(GameServer server)
        : base(server) => Change<ZVMPacket_EVENT_COLLECTION_MERGE_REQ>(Merge);

    static ZVMEventCollectionIndexTemplet? Running =>
        ZVMEventCollectionIndexTemplet.Values.FirstOrDefault(static row => row.IsOpen && row.IsValidTime(ServiceTime.Now));

    static DateTime Month => Running?.Intervaltemplet!.StartDate ?? default;

    /// <summary>The veteran has trophies to merge, and lacks the best; the hoarder's shelves are full as it is.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Veteran && Running is { } running)
        {
            var details = ZVMEventCollectionTemplet.Find(running.EventCollectionGroupId)!.Details;
            player.Grant(details.Zip([9, 5, 3, 2, 4], static (trophy, count) => Grants.Of(ZVM_REWARD_TYPE.RT_UNIT, trophy.Key, count)));
            var (army, best) = (player.User.m_ArmyData, details[^1].Key);
            army.RemoveUnitList([.. army.GetTrophyListByUnitID(best).Select(static unit => unit.m_UnitUID)]);
            BookOf(player, running).goodsCollection.Remove(best);
        }
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply) =>
        // The join reply is filled from the player's record.
        OpenBook(player);

    /// <summary>Who is signed in when a month ends begins the next one with empty shelves, too.</summary>
    public override void OnTimePassed(Player player)
    {
        if (player.Session is not null && told.GetValueOrDefault(player.Uid) != Month)
        {
            Server.Changes.Make(() =>
            {
                OpenBook(player);
                player.Send(new ZVMPacket_EVENT_COLLECTION_NOT { eventCollectionInfo = player.User.EventCollectionInfo });
            });
        }
    }

    public override void OnGranted(Player player, ZVMRewardData reward)
    {
        if (Running is not { } running || reward.unitDataList.Count == 0)
        {
            return;
        }

        var wanted = WantedBy(running);
        List<int> trophies = [.. reward.unitDataList.Select(static unit => unit.m_UnitID).Where(wanted.Contains)];
        if (trophies.Count > 0)
        {
            var book = BookOf(player, running);
            book.goodsCollection.UnionWith(trophies);
            player.Send(new ZVMPacket_EVENT_COLLECTION_NOT { eventCollectionInfo = book });
        }
    }

    void OpenBook(Player player)
    {
        told[player.Uid] = Month;
        player.User.EventCollectionInfo = Running is { } running ? BookOf(player, running) : null;
    }

    static HashSet<int> WantedBy(ZVMEventCollectionIndexTemplet running) =>
        [.. ZVMEventCollectionTemplet.Find(running.EventCollectionGroupId)?.Details.Select(static trophy => trophy.Key) ?? []];

    /// <summary>The player's record of the running event. A new one begins with the trophies that he owns already.</summary>
    static ZVMEventCollectionInfo BookOf(Player player, ZVMEventCollectionIndexTemplet running)
    {
        var book = player.State<TrophyBook>().Of(running.Key, running.Intervaltemplet!.StartDate);
        if (book.eventId == 0)
        {
            book.eventId = running.Key;
            book.goodsCollection.UnionWith(player.User.m_ArmyData.m_dicMyTrophy.Values.Select(static unit => unit.m_UnitID));
            book.goodsCollection.IntersectWith(WantedBy(running));
        }

        return book;
    }

    static ZVMPacket_EVENT_COLLECTION_MERGE_ACK Merge(Player player, ZVMPacket_EVENT_COLLECTION_MERGE_REQ request)
    {
        var (mergeId, uids) = (request.collectionMergeId, request.consumeTrophyUids);
        RefusedException.Unless(Running?.CollectionMergeId == mergeId, NEC_FAIL_EVENT_COLLECTION_END);
        var recipe =
            ZVMEventCollectionMergeTemplet.Find(mergeId)?.GetRecipeTemplet(request.mergeRecipeGroupId)
            ?? throw new RefusedException(NEC_FAIL_EVENT_COLLECTION_MERGE_RECIPE_TEMPLET);
        RefusedException.Unless(
            uids.Count == recipe.MergeInputValue && uids.Distinct().Count() == uids.Count,
            NEC_FAIL_EVENT_COLLECTION_MERGE_INVALID_INPUT_VALUE
        );
        uids.ForEach(uid => CheckInput(player, uid, mergeId, recipe.MergeInputGradeGroupId));
        player.User.m_ArmyData.RemoveUnitList(uids);
        List<ZVMEventCollectionDetailTemplet> results =
        [
            .. ZVMEventCollectionTemplet
                .DetailsOf(mergeId)
                .Where(trophy => trophy.CollectionGradeGroupId == recipe.MergeOutputGradeGroupId),
        ];
        return new()
        {
            collectionMergeId = mergeId,
            consumeTrophyUids = uids,
            rewardData = player.Grant(
                Enumerable.Range(0, recipe.MergeOutputValue).Select(_ => Grants.Of(ZVM_REWARD_TYPE.RT_UNIT, Draw(results)))
            ),
        };
    }

    static void CheckInput(Player player, long uid, int mergeId, int gradeGroupId)
    {
        var trophy = player.User.m_ArmyData.GetTrophyFromUID(uid) ?? throw new RefusedException(NEC_FAIL_UNIT_NOT_EXIST);
        var detail =
            ZVMEventCollectionTemplet.DetailsOf(mergeId).FirstOrDefault(detail => detail.Key == trophy.m_UnitID)
            ?? throw new RefusedException(NEC_FAIL_EVENT_COLLECTION_MERGE_NOT_IN_COLLECTION_TEMPLET);
        RefusedException.Unless(detail.CollectionGradeGroupId == gradeGroupId, NEC_FAIL_EVENT_COLLECTION_MERGE_INVALID_INPUT_GROUP_ID);
        RefusedException.UnlessOk(ZVMUnitManager.GetCanDeleteUnit(trophy, player.User));
    }

    static int Draw(List<ZVMEventCollectionDetailTemplet> trophies)
    {
        var left = ZVMRandom.Range(0, trophies.Sum(static trophy => trophy.CollectionGoodsRatio));
        return trophies.First(trophy => (left -= trophy.CollectionGoodsRatio) < 0).Key;
    }
}
