namespace Veltrane.Client;

/// <summary>Offers the frames that the player owns, each around his own picture. The caller sends the choice.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_BORDER_CHANGE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupProfileFrameChange : Popup<ZVCUIPopupProfileFrameChange>
{
    const int NoFrame = 0;

    public ZVCUISlotProfile m_pfbSlot = null!;
    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnOK = null!;

    Action<int>? dOnSelectFrame;
    int m_selectedFrame;
    int m_ProfileUnitID;
    int m_ProfileSkinID;
    List<int> m_lstFrameItemID = [];

    public override string MenuName => ZVCStringTable.GetString("SI_PF_PROFILE_BORDER_CHANGE");

    public void Open(ZVMCommonProfile profile, Action<int>? onSelect) =>
        Open(profile.mainUnitId, profile.mainUnitSkinId, profile.frameId, onSelect);

    public void Open(int unitID, int skinID, int currentFrameID, Action<int>? onSelect)
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.PROFILE_FRAME))
        {
            return;
        }

        (m_ProfileUnitID, m_ProfileSkinID, m_selectedFrame, dOnSelectFrame) = (unitID, skinID, currentFrameID, onSelect);
        UIOpened();
        m_lstFrameItemID = GetFrameIDList();
        m_LoopScrollRect.TotalCount = m_lstFrameItemID.Count;
        m_LoopScrollRect.JumpTo(0);
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUISlotProfile>(m_LoopScrollRect, m_pfbSlot, ProvideSlotData, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_LoopScrollRect, this);
        ZVCUtil.SetBindFunction(m_csbtnCancel, Close);
        ZVCUtil.SetBindFunction(m_csbtnOK, OnBtnOK);
        ZVCUtil.SetHotkey(m_csbtnOK, HotkeyEventType.Confirm, this);
    }

    static List<int> GetFrameIDList() =>
        [
            NoFrame,
            .. ZVMTempletContainer<ZVMItemMiscTemplet>
                .Values.Where(static item => item.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME && Holdings.Count(item.Key) > 0)
                .Select(static item => item.Key),
        ];

    void ProvideSlotData(ZVCUISlotProfile slot, int index)
    {
        slot.Object.Name = $"Frame{m_lstFrameItemID[index]}";
        slot.SetProfiledata(m_ProfileUnitID, m_ProfileSkinID, m_lstFrameItemID[index], OnSelectSlot);
        slot.SetSelected(m_lstFrameItemID[index] == m_selectedFrame);
        // A frame covers the slot's own mark.
        slot.Object.LocalScale = new(m_lstFrameItemID[index] == m_selectedFrame ? 1.16f : 0.92f);
    }

    void OnSelectSlot(ZVCUISlotProfile slot, int frameID)
    {
        m_selectedFrame = frameID;
        m_LoopScrollRect.Refresh(force: true);
    }

    void OnBtnOK()
    {
        Close();
        dOnSelectFrame?.Invoke(m_selectedFrame);
    }
}
