/*
 * Lists the artifacts that are traded in at the end of a dive and the sum they bring. InitUI ties
 * the list cells to m_lstArtifact, and each Open replaces that list, shows the cells from the
 * first one and writes the totals. The background and the close button both lead to Close, and
 * CloseInternal then tells the caller that the popup is done.
 */
namespace Veltrane.Client;

/// <summary>At the end of a dive: the artifacts that are traded in, and what they bring.</summary>
[ScreenLayout("AB_UI_ZVM_UI_WORLD_MAP_DIVE", "ZVM_UI_DIVE_ARTIFACT_EXCHANGE_POPUP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupArtifactExchange : Popup<ZVCPopupArtifactExchange>
{
    /// <summary>
    /// A copy of its own, so the popup does not change if the caller's list is altered or emptied
    /// while it is open.
    /// </summary>
    List<int> m_lstArtifact = [];
    Action? m_dOnClose;

    public PointerTriggers m_etBG = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public Label m_lbArtifactCount = null!;
    public Label m_lbTotalGetItem = null!;
    public Image m_imgTotalGetItemIcon = null!;
    public Label m_lbTotalGetItemCount = null!;
    public FittingPanel m_Panel = null!;
    public LoopingList m_lsrArtifact = null!;
    public ZVCPopupArtifactExchangeSlot m_pfbSlot = null!;

    public override string MenuName => "PopupArtifactExchange";

    public void Open(IEnumerable<int> lstArtifact, int returnItemID, Action? onClose)
    {
        (m_lstArtifact, m_dOnClose) = ([.. lstArtifact], onClose);
        UIOpened();
        m_Panel.Fit(m_lstArtifact.Count);
        m_lsrArtifact.Show(m_lstArtifact.Count, fromFirst: true);
        m_lbArtifactCount.Text = ZVCStringTable.GetString("SI_DP_DIVE_ARTIFACT_COUNT_DESC", m_lstArtifact.Count);
        m_imgTotalGetItemIcon.Sprite = ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(returnItemID);
        // Artifacts without a templet count as 0: prices of 1000 and 500 and one unknown id give
        // 1500, written with a group separator.
        m_lbTotalGetItemCount.Text = $"{m_lstArtifact.Sum(static id => ZVMDiveArtifactTemplet.Find(id)?.ReturnPrice ?? 0):N0}";
        if (ZVMItemManager.GetItemMiscTempletByID(returnItemID) is { } returned)
        {
            m_lbTotalGetItem.Text = ZVCStringTable.GetString("SI_DP_DIVE_ARTIFACT_EXCHANGE_TOTAL_GET_ITEM", returned.GetItemName());
        }
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        // Taken out and cleared before the call, so that the callback runs at most once, even if
        // it opens or closes this popup again.
        var onClose = m_dOnClose;
        m_dOnClose = null;
        onClose?.Invoke();
    }

    protected override void InitUI()
    {
        ZVCUtil.SetEventTriggerDelegate(m_etBG, Close);
        Bind(m_btnClose, Close, HotkeyEventType.Confirm);
        _ = new CellPool<ZVCPopupArtifactExchangeSlot>(
            m_lsrArtifact,
            m_pfbSlot,
            (slot, index) => slot.SetData(m_lstArtifact.ElementAtOrDefault(index)),
            static slot => slot.m_ZVCUISlot.Init()
        );
        m_lsrArtifact.PrepareCells();
    }
}
