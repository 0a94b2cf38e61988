/*
 * Dresses one button with its usability, its words and an amount or note beside it. The caller
 * sets these separately: SetUsable touches the lock and the ink, SetText the words and the arrow.
 * SetCost and SetNote share the cost block through ShowBeside, so the later call of the two wins.
 */
namespace Veltrane.Client;

/// <summary>The way on from a deck screen, with what it costs.</summary>
public sealed class StartButton : Component
{
    const string SpriteBundle = "AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX_SPRITE";

    public ZVCUIComStateButton m_button = null!;
    public Label m_lbText = null!;
    public Image m_imgArrow = null!;
    public SceneObject m_objCost = null!;
    public Image m_imgCost = null!;
    public Label m_lbCost = null!;

    /// <summary>Greyed, it still tells its clicks: the player is to hear why.</summary>
    public void SetUsable(bool isUsable)
    {
        m_button.m_bGetCallbackWhileLocked = true;
        m_button.SetLock(!isUsable);
        m_lbText.Color = m_imgArrow.Color = isUsable ? Palette.Ink : Palette.Muted;
    }

    public void SetText(string key, bool restores = false)
    {
        m_lbText.Text = ZVCStringTable.GetString(key);
        m_imgArrow.Sprite = ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(
            SpriteBundle,
            restores ? "ZVM_UI_COMMON_ICON_ENTERLIMIT_RECOVER_SMALL" : "ZVM_UI_COMMON_ICON_GAUNTLET"
        );
    }

    /// <summary>Item 0 hides it.</summary>
    public void SetCost(int itemID, long count)
    {
        var item = itemID == 0 ? null : ZVMItemManager.GetItemMiscTempletByID(itemID);
        // Without user data the left side is null and the comparison false, so the amount shows in
        // the harm colour. This decides the colour alone; locking is left to SetUsable. Owning 50
        // against a cost of 80 gives Harm, 80 against 80 gives Text.
        var canPay = ZVCScenManager.CurrentUserData()?.m_InventoryData.GetCountMiscItem(itemID) >= count;
        ShowBeside(item is null ? null : $"{count:N0}", canPay ? Palette.Text : Palette.Harm);
        ZVCUtil.SetImageSprite(m_imgCost, item is null ? null : ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(item), true);
    }

    /// <summary>Words in the place of the cost.</summary>
    public void SetNote(string text)
    {
        ShowBeside(text, Palette.Text);
        ZVCUtil.SetImageSprite(m_imgCost, null, bDisableIfSpriteNull: true);
    }

    /// <summary>
    /// Null switches the whole block off; an empty string would leave it on with no words.
    /// </summary>
    void ShowBeside(string? text, Color color)
    {
        m_objCost.SetActive(text is not null);
        (m_lbCost.Text, m_lbCost.Color) = (text ?? "", color);
    }
}
