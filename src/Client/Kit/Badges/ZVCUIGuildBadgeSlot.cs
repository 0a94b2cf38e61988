/*
 * Shows one selectable part of a badge and reports its id when switched on. SetData stores the id,
 * picks the image that fits the kind of part, and settles lock and visibility. The popup binds the
 * callback and fills in the data before it selects a slot.
 */
namespace Veltrane.Client;

/// <summary>A frame, a mark or a colour to choose.</summary>
public sealed class ZVCUIGuildBadgeSlot : Component
{
    public ZVCUIComToggle m_tgl = null!;
    public Image m_imgColor = null!;
    public Image m_imgFrame = null!;
    public Image m_imgMark = null!;
    public SceneObject m_objLocked = null!;

    public delegate void OnSelectedSlot(int id);

    public int m_slotId { get; private set; }

    public void SetOnSelectedSlot(OnSelectedSlot onSelected) =>
        ZVCUtil.SetToggleValueChangedDelegate(
            m_tgl,
            isOn =>
            {
                // In a group, choosing one slot switches another off, and that change must not
                // count as a choice. The id is read at that moment, so a slot given new data
                // reports the new part.
                if (isOn)
                {
                    onSelected(m_slotId);
                }
            }
        );

    public void SetData(GuildBadgePart part)
    {
        m_slotId = part.ID;
        // The part's type alone decides which image shows; the other two are switched off, as a
        // reused slot may have held another kind.
        m_imgFrame.Object.SetActive(part is ZVMGuildBadgeFrameTemplet);
        m_imgMark.Object.SetActive(part is ZVMGuildBadgeMarkTemplet);
        m_imgColor.Object.SetActive(part is ZVMGuildBadgeColorTemplet);
        switch (part)
        {
            case ZVMGuildBadgeFrameTemplet frame:
                m_imgFrame.Sprite = ZVCUIGuildBadge.SpriteOf(frame.BadgeFrameImg);
                break;
            case ZVMGuildBadgeMarkTemplet mark:
                m_imgMark.Sprite = ZVCUIGuildBadge.SpriteOf(mark.BadgeMarkImg);
                break;
            case ZVMGuildBadgeColorTemplet color:
                m_imgColor.Color = ZVCUtil.GetColor(color.BadgeColorCode);
                break;
        }

        var isLocked = !ZVMContentUnlockManager.IsContentUnlocked(ZVCScenManager.CurrentUserData(), part.UnlockInfo);
        m_objLocked.SetActive(isLocked);
        m_tgl.SetLock(isLocked);
        // Ids of 0 or below never show. A locked part shows only if LockVisible is set, and then
        // with the lock over it and its toggle locked.
        Object.SetActive(part.ID > 0 && (!isLocked || part.LockVisible));
    }
}
