/*
 * Fills one row with the icon of an item, the amount needed and the amount held, and colours it
 * when too few are held. Init must run before the first SetItem, as it prepares the slot and
 * records the label's normal colour. SetItem then writes the needed amount alone or, with
 * bQuantityCheck, both amounts into m_lbRequireCount.
 */
namespace Veltrane.Client;

/// <summary>One item that an action needs, marked where the player has too few.</summary>
public sealed class ZVCUIComItemRequire : Component
{
    public enum InsufficientMarking
    {
        REQUIRE_COUNT,
        MY_COUNT,
    }

    Color m_colTextOrigColor = Color.White;

    public ZVCUISlot? m_Slot;
    public Image? m_lbItemSmallIcon;
    public Label? m_lbRequireCount;
    public Label? m_lbHasCount;
    public InsufficientMarking m_eInsufficientMarking = InsufficientMarking.MY_COUNT;

    public int ItemID { get; private set; }

    public void Init()
    {
        m_Slot?.Init();
        // Taken before SetItem can tint the label; read later, the warning colour could be kept as
        // the normal one.
        m_colTextOrigColor = GetInsufficientLabel()?.Color ?? Color.White;
    }

    /// <param name="itemID">-1: none.</param>
    /// <param name="bQuantityCheck">Both counts stand in one label.</param>
    public void SetItem(int itemID, int RequireCount, bool bQuantityCheck = false)
    {
        ItemID = itemID;
        if (itemID == -1)
        {
            m_Slot?.SetEmpty();
        }
        else
        {
            m_Slot?.SetMiscItemData(itemID, 0, bShowName: false, bShowCount: false, bEnableLayoutElement: true, m_Slot.OpenItemBox);
        }

        ZVCUtil.SetImageSprite(m_lbItemSmallIcon, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(itemID));
        var owned = Holdings.Count(itemID);
        ZVCUtil.SetLabelText(m_lbHasCount, $"{owned:N0}");
        if (bQuantityCheck)
        {
            // Needing 1200 and holding 300 colours only the 300 as harm. The colour comes from the
            // tags, so this branch returns before the label itself is tinted.
            ZVCUtil.SetLabelText(
                m_lbRequireCount,
                owned < RequireCount
                    ? $"<color=text>{RequireCount:N0}/</color><color=harm>{owned:N0}</color>"
                    : $"<color=text>{RequireCount:N0}/{owned:N0}</color>"
            );
            return;
        }

        ZVCUtil.SetLabelText(m_lbRequireCount, $"{Math.Max(RequireCount, 0)}");
        // Sets the normal colour too, since the same row may have been marked for an earlier item.
        ZVCUtil.SetLabelTextColor(GetInsufficientLabel(), owned < RequireCount ? Palette.Harm : m_colTextOrigColor);
    }

    Label? GetInsufficientLabel() => m_eInsufficientMarking == InsufficientMarking.REQUIRE_COUNT ? m_lbRequireCount : m_lbHasCount;
}
