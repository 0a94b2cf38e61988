/*
 * Fills a unit's empty equipment positions, or clears the worn ones, by sending one equip request
 * per position. AddAllEquipItem walks the positions in order: Unused lists the loose pieces of the
 * unit's style, and IsOwn picks out those made for this very unit. Since no reply is awaited
 * between positions, the loop itself remembers which pieces it has handed out and whether an
 * accessory of the unit's own is taken.
 */
using static Veltrane.Client.ZVCEquipSortSystem;
using static Veltrane.Model.ITEM_EQUIP_POSITION;

namespace Veltrane.Client;

/// <summary>Dresses and undresses a unit in one go. The requests leave together, without waiting for each other's replies.</summary>
static class AutoEquip
{
    /// <summary>
    /// The accessories must stay last, because positions[2..] picks them out.
    /// </summary>
    static readonly ITEM_EQUIP_POSITION[] positions = [IEP_WEAPON, IEP_DEFENCE, IEP_ACC, IEP_ACC2];

    /// <summary>The best unused piece for each empty position. The unit's own pieces come first, but only one such accessory.</summary>
    public static void AddAllEquipItem(ZVMUnitData unit)
    {
        if (Array.TrueForAll(positions, position => unit.GetEquipUid(position) > 0))
        {
            Prompts.Tell("SI_PF_EQUIP_ALREADY_FULL_EQUIPMENT");
            return;
        }

        // A unit whose style is none of the three in StyleFilter is left as it is, without a
        // message.
        if (ZVCScenManager.CurrentUserData() is not { } user || StyleFilter(unit) is not { } style)
        {
            return;
        }

        var accessories = positions[2..].Select(position => user.m_InventoryData.GetItemEquip(unit.GetEquipUid(position)));
        // An own accessory that is already worn counts towards the limit of one.
        var hasOwnAccessory = accessories.Any(item => IsOwn(item, unit));
        HashSet<long> chosen = [];
        foreach (
            var position in positions.Where(position =>
                unit.GetEquipUid(position) <= 0 && (position != IEP_ACC2 || unit.IsUnlockAccessory2())
            )
        )
        {
            var isAccessory = position >= IEP_ACC;
            // A piece requested for the first accessory position may still be listed as unused for
            // the second, so the pieces already chosen are taken out here.
            var unused = Unused(user, unit, style, position).FindAll(item => !chosen.Contains(item.m_ItemUid));
            var own = isAccessory && hasOwnAccessory ? null : unused.Find(item => IsOwn(item, unit));
            // The fallback takes the first piece in sort order that is private to nobody. A piece
            // without a templet yields null, not false, and is passed over.
            if ((own ?? unused.Find(static item => Templet(item)?.IsPrivateEquip() == false)) is { } best)
            {
                // With both accessory positions empty and two own accessories at hand, the first
                // position takes one of them and the second gets a piece that is not private.
                hasOwnAccessory |= isAccessory && own is not null;
                chosen.Add(best.m_ItemUid);
                ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_EQUIP_REQ(true, unit.m_UnitUID, best.m_ItemUid, position);
            }
        }

        if (chosen.Count == 0)
        {
            Prompts.Say("SI_TOAST_EQUIP_NOTHING_FITS");
        }
    }

    /// <returns>How many replies will come.</returns>
    public static int UnEquipAllItems(ZVMUnitData unit)
    {
        // Collected before anything is sent, so the count returned matches the requests.
        var worn = Array.FindAll(positions, position => unit.GetEquipUid(position) > 0);
        foreach (var position in worn)
        {
            ZVCPacketSender.Send_ZVMPacket_EQUIP_ITEM_EQUIP_REQ(false, unit.m_UnitUID, unit.GetEquipUid(position), position);
        }

        return worn.Length;
    }

    static ZVMEquipTemplet? Templet(ZVMEquipItemData? item) => item is null ? null : ZVMItemManager.GetEquipTemplet(item.m_ItemEquipID);

    static bool IsOwn(ZVMEquipItemData? item, ZVMUnitData unit) =>
        Templet(item) is { } templet && templet.IsPrivateEquip() && templet.IsPrivateEquipForUnit(unit.m_UnitID);

    static eFilterOption? StyleFilter(ZVMUnitData unit) =>
        ZVMUnitManager.GetUnitTempletBase(unit)?.m_ZVM_UNIT_STYLE_TYPE switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_COUNTER => eFilterOption.Equip_Counter,
            ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER => eFilterOption.Equip_Soldier,
            ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC => eFilterOption.Equip_Mechanic,
            _ => null,
        };

    static List<ZVMEquipItemData> Unused(ZVMUserData user, ZVMUnitData unit, eFilterOption style, ITEM_EQUIP_POSITION position)
    {
        // Both accessory positions ask for the same kind, which is why their lists can overlap.
        var kind = position switch
        {
            IEP_WEAPON => eFilterOption.Equip_Weapon,
            IEP_DEFENCE => eFilterOption.Equip_Armor,
            _ => eFilterOption.Equip_Acc,
        };
        var options = new EquipListOptions
        {
            setFilterOption = [eFilterOption.Equip_Unused, style, kind],
            lstSortOption = GetDefaultSortOption(ZVCPopupEquipSort.SORT_OPEN_TYPE.OPTION_WEIGHT),
            bPushBackUnselectable = true,
            OwnerUnitID = unit.m_UnitID,
        };
        return new ZVCEquipSortSystem(user, options).SortedEquipList;
    }
}
