using static Veltrane.LocalServer.RefusedException;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>What makes a piece of equipment better for good: enchanting, the sockets of relics, and upgrades.</summary>
sealed class Forging : Feature
{
    public Forging(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_EQUIP_ITEM_ENCHANT_REQ>(Enchant);
        Change<ZVMPacket_EQUIP_OPEN_SOCKET_REQ>(OpenSocket);
        Change<ZVMPacket_EQUIP_UPGRADE_REQ>(Upgrade);
    }

    /// <summary>The core of the first recipe is ready for it, and a relic is enchanted far enough for two of its sockets.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        var pieces = player.User.m_InventoryData.EquipItems.Values;
        if (
            ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Values.FirstOrDefault()
                is not { CoreEquipTemplet: { } core, UpgradeEquipTemplet: { } relic }
            || pieces.FirstOrDefault(piece => piece.m_ItemEquipID == core.Key) is not { } ready
        )
        {
            return;
        }

        (ready.m_Precision, ready.m_Precision2) = (ZVMEquipTuningManager.MAX_PRECISION, ZVMEquipTuningManager.MAX_PRECISION);
        ready.UpgradeEquip(core, core.m_MaxEnchantLevel, 0);
        foreach (var halfDone in pieces.Where(piece => piece.m_ItemEquipID == relic.Key).Take(1))
        {
            (halfDone.m_Precision, halfDone.m_Precision2) = (64, 38);
            halfDone.UpgradeEquip(relic, enchantLevel: 5, 0);
        }
    }

    static ZVMPAcket_EQUIP_ITEM_ENCHANT_ACK Enchant(Player player, ZVMPacket_EQUIP_ITEM_ENCHANT_REQ request)
    {
        var (user, materials) = (player.User, request.consumeEquipItemUIDList);
        var (piece, kind) = Workpiece.Of(player, request.equipItemUID, ContentsType.FACTORY_ENCHANT);
        Unless(piece.m_EnchantLevel < ZVMItemManager.GetMaxEquipEnchantLevel(kind.m_ZVM_ITEM_TIER), NEC_FAIL_EQUIP_ITEM_ENCHANT_MAX);

        // The rule compares credits with the price before discounts, so a lack of them is left to the payment.
        if (ZVMItemManager.CanEnchantItem(user, piece, materials) is not NEC_FAIL_INSUFFICIENT_CREDIT and var answer)
        {
            UnlessOk(answer);
        }

        materials = EquipGrowth.Enough(user.m_InventoryData, piece, materials);
        var feed = EquipGrowth.FeedExp(user.m_InventoryData, materials);
        var left = player.Pay(FactoryPrices.OfEnchant(user, feed));
        (piece.m_EnchantLevel, piece.m_EnchantExp) = EquipGrowth.Enchanted(kind, piece.m_EnchantLevel, piece.m_EnchantExp + feed);
        user.m_InventoryData.RemoveItemEquip(materials);
        player.Report(ZVM_MISSION_COND.EQUIP_ENCHANT, 1, kind.Key);
        return new()
        {
            equipItemUID = piece.m_ItemUid,
            enchantLevel = piece.m_EnchantLevel,
            enchantExp = piece.m_EnchantExp,
            consumeEquipItemUIDList = materials,
            costItemDataList = left,
        };
    }

    static ZVMPacket_EQUIP_OPEN_SOCKET_ACK OpenSocket(Player player, ZVMPacket_EQUIP_OPEN_SOCKET_REQ request)
    {
        var (piece, kind) = Workpiece.Of(player, request.equipUid, ContentsType.FACTORY_HIDDEN_OPTION);
        var index = piece.potentialOption?.OpenedSocketCount ?? 0;
        var choices = ZVMPotentialOptionGroupTemplet.Find(kind.potentialOptionGroupId)?.OptionList;
        Unless(kind.m_bRelic && ZVMPotentialOptionGroupTemplet.EnableByTag && choices is { Count: > 0 }, NEC_FAIL_EQUIP_NOT_RELIC);
        Unless(request.socketIndex == index && index < ZVMEquipTemplet.SocketCount, NEC_FAIL_EQUIP_INVALID_SOCKET_INDEX);
        Unless(ZVMPotentialOptionTemplet.CanOpenSocket(piece, index), NEC_FAIL_EQUIP_NOT_ENOUGH_CHCHANT_LEVEL);
        var option = piece.potentialOption is { } drawn
            ? ZVMPotentialOptionTemplet.Find(drawn.optionKey)
            : choices[RandomGenerator.ArrayIndex(choices.Count)];
        Unless(option is not null, NEC_FAIL_EQUIP_INVALID_POTENTIAL_OPTION_KEY);
        piece.potentialOption ??= new() { optionKey = option.optionKey, statType = option.StatType };
        piece.potentialOption.sockets[index] = option.GenerateSocket(index, RandomGenerator.Next(ZVMEquipTuningManager.MAX_PRECISION + 1));
        return new() { equipItemData = piece, costItemDataList = player.Pay(FactoryPrices.OfSocket(kind, index)) };
    }

    static ZVMPacket_EQUIP_UPGRADE_ACK Upgrade(Player player, ZVMPacket_EQUIP_UPGRADE_REQ request)
    {
        var (core, kind) = Workpiece.Of(player, request.equipUid, ContentsType.FACTORY_UPGRADE);
        var recipe = ZVMItemEquipUpgradeTemplet.Find(kind.Key);
        Unless(recipe is { EnableByTag: true, UpgradeEquipTemplet: not null }, NEC_FAIL_EQUIP_UPGRADE_TEMPLET);
        Unless(ZVMItemManager.CanUpgradeEquipByCoreID(core) == ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE, NEC_FAIL_EQUIP_UPGRADE_CONDITION);
        Unless(request.consumeEquipItemUidList.Count == 0, NEC_FAIL_EQUIP_UPGRADE_MATERIAL);
        var piece = EquipGrowth.Upgraded(core, recipe.UpgradeEquipTemplet);
        player.User.m_InventoryData.UpdateItemEquip(piece);
        return new() { equipItemData = piece, costItemDataList = player.Pay(FactoryPrices.OfUpgrade(recipe)) };
    }
}
