/*
 * Draws the pieces a unit wears, one slot per position, and runs the box that opens over a tapped
 * piece. SetData stores the unit and UpdateEquipSlots redraws everything from the player's
 * inventory, closing the box on the way. A tap on an empty slot leads to the choice of a piece; a
 * tap on a filled one records its UID, which the box's three buttons then work with. Changes to
 * the whole outfit go through AutoEquip, after IfHome has checked that the unit is free.
 */
using static Veltrane.Model.ITEM_EQUIP_POSITION;

namespace Veltrane.Client;

/// <summary>What a unit wears, with a box for the piece that the player has tapped.</summary>
public sealed class UnitEquipment : Component
{
    ZVMUnitData unit = new();
    bool m_bShowFierceInfo;
    /// <summary>
    /// Keeps its value when the box closes, so it alone does not tell whether a piece is selected;
    /// m_objEquipInfo must be active as well.
    /// </summary>
    long m_LatestSelectedEquipUID;

    /// <summary>By position: weapon, defence and the two accessories.</summary>
    public List<ZVCUISlot> m_lstSlot = [];

    /// <summary>Shown over each slot whose piece completes a set.</summary>
    public List<Animator> m_lstSetEffect = [];
    public ZVCUIComStateButton m_btnEquipAll = null!;
    public ZVCUIComStateButton m_btnUnEquipAll = null!;
    public SceneObject m_objEquipInfo = null!;
    public ZVCUIInvenEquipSlot m_slotEquip = null!;
    public ZVCUIComStateButton m_btnUnEquip = null!;
    public ZVCUIComStateButton m_btnReinforce = null!;
    public ZVCUIComStateButton m_btnChange = null!;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init()
    {
        m_lstSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(m_btnEquipAll, () => IfHome(() => AutoEquip.AddAllEquipItem(unit)));
        ZVCUtil.SetBindFunction(m_btnUnEquipAll, () => IfHome(() => AutoEquip.UnEquipAllItems(unit)));
        ZVCUtil.SetBindFunction(m_btnUnEquip, () => ZVMItemManager.UnEquip(m_LatestSelectedEquipUID));
        ZVCUtil.SetBindFunction(m_btnReinforce, OnClickReinforce);
        ZVCUtil.SetBindFunction(m_btnChange, OnClickChange);
    }

    public void SetData(ZVMUnitData unitData, bool bFierceInfo)
    {
        (unit, m_bShowFierceInfo) = (unitData, bFierceInfo);
        UpdateEquipSlots();
    }

    public void UpdateEquipSlots()
    {
        Object.SetActive(!GrowthCandidates.IsTrainer(unit));
        // The enum value doubles as the index into m_lstSlot and m_lstSetEffect, so both lists
        // need an entry for each position, in enum order.
        for (var position = IEP_WEAPON; position <= IEP_ACC2; position++)
        {
            UpdateEquipItemSlot(position);
        }

        // Comes after the loop, which has just filled this slot like the others, so that the lock
        // has the last word.
        if (!unit.IsUnlockAccessory2())
        {
            m_lstSlot[(int)IEP_ACC2].SetLock(static (_, _) => Prompts.Say("SI_TOAST_EQUIP_SLOT_ACC2_IS_LOCKED"));
        }

        // The redraw may have changed or removed the piece in the box, so the box is closed.
        SetEnableEquipInfo(false);
    }

    public void SetEnableEquipInfo(bool bEnable)
    {
        m_objEquipInfo.SetActive(bEnable);
        // Closing clears the selection on each slot; opening marks the slot whose UID matches the
        // last tap. An empty slot has no such UID.
        m_lstSlot.ForEach(slot => slot.SetSelected(bEnable && slot.GetSlotData()?.UID == m_LatestSelectedEquipUID));
    }

    /// <param name="item">Belongs to a complete set; null for any other.</param>
    internal static void ShowSetEffect(Animator effect, ZVMEquipItemData? item)
    {
        var set = item is null ? null : ZVMItemManager.GetEquipSetOptionTemplet(item.m_SetOptionId);
        // Activated before the trigger is set, so that the animator is there to receive it.
        effect.Object.SetActive(set is not null);
        if (set is not null)
        {
            effect.SetTrigger(set.m_EquipSetIconEffect);
        }
    }

    void UpdateEquipItemSlot(ITEM_EQUIP_POSITION position)
    {
        var slot = m_lstSlot[(int)position];
        var item = User?.m_InventoryData.GetItemEquip(unit.GetEquipUid(position));
        if (item is null)
        {
            slot.SetEmptyMaterial((_, _) => OnClickEmptySlot(position));
        }
        else
        {
            slot.SetData(ZVCUISlot.SlotData.MakeEquipData(item), false, true, false, (_, _) => OpenEquipBoxForChange(item));
        }

        // A piece whose set is incomplete is passed as null, which hides the effect.
        ShowSetEffect(m_lstSetEffect[(int)position], ZVMItemManager.IsActiveSetOptionItem(item) ? item : null);
        var season = ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr();
        // The order of the tests guards the last one: the piece and the season are known to exist
        // before the piece's UID is looked up.
        slot.SetUsedMark(
            m_bShowFierceInfo && item is not null && season?.IsCanAccessFierce() == true && season.IsAlreadyUsedEquip(item.m_ItemUid)
        );
    }

    void OnClickEmptySlot(ITEM_EQUIP_POSITION position)
    {
        SetEnableEquipInfo(false);
        if (unit.isSeized)
        {
            ZVCPopupOKCancel.OpenOKBox(ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED);
        }
        else
        {
            ZVCUtil.ChangeEquip(unit.m_UnitUID, position, null, 0, m_bShowFierceInfo);
        }
    }

    /// <summary>A second tap closes the box.</summary>
    void OpenEquipBoxForChange(ZVMEquipItemData item)
    {
        // Tapping piece A opens the box, and tapping A again closes it. Tapping B while A is shown
        // keeps it open and switches to B, since the UIDs differ.
        var isShown = m_objEquipInfo.ActiveSelf && m_LatestSelectedEquipUID == item.m_ItemUid;
        // Must be stored before SetEnableEquipInfo, which finds the slot to highlight by this UID.
        m_LatestSelectedEquipUID = item.m_ItemUid;
        SetEnableEquipInfo(!isShown);
        m_slotEquip.SetData(item);
    }

    void OnClickChange()
    {
        // Copied, because the callback runs later, when another tap may have changed the field.
        var uid = m_LatestSelectedEquipUID;
        // Slots stand in order of position, so the index of the slot found is the position itself.
        var position = (ITEM_EQUIP_POSITION)m_lstSlot.FindIndex(slot => slot.GetSlotData()?.UID == uid);
        ZVCUtil.ChangeEquip(unit.m_UnitUID, position, (_, _) => ZVMItemManager.UnEquip(uid), uid, m_bShowFierceInfo);
    }

    void OnClickReinforce()
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.BASE_FACTORY))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.BASE_FACTORY);
        }
        else if (ZVMItemManager.CanEnchantItem(User!, m_LatestSelectedEquipUID) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
        }
        else
        {
            SetEnableEquipInfo(false);
            ZVCUIForge.Instance?.Open(ZVCUIForge.ZVC_FORGE_TAB.NFT_ENCHANT, m_LatestSelectedEquipUID);
        }
    }

    /// <summary>Whose squad is away keeps what they wear.</summary>
    void IfHome(Action change)
    {
        // Guards the two buttons that change the whole outfit. It is asked at the tap, because the
        // unit's state can change while the screen is open.
        if (ZVMUnitManager.IsUnitBusy(User!, unit, ignoreWorldmapState: true) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
        {
            ZVCPopupMessageManager.AddPopupMessage(refusal);
        }
        else
        {
            change();
        }
    }
}
