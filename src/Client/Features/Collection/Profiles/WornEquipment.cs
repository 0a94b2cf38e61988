/*
 * Looks up each position's uid in the list of worn pieces, and Fill draws the piece found or an
 * empty slot. The set effects are worked out from the same list.
 */
using static Veltrane.Model.ITEM_EQUIP_POSITION;

namespace Veltrane.Client;

/// <summary>What a unit wore in a match, to look at.</summary>
public sealed class WornEquipment : Component
{
    /// <summary>By position: weapon, defence and the two accessories.</summary>
    public List<ZVCUISlot> m_lstSlot = [];
    public List<Animator> m_lstSetEffect = [];

    public void Init() => m_lstSlot.ForEach(static slot => slot.Init());

    public void SetData(ZVMUnitData unit, List<ZVMEquipItemData> worn)
    {
        Object.SetActive(!GrowthCandidates.IsTrainer(unit));
        // As worn is given, the bag holds these pieces and not the player's own.
        var sets = unit.GetEquipmentSet(ProfileStats.BagOf(worn));
        // The enum value is the index into both lists, so each needs an entry up to IEP_ACC2.
        for (var position = IEP_WEAPON; position <= IEP_ACC2; position++)
        {
            var uid = unit.GetEquipUid(position);
            // A uid of 0 or less matches no piece, and the slot is drawn empty.
            var item = worn.Find(item => uid > 0 && item.m_ItemUid == uid);
            Fill(m_lstSlot[(int)position], item);
            UnitEquipment.ShowSetEffect(m_lstSetEffect[(int)position], ZVMItemManager.IsActiveSetOptionItem(item, sets) ? item : null);
        }

        // Comes after the loop, so that the lock is the last thing set on this slot.
        if (!unit.IsUnlockAccessory2())
        {
            m_lstSlot[(int)IEP_ACC2].SetLock(static (_, _) => Prompts.Say("SI_TOAST_EQUIP_SLOT_ACC2_IS_LOCKED"));
        }
    }

    static void Fill(ZVCUISlot slot, ZVMEquipItemData? item)
    {
        if (item is null)
        {
            slot.SetEmpty();
        }
        else
        {
            slot.SetData(ZVCUISlot.SlotData.MakeEquipData(item), false, true, false, (_, _) => ZVCPopupItemEquipBox.Open(item));
        }
    }
}
