/*
 * Shows an item's icon and an amount on a button, and marks an amount the player cannot pay. Both
 * data setters go through ShowItem first and leave text and colour alone if the item is unknown.
 */
using System.Globalization;

namespace Veltrane.Client;

/// <summary>A button that says what a press costs.</summary>
public sealed class ZVCUIComResourceButton : ZVCUIComStateButton
{
    static readonly Color NotEnough = new(205 / 255f, 33 / 255f, 33 / 255f);

    /// <summary>
    /// Null until the first colour change, which stores the label's colour so that it can be
    /// restored.
    /// </summary>
    Color? TextOriginalColor;
    int m_ItemID;

    public SceneObject? m_Obj;
    public Image? m_ResourceIcon;
    public Label? m_ResourceCount;
    public Image? m_Background;

    public int GetItemID() => m_ItemID;

    public void OnShow(bool bShow) => ZVCUtil.SetGameobjectActive(m_Obj, bShow);

    public void SetData(int itemID, int itemCount)
    {
        if (ShowItem(itemID))
        {
            SetText($"{itemCount:N0}");
            // Without user data the cost counts as affordable.
            UpdateTextColor(ZVCScenManager.CurrentUserData() is not { } user || user.m_InventoryData.GetCountMiscItem(itemID) >= itemCount);
        }
    }

    /// <param name="format">"{0} / {1}": what the player has, what it takes.</param>
    public void SetDataWithUseCount(int itemID, int itemUseCount, string format)
    {
        if (ShowItem(itemID))
        {
            var count = Holdings.Count(itemID);
            // Only the held number is marked, by a tag in the text, so the label returns to its
            // own colour. Holding 2 of 5 with "{0} / {1}" gives "<color=harm>2</color> / 5".
            UpdateTextColor(bEnough: true);
            SetText(
                string.Format(
                    CultureInfo.CurrentCulture,
                    format,
                    count < itemUseCount ? $"<color=harm>{count}</color>" : count,
                    itemUseCount
                )
            );
        }
    }

    public void UpdateTextColor(bool bEnough)
    {
        TextOriginalColor ??= m_ResourceCount?.Color;
        SetTextColor(bEnough ? TextOriginalColor ?? Color.White : NotEnough);
    }

    public void SetTextColor(Color color)
    {
        // Must run before the label is recoloured, or the new colour would be stored as the
        // original.
        TextOriginalColor ??= m_ResourceCount?.Color;
        ZVCUtil.SetLabelTextColor(m_ResourceCount, color);
    }

    public void SetIconColor(Color color) => ZVCUtil.SetImageColor(m_ResourceIcon, color);

    public void SetText(string newText) => ZVCUtil.SetLabelText(m_ResourceCount, newText);

    public void SetBackgroundSprite(Sprite? newSprite) => ZVCUtil.SetImageSprite(m_Background, newSprite);

    bool ShowItem(int itemID)
    {
        // Stored before the lookup, so GetItemID returns even an unknown id.
        m_ItemID = itemID;
        if (ZVMItemManager.GetItemMiscTempletByID(itemID) is not { } item)
        {
            return false;
        }

        ZVCUtil.SetImageSprite(m_ResourceIcon, ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(item));
        return true;
    }
}
