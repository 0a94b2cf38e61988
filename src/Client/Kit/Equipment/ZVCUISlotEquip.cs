/*
 * Shows an owned piece as a cell of a list and passes clicks to a listener along with the piece.
 * SetData draws the cell through the inherited SetEquipData and then adds its own marks; SetEmpty
 * and SetEmptyMaterial draw the cells that stand for no choice. The listener and the rule about
 * pieces at their highest level are stored together, and OnSelectedItemSlotImpl reads both at the
 * click. TurnOffExtraUI hides the marks, some of which SetData can only turn on.
 */
using static Veltrane.Client.ZVCUIInvenEquipSlot;

namespace Veltrane.Client;

/// <summary>One owned piece of equipment in a list, with who wears it and whether it is locked or chosen.</summary>
public sealed class ZVCUISlotEquip : ZVCUISlot
{
    /// <summary>
    /// The data is null when the slot holds no piece, so a listener has to allow for that.
    /// </summary>
    public delegate void OnSelectedEquipSlot(ZVCUISlotEquip slot, ZVMEquipItemData? data);

    OnSelectedEquipSlot? m_OnSelectedSlot;
    ZVMEquipItemData? m_cZVMEquipItemData;
    /// <summary>
    /// Set by SetSlotState alone; drawing another piece with SetData does not change it.
    /// </summary>
    EQUIP_SLOT_STATE m_EQUIP_SLOT_STATE;

    /// <summary>A piece at its highest level refuses the click.</summary>
    bool m_bLockMaxItem;

    public SceneObject? m_objPresetTag;
    public SceneObject? m_objLock;
    public SceneObject? m_objSelectLock;
    public SceneObject? m_objSelectDelete;
    public SceneObject? m_objEquipEmpty;
    public SceneObject? m_objUsedUnit;
    public Image? m_imgUsedUnit;
    public SceneObject? m_ZVM_UI_ITEM_EQUIP_FIERCE_BATTLE;
    public Label? m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE_TEXT;
    public SceneObject? m_objMessage;
    public Label? m_lbMessage;

    /// <summary>A slot of its own, hidden until it is shown.</summary>
    public static new ZVCUISlotEquip? GetNewInstance(SceneObject? parent) => GetNewInstance<ZVCUISlotEquip>("AB_ICON_SLOT_EQUIP", parent);

    public ZVMEquipItemData? GetZVMEquipItemData() => m_cZVMEquipItemData;

    public ZVMEquipTemplet? GetZVMEquipTemplet() => m_cZVMEquipItemData?.Templet;

    public EQUIP_SLOT_STATE Get_EQUIP_SLOT_STATE() => m_EQUIP_SLOT_STATE;

    public long GetEquipItemUID() => m_cZVMEquipItemData?.m_ItemUid ?? 0;

    public void SetData(
        ZVMEquipItemData? cZVMEquipItemData,
        OnSelectedEquipSlot? selectedSlot = null,
        bool lockMaxItem = false,
        bool bShowFierceInfo = false,
        bool bPresetContained = false
    )
    {
        // Null leaves the slot as it is, with its piece, marks and listener.
        if (cZVMEquipItemData is not { } item)
        {
            return;
        }

        m_cZVMEquipItemData = item;
        SetEquipData(SlotData.MakeEquipData(item), bShowName: false, bShowLevel: true, bEnableLayoutElement: true, null);
        // With a null listener, lockMaxItem is ignored too, and the earlier pair stays in force.
        SetOnSelectedEquipSlot(selectedSlot, lockMaxItem);
        ZVCUtil.SetGameobjectActive(m_objLock, item.m_bLock);
        ZVCUtil.SetGameobjectActive(m_objPresetTag, bPresetContained);
        // The mark is only turned on here. For a piece without a wearer, hiding it is left to
        // TurnOffExtraUI.
        if (item.WearerTemplet is { } wearer)
        {
            m_objUsedUnit?.Show();
            ZVCUtil.SetImageSprite(m_imgUsedUnit, ZVCResourceUtility.GetOrLoadMinimapFaceIcon(wearer));
        }

        if (bShowFierceInfo)
        {
            ShowUseAgainstOtherBoss(item.m_ItemUid);
        }
    }

    /// <summary>The cell that stands for wearing nothing; it shows the piece that would come off.</summary>
    public void SetEmpty(OnSelectedEquipSlot? selectedSlot, ZVMEquipItemData? cZVMEquipItemData)
    {
        SetEmpty();
        // SetData ignores null, so without this line a cell with nothing to take off would still
        // hand the listener the piece it held before.
        m_cZVMEquipItemData = null;
        SetData(cZVMEquipItemData);
        // SetData above got no listener, so it is set here, with lockMaxItem false: a piece at its
        // highest level can still be clicked to take it off.
        SetOnSelectedEquipSlot(selectedSlot);
        m_objEquipEmpty?.Show();
    }

    public void SetEmptyMaterial(OnSelectedEquipSlot? selectedSlot)
    {
        // The argument's name matters. It picks the inherited overload; a bare null would fit this
        // very method, which would then call itself without end.
        SetEmptyMaterial(onClick: null);
        SetOnSelectedEquipSlot(selectedSlot);
    }

    /// <summary>Without a listener the last one stays.</summary>
    public void SetOnSelectedEquipSlot(OnSelectedEquipSlot? selectedSlot, bool lockMaxItem = false)
    {
        if (selectedSlot is not null)
        {
            (m_OnSelectedSlot, m_bLockMaxItem) = (selectedSlot, lockMaxItem);
            // The button always gets the same handler, which looks up the listener at the click. A
            // later change of listener or piece therefore needs no other handler.
            ZVCUtil.SetBindFunction(m_cbtnButton, OnSelectedItemSlotImpl);
        }
    }

    /// <summary>
    /// Text and colour are set even when the message is hidden.
    /// </summary>
    public void SetSlotMessage(bool bValue, string message, Color messageColor)
    {
        ZVCUtil.SetGameobjectActive(m_objMessage, bValue);
        ZVCUtil.SetLabelText(m_lbMessage, message);
        ZVCUtil.SetLabelTextColor(m_lbMessage, messageColor);
    }

    /// <summary>
    /// The two marks exclude each other: ESS_DELETE removes the selection, ESS_SELECTED removes the
    /// delete mark, and ESS_NONE clears both.
    /// </summary>
    public void SetSlotState(EQUIP_SLOT_STATE eEQUIP_SLOT_STATE)
    {
        m_EQUIP_SLOT_STATE = eEQUIP_SLOT_STATE;
        SetSelected(eEQUIP_SLOT_STATE == EQUIP_SLOT_STATE.ESS_SELECTED);
        ZVCUtil.SetGameobjectActive(m_objSelectDelete, eEQUIP_SLOT_STATE == EQUIP_SLOT_STATE.ESS_DELETE);
    }

    /// <param name="bBig">The list is about locking now.</param>
    public void SetLock(bool bLock, bool bBig)
    {
        ZVCUtil.SetGameobjectActive(m_objLock, bLock);
        // The second mark needs both flags: a locked piece has it only while bBig is true, an
        // unlocked one not at all.
        ZVCUtil.SetGameobjectActive(m_objSelectLock, bLock && bBig);
    }

    /// <summary>
    /// UPGRADABLE hides the message; any other state shows its reason in the harm colour.
    /// </summary>
    public void SetUpgradeSlotState(ZVC_EQUIP_UPGRADE_STATE state) =>
        SetSlotMessage(state != ZVC_EQUIP_UPGRADE_STATE.UPGRADABLE, ZVCUtilString.GetEquipUpgradeStateString(state), Palette.Harm);

    /// <summary>
    /// A mark added to this class belongs in this list too, or it could stay on when the slot is
    /// used for another piece. Marks that a layout lacks are null and are skipped.
    /// </summary>
    public override void TurnOffExtraUI()
    {
        base.TurnOffExtraUI();
        ReadOnlySpan<SceneObject?> marks =
        [
            m_ZVM_UI_ITEM_EQUIP_FIERCE_BATTLE,
            m_objUsedUnit,
            m_objSelectDelete,
            m_objPresetTag,
            m_objLock,
            m_objSelectLock,
            m_objEquipEmpty,
            m_objMessage,
        ];
        foreach (var mark in marks)
        {
            mark?.Hide();
        }
    }

    /// <summary>
    /// Does nothing unless the manager exists, the player has access to the fierce battle and the
    /// piece is already used there. The text names the boss it was used against.
    /// </summary>
    void ShowUseAgainstOtherBoss(long uid)
    {
        if (
            ZVCScenManager.GetScenManager()?.GetZVCFierceBattleSupportDataMgr() is { } fierce
            && fierce.IsCanAccessFierce()
            && fierce.IsAlreadyUsedEquip(uid)
        )
        {
            m_ZVM_UI_ITEM_EQUIP_FIERCE_BATTLE?.Show();
            ZVCUtil.SetLabelText(
                m_ZVM_UI_UNIT_SELECT_LIST_FIERCE_BATTLE_TEXT,
                ZVCStringTable.GetString(
                    "SI_PF_FIERCE_UNIT_SLOT_ALREADY_USED_OTHER_BOSS_GROUP_DESC_01",
                    fierce.GetBossNameInBattleEquip(uid)
                )
            );
        }
    }

    void OnSelectedItemSlotImpl()
    {
        // At a highest level of 10, a piece at 10 is refused with a message and one at 9 goes
        // through. With no piece or no template there is no level to compare, so the listener is
        // called.
        if (
            m_bLockMaxItem
            && m_cZVMEquipItemData is { Templet: { } templet } item
            && item.m_EnchantLevel >= ZVMItemManager.GetMaxEquipEnchantLevel(templet.m_ZVM_ITEM_TIER)
        )
        {
            Prompts.Say("NEC_FAIL_EQUIP_ITEM_ENCHANT_MAX");
        }
        else
        {
            m_OnSelectedSlot?.Invoke(this, m_cZVMEquipItemData);
        }
    }
}
