using static Veltrane.LocalServer.RefusedException;
using static Veltrane.Model.ZVM_CRAFT_SLOT_STATE;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Craft slots. A batch is paid when it starts, and drawn when it is collected.</summary>
sealed class Crafting : Feature
{
    const byte SlotsAtFirst = 2;

    public Crafting(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_CRAFT_UNLOCK_SLOT_REQ>(Unlock);
        Change<ZVMPacket_CRAFT_START_REQ>(Start);
        Change<ZVMPacket_CRAFT_COMPLETE_REQ>(Collect);
        Change<ZVMPacket_CRAFT_INSTANT_COMPLETE_REQ>(Hasten);
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK join)
    {
        while (player.User.m_CraftData.m_dicSlot.Count < SlotsAtFirst)
        {
            AddSlot(player.User.m_CraftData);
        }
    }

    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample != SamplePlayer.Rookie)
        {
            var scarce = ZVMItemMoldTemplet.Values.Where(static mold => !mold.m_bPermanent);
            player.Grant(scarce.Select(static mold => Grants.Of(ZVM_REWARD_TYPE.RT_MOLD, mold.Key, 3)));
        }
    }

    static ZVMCraftSlotData AddSlot(ZVMCraftData craft)
    {
        var slot = new ZVMCraftSlotData { Index = (byte)(craft.m_dicSlot.Count + 1) };
        craft.AddSlotData(slot);
        return slot;
    }

    static ZVMPacket_CRAFT_UNLOCK_SLOT_ACK Unlock(Player player, ZVMPacket_CRAFT_UNLOCK_SLOT_REQ request)
    {
        FactoryDoor.Pass(player, ContentsType.FACTORY_CRAFT);
        var craft = player.User.m_CraftData;
        Unless(craft.m_dicSlot.Count < ZVMCraftData.MAX_CRAFT_SLOT_DATA, NEC_FAIL_CRAFT_SLOT_ALREADY_UNLOCKED_MAX);
        return new()
        {
            costItemDataList = [player.Pay(ZVMMain.IMI_QUARTZ, ZVMConst.Craft.CASH_COST_UNLOCK_SLOT)],
            craftSlotData = AddSlot(craft),
        };
    }

    static ZVMPacket_CRAFT_START_ACK Start(Player player, ZVMPacket_CRAFT_START_REQ request)
    {
        FactoryDoor.Pass(player, ContentsType.FACTORY_CRAFT);
        var (user, count) = (player.User, request.count);
        var slot = SlotOf(player, request.index, NECSS_EMPTY, NEC_FAIL_CRAFT_SLOT_NOT_EMPTY);
        var mold = ZVMItemMoldTemplet.Find(request.moldID);
        Unless(mold is { EnableByTag: true }, NEC_FAIL_CRAFT_NOT_EXIST_MOLD_TEMPLET);
        Unless(!mold.HasDateLimit || mold.IntervalTemplet.IsValidTime(ServiceTime.Now), NEC_FAIL_CREAFT_MOLD_DATE_EXPIRED);
        Unless(count > 0, NEC_FAIL_INVALID_ITEM_COUNT);
        Unless(count <= ZVMConst.Craft.MAX_CRAFT_START_COUNT, NEC_FAIL_CRAFT_EXCEEDED_MAX_START_COUNT);
        Unless(!mold.IsEquipMold || user.m_InventoryData.CanGetMoreEquipItem(1), NEC_FAIL_EQUIP_ITEM_FULL);
        if (!mold.m_bPermanent)
        {
            Unless(user.m_CraftData.GetMoldCount(mold.Key) >= count, NEC_FAIL_CRAFT_NOT_ENOUGH_MOLD);
            user.m_CraftData.DecMoldItem(mold.Key, count);
        }

        (slot.MoldID, slot.Count, slot.CompleteDate) = (mold.Key, count, ServiceTime.UtcNow.AddMinutes(mold.m_Time * count).Ticks);
        return new() { craftSlotData = slot, materialItemDataList = player.Pay(FactoryPrices.OfCraft(user, mold, count)) };
    }

    static ZVMPacket_CRAFT_COMPLETE_ACK Collect(Player player, ZVMPacket_CRAFT_COMPLETE_REQ request)
    {
        var slot = SlotOf(player, request.index, NECSS_COMPLETED, NEC_FAIL_CRAFT_SLOT_NOT_COMPLETED);
        return new() { createdRewardData = Empty(player, slot), craftSlotData = slot };
    }

    static ZVMPacket_CRAFT_INSTANT_COMPLETE_ACK Hasten(Player player, ZVMPacket_CRAFT_INSTANT_COMPLETE_REQ request)
    {
        var slot = SlotOf(player, request.index, NECSS_CREATING_NOW, NEC_FAIL_CRAFT_SLOT_NOT_CREATING);

        // The client adds the reward first, and then takes this count as it stands.
        var made = Empty(player, slot);
        return new()
        {
            createdRewardData = made,
            extraCostItemData = player.Pay(ZVMMain.IMI_ITEM_MISC_MAKE_INSTANT, 1),
            craftSlotData = slot,
        };
    }

    static ZVMCraftSlotData SlotOf(Player player, byte index, ZVM_CRAFT_SLOT_STATE state, ZVM_ERROR_CODE otherwise)
    {
        var slot = player.User.m_CraftData.GetSlotData(index);
        Unless(slot is not null, NEC_FAIL_CRAFT_INVALID_SLOT_INDEX);
        Unless(slot.GetState(ServiceTime.UtcNow) == state, otherwise);
        return slot;
    }

    static ZVMRewardData Empty(Player player, ZVMCraftSlotData slot)
    {
        var mold = ZVMItemMoldTemplet.Find(slot.MoldID);
        Unless(mold is not null, NEC_FAIL_CRAFT_NOT_EXIST_MOLD_TEMPLET);
        var drawn = Draw(mold, slot.Count);
        var pieces = drawn.Where(static one => one.rewardType == ZVM_REWARD_TYPE.RT_EQUIP).Sum(static one => one.Count);
        Unless(pieces == 0 || player.User.m_InventoryData.CanGetMoreEquipItem(pieces), NEC_FAIL_EQUIP_ITEM_FULL);
        var made = Grants.Make(player, drawn);

        // What comes of a scarce mold gets its set in the factory, the first one for free.
        if (!mold.m_bPermanent)
        {
            made.equipItemDataList.ForEach(static piece => piece.m_SetOptionId = 0);
        }

        player.Report(ZVM_MISSION_COND.EQUIP_MAKE, slot.Count, mold.Key);
        (slot.MoldID, slot.Count, slot.CompleteDate) = (0, 0, 0);
        return player.Grant(made);
    }

    static List<ZVMRewardInfo> Draw(ZVMItemMoldTemplet mold, int times)
    {
        var rows = ZVCRandomBoxManager.GetRandomBoxItemTempletList(mold.m_RewardGroupID);
        Unless(rows is not null, NEC_FAIL_CRAFT_NOT_EXIST_MOLD_TEMPLET);
        var lottery = new RatioLottery<ZVMRandomBoxItemTemplet>();
        rows.ForEach(row => lottery.AddCase(row.m_Ratio, row));
        return
        [
            .. Enumerable
                .Range(0, times)
                .Select(_ => lottery.Decide())
                .Select(static row =>
                    Grants.Of(row.m_reward_type, row.m_RewardID, RandomGenerator.Range(row.TotalQuantity_Min, row.TotalQuantity_Max + 1))
                ),
        ];
    }
}
