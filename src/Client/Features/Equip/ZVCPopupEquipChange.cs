/*
 * Asks the player to confirm a swap of equipment. Open fills both slots, works out the stat
 * differences and only then shows the popup; OK closes it and passes on the caller's action, while
 * Cancel just closes.
 */
namespace Veltrane.Client;

/// <summary>Shows the worn piece beside the one that would replace it, and every stat that would change.</summary>
[ScreenLayout("AB_UI_ZVM_UI_UNIT_CHANGE_POPUP", "ZVM_UI_EQUIP_CHANGE_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupEquipChange : Popup<ZVCPopupEquipChange>
{
    /// <summary>
    /// The row callback reads this by index, so its length and the list's TotalCount have to agree.
    /// </summary>
    List<EquipStatChange> changes = [];
    Action? dOnOK;

    public ZVCUIComStateButton m_cbtnOK = null!;
    public ZVCUIComStateButton m_cbtnCancel = null!;
    public ZVCUIInvenEquipSlot m_slotBefore = null!;
    public ZVCUIInvenEquipSlot m_slotAfter = null!;
    public LoopingList m_ScrollRect = null!;
    public ZVCPopupEquipChangeStatSlot m_pfbStatSlot = null!;
    public SceneObject m_objNoChange = null!;

    public override string MenuName => "장비 변경 확인";

    public void Open(ZVMEquipItemData? beforeZVMEquipItemData, ZVMEquipItemData? afterZVMEquipItemData, Action? onOK)
    {
        // With either piece missing there is nothing to compare: the popup stays shut and onOK is
        // dropped.
        if (beforeZVMEquipItemData is null || afterZVMEquipItemData is null)
        {
            return;
        }

        m_slotBefore.SetData(beforeZVMEquipItemData);
        m_slotAfter.SetData(afterZVMEquipItemData);
        SetChangedStat(beforeZVMEquipItemData, afterZVMEquipItemData);
        dOnOK = onOK;
        UIOpened();
    }

    protected override void InitUI()
    {
        // The lambda reads the field at each call, so rows show the newest list although this is
        // set up once.
        _ = new CellPool<ZVCPopupEquipChangeStatSlot>(m_ScrollRect, m_pfbStatSlot, (row, index) => row.SetData(changes[index]));
        Bind(m_cbtnOK, OnOkButton, HotkeyEventType.Confirm);
        Bind(m_cbtnCancel, Close);
    }

    void OnOkButton() => CloseThen(dOnOK);

    void SetChangedStat(ZVMEquipItemData before, ZVMEquipItemData after)
    {
        // Comes before TotalCount, because rows are filled from this list.
        changes = EquipStatChange.Between(before, after);
        m_objNoChange.SetActive(changes.Count == 0);
        m_ScrollRect.TotalCount = changes.Count;
        m_ScrollRect.JumpTo(0);
    }
}
