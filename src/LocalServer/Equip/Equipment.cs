/*
 * Answers the requests to wear, lock and dismantle equipment, and renews outdated options when a
 * player joins. Held, PutOn and TakeOff hold the common rules and are also used by EquipPresets,
 * so a change to them affects presets too. They refuse by throwing RefusedException, so their
 * callers need not look at a result.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Wearing, locking and dismantling equipment.</summary>
sealed class Equipment : Feature
{
    /// <summary>Options that changed nothing in a battle, and what pieces roll in their place. Older records may still hold the first.</summary>
    static readonly Dictionary<ZVM_STAT_TYPE, ZVM_STAT_TYPE> replaced = new()
    {
        [ZVM_STAT_TYPE.NST_CRITICAL_RESIST] = ZVM_STAT_TYPE.NST_CRITICAL_DAMAGE_RESIST_RATE,
        [ZVM_STAT_TYPE.NST_SKILL_DAMAGE_REDUCE_RATE] = ZVM_STAT_TYPE.NST_UNIT_TYPE_CORRUPTED_DAMAGE_REDUCE_RATE,
        [ZVM_STAT_TYPE.NST_LONG_RANGE_DAMAGE_REDUCE_RATE] = ZVM_STAT_TYPE.NST_UNIT_TYPE_REPLACER_DAMAGE_REDUCE_RATE,
    };

    public Equipment(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_EQUIP_ITEM_EQUIP_REQ>(Wear);
        Change<ZVMPacket_LOCK_EQUIP_ITEM_REQ>(Lock);
        Change<ZVMPacket_REMOVE_EQUIP_ITEM_REQ>(Dismantle);
    }

    /// <summary>
    /// Rewrites the options in the player's own data, both on his pieces and in a tuning result
    /// still open. None of the replacements is itself replaced, so doing this at each join changes
    /// nothing further.
    /// </summary>
    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        foreach (var stat in player.User.m_InventoryData.EquipItems.Values.SelectMany(static item => item.m_Stat))
        {
            stat.type = Renewed(stat.type);
        }

        if (player.User.m_EquipTuningCandidate is { } rolled)
        {
            (rolled.option1, rolled.option2) = (Renewed(rolled.option1), Renewed(rolled.option2));
        }
    }

    public static ZVMEquipItemData Held(Player player, long uid) =>
        player.User.m_InventoryData.GetItemEquip(uid) ?? throw new RefusedException(NEC_FAIL_INVALID_EQUIP_ITEM);

    /// <summary>Puts a piece that nobody wears into a free place.</summary>
    public static void PutOn(Player player, ZVMUnitData unit, ZVMEquipItemData item, ITEM_EQUIP_POSITION position)
    {
        var (templet, inventory) = (ZVMEquipTemplet.Find(item.m_ItemEquipID)!, player.User.m_InventoryData);
        // Only the second accessory place has to be unlocked; the others are open from the start.
        var isOpen = position != ITEM_EQUIP_POSITION.IEP_ACC2 || unit.IsUnlockAccessory2();
        RefusedException.UnlessOk(templet.CanEquipByUnit(player.User, unit));
        // A place in use is refused, not swapped, so the old piece has to be taken off beforehand.
        RefusedException.Unless(
            templet.IsValidEquipPosition(position) && isOpen && unit.GetEquipUid(position) <= 0,
            NEX_FAIL_CANNOT_EQUIP_ITEM
        );
        // The piece must come off its present wearer first; otherwise two units would claim it.
        RefusedException.Unless(item.m_OwnerUnitUID <= 0, NEC_FAIL_UNIT_EQUIP_ITEM);
        unit.EquipItem(inventory, item.m_ItemUid, out _, position);
        // Judges the set as worn, so it has to come after the piece is put on.
        RefusedException.Unless(!ZVMItemManager.HasSeveralExclusives(unit.EquipItemUids, inventory), NEC_FAIL_EQUIP_PRIVATE);
    }

    public static void TakeOff(Player player, ZVMUnitData unit, ZVMEquipItemData item)
    {
        RefusedException.UnlessOk(ZVMEquipTemplet.Find(item.m_ItemEquipID)!.CanUnEquipByUnit(player.User, unit));
        // UnEquipItem tells by its result whether the piece came off this unit, and a failure
        // becomes a refusal.
        RefusedException.Unless(unit.UnEquipItem(player.User.m_InventoryData, item.m_ItemUid), NEX_FAIL_CANNOT_UNEQUIP_ITEM);
    }

    /// <summary>
    /// A type not in the table comes back as it is, while NST_CRITICAL_RESIST becomes
    /// NST_CRITICAL_DAMAGE_RESIST_RATE.
    /// </summary>
    static ZVM_STAT_TYPE Renewed(ZVM_STAT_TYPE stat) => replaced.GetValueOrDefault(stat, stat);

    static ZVMPacket_EQUIP_ITEM_EQUIP_ACK Wear(Player player, ZVMPacket_EQUIP_ITEM_EQUIP_REQ request)
    {
        var item = Held(player, request.equipItemUID);
        var unit = player.User.m_ArmyData.GetUnitFromUID(request.unitUID) ?? throw new RefusedException(NEC_FAIL_UNIT_NOT_EXIST);
        var reply = new ZVMPacket_EQUIP_ITEM_EQUIP_ACK { unitUID = request.unitUID, equipPosition = request.equipPosition };
        if (request.isEquip)
        {
            PutOn(player, unit, item, request.equipPosition);
            reply.equipItemUID = item.m_ItemUid;
        }
        else
        {
            // The place is looked up from the piece and not taken from the request. This must
            // happen before TakeOff, after which no unit wears it and there is no place to find.
            reply.equipPosition = ZVMItemManager.GetItemEquipPosition(item, player.User.m_ArmyData);
            TakeOff(player, unit, item);
            reply.unequipItemUID = item.m_ItemUid;
        }

        return reply;
    }

    static ZVMPacket_LOCK_EQUIP_ITEM_ACK Lock(Player player, ZVMPacket_LOCK_EQUIP_ITEM_REQ request)
    {
        // Sets the wanted state instead of switching it, so a repeated request does no harm.
        Held(player, request.equipItemUID).m_bLock = request.isLock;
        return new() { equipItemUID = request.equipItemUID, isLock = request.isLock };
    }

    static ZVMPacket_REMOVE_EQUIP_ITEM_ACK Dismantle(Player player, ZVMPacket_REMOVE_EQUIP_ITEM_REQ request)
    {
        var uids = request.removeEquipItemUIDList;
        // A uid named twice would have its piece counted twice in the rewards.
        RefusedException.Unless(uids.Count > 0 && uids.Distinct().Count() == uids.Count, NEC_FAIL_INVALID_REQUEST);
        // The pieces are fetched before they are removed, because the rewards are worked out from
        // them afterwards. One unknown uid refuses the whole request.
        var pieces = uids.ConvertAll(uid => Held(player, uid));
        // Every piece is checked before the first is removed, so a single one that may not go
        // keeps them all.
        pieces.ForEach(static item => RefusedException.UnlessOk(ZVMItemManager.CanRemoveItem(item)));
        player.User.m_InventoryData.RemoveItemEquip(uids);
        var reward = player.Grant(new ZVMRewardData { miscItemDataList = ZVMItemManager.GetRemoveRewards(pieces) });
        return new() { removeEquipItemUIDList = uids, rewardItemDataList = reward.miscItemDataList };
    }
}
