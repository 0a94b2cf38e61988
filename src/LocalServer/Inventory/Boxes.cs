using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Opens what the inventory holds: a random box draws one of its entries, a package gives all, a choice box the one that is named.</summary>
sealed class Boxes : Feature
{
    public Boxes(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ>(Open);
        Change<ZVMPacket_CHOICE_ITEM_USE_REQ>(Choose);
    }

    static ZVMPacket_RANDOM_ITEM_BOX_OPEN_ACK Open(Player player, ZVMPacket_RANDOM_ITEM_BOX_OPEN_REQ request)
    {
        var (box, entries, left) = Take(player, request.itemID, request.count);
        RefusedException.Unless(box.IsPackageItem || box.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_RANDOMBOX, NEC_FAIL_INVALID_ITEM_ID);
        var drawn = Enumerable.Range(0, request.count).SelectMany(_ => box.IsPackageItem ? entries : [Draw(entries)]);
        return new() { costItemData = left, rewardData = player.Grant(Make(player, drawn)) };
    }

    static ZVMPacket_CHOICE_ITEM_USE_ACK Choose(Player player, ZVMPacket_CHOICE_ITEM_USE_REQ request)
    {
        var (box, entries, left) = Take(player, request.itemId, request.count);
        RefusedException.Unless(box.IsChoiceItem(), NEC_FAIL_INVALID_ITEM_ID);
        var entry = entries.Find(one => one.m_RewardID == request.rewardId) ?? throw new RefusedException(NEC_FAIL_INVALID_REQUEST);
        var choosesSet = box.m_ItemMiscSubType == ZVM_ITEM_MISC_SUBTYPE.IMST_EQUIP_CHOICE_SET_OPTION;
        RefusedException.Unless(
            choosesSet ? ZVMEquipTemplet.Find(entry.m_RewardID)?.ValidSetOption(request.setOptionId) == true : request.setOptionId == 0,
            NEC_FAIL_INVALID_REQUEST
        );
        var reward = Make(player, Enumerable.Repeat(entry, request.count));
        reward.equipItemDataList.ForEach(item => item.m_SetOptionId = choosesSet ? request.setOptionId : item.m_SetOptionId);
        return new() { costItemData = left, rewardData = player.Grant(reward) };
    }

    static (ZVMItemMiscTemplet Box, List<ZVMRandomBoxItemTemplet> Entries, ZVMItemMiscData Left) Take(Player player, int itemID, int count)
    {
        RefusedException.Unless(count is > 0 and <= ZVMItemManager.MostBoxesAtOnce, NEC_FAIL_INVALID_ITEM_COUNT);
        return
            ZVMItemMiscTemplet.Find(itemID) is { } box
            && ZVCRandomBoxManager.GetRandomBoxItemTempletList(box.m_RewardGroupID) is { } entries
            ? (box, entries, player.Pay(itemID, count).DeepCopy())
            : throw new RefusedException(NEC_FAIL_INVALID_ITEM_ID);
    }

    static ZVMRandomBoxItemTemplet Draw(List<ZVMRandomBoxItemTemplet> entries)
    {
        var lot = RandomGenerator.Next(entries.Sum(static entry => entry.m_Ratio));
        return entries.First(entry => (lot -= entry.m_Ratio) < 0);
    }

    static ZVMRewardData Make(Player player, IEnumerable<ZVMRandomBoxItemTemplet> entries)
    {
        List<ZVMRewardInfo> promised =
        [
            .. entries.Select(static entry =>
                Grants.Of(
                    entry.m_reward_type,
                    entry.m_RewardID,
                    RandomGenerator.Range(entry.TotalQuantity_Min, entry.TotalQuantity_Max + 1)
                )
            ),
        ];
        Grants.CheckRoom(player.User, promised);
        return Grants.Make(player, promised);
    }
}
