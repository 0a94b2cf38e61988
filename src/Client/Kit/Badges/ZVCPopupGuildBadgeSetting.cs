/*
 * Lets the player choose frame, mark and their two colours in four rows, with a preview that
 * follows each choice. The whole state is one GuildBadgeInfo: a slot's callback copies it with a
 * single id changed, and Compose stores the copy and redraws the preview. Confirming passes the id
 * of the latest copy to the caller.
 */
namespace Veltrane.Client;

/// <summary>Puts a guild's badge together, part by part.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM", "ZVM_UI_CONSORTIUM_POPUP_MARK_SETTING", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildBadgeSetting : Popup<ZVCPopupGuildBadgeSetting>
{
    OnClose? m_dOnClose;
    GuildBadgeInfo m_GuildBadgeInfo = new();

    public ZVCUIGuildBadge m_BadgeUI = null!;
    public ZVCUIGuildBadgeSlot m_pfbSlot = null!;
    public ZVCUIComToggleGroup m_tglGroupFrame = null!;
    public ZVCUIComToggleGroup m_tglGroupFrameColor = null!;
    public ZVCUIComToggleGroup m_tglGroupMark = null!;
    public ZVCUIComToggleGroup m_tglGroupMarkColor = null!;
    public ZVCUIComStateButton m_btnOK = null!;
    public ZVCUIComStateButton m_btnCancel = null!;

    public delegate void OnClose(long badgeId);

    /// <param name="onClose">Not called where the player cancels.</param>
    public void Open(OnClose? onClose, long badgeId)
    {
        m_dOnClose = onClose;
        var start = new GuildBadgeInfo(badgeId);
        // Comes before the rows are filled, because their callbacks build on m_GuildBadgeInfo.
        // Otherwise a selection made while filling would start from the badge of the last opening.
        Compose(start);
        Object.Show();
        var colors = ZVCGuildManager.m_lstBadgeColorTemplet;
        Fill(m_tglGroupFrame, ZVCGuildManager.m_lstFrameTemplet, start.FrameId, id => Compose(m_GuildBadgeInfo with { FrameId = id }));
        Fill(m_tglGroupFrameColor, colors, start.FrameColorId, id => Compose(m_GuildBadgeInfo with { FrameColorId = id }));
        Fill(m_tglGroupMark, ZVCGuildManager.m_lstMarkTemplet, start.MarkId, id => Compose(m_GuildBadgeInfo with { MarkId = id }));
        Fill(m_tglGroupMarkColor, colors, start.MarkColorId, id => Compose(m_GuildBadgeInfo with { MarkColorId = id }));
        UIOpened();
    }

    protected override void InitUI()
    {
        // The badge is read when the button is pressed, so this one binding serves every opening.
        Bind(m_btnOK, () => CloseThen(() => m_dOnClose?.Invoke(m_GuildBadgeInfo.BadgeId)), HotkeyEventType.Confirm);
        Bind(m_btnCancel, Close);
    }

    void Fill(ZVCUIComToggleGroup row, IEnumerable<GuildBadgePart> parts, int chosen, ZVCUIGuildBadgeSlot.OnSelectedSlot choose)
    {
        // Inactive slots count too, since SetData hides some. Leaving them out would add fresh
        // copies at each opening.
        var slots = row.Object.GetComponentsBelow<ZVCUIGuildBadgeSlot>(withInactive: true);
        foreach (var (i, part) in parts.Index())
        {
            // With 5 slots and 7 parts, five are reused and two copied; the next opening finds all
            // 7.
            var slot = i < slots.Count ? slots[i] : m_pfbSlot.Copy(row.Object);
            slot.m_tgl.SetToggleGroup(row);
            slot.SetOnSelectedSlot(choose);
            slot.SetData(part);
            // Last, because the toggle's callback reports m_slotId, which SetData has only just
            // set.
            slot.m_tgl.Select(part.ID == chosen, bForce: true);
        }
    }

    void Compose(GuildBadgeInfo info)
    {
        m_GuildBadgeInfo = info;
        m_BadgeUI.SetData(info);
    }
}
