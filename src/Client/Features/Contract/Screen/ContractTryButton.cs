namespace Veltrane.Client;

/// <summary>One or several tries of a contract, with what they cost.</summary>
public sealed class ContractTryButton : Component
{
    public ZVCUIComStateButton m_btnTry = null!;
    public Label m_lbDesc = null!;
    public Label m_lbCount = null!;
    public Image m_imgIcon = null!;
    public Label? m_lbFree;

    /// <summary>Of a button that is the way on only at times.</summary>
    public Image? m_imgGround;

    /// <param name="itemID">0 for a free try.</param>
    public void Offer(string text, int itemID, string cost, Action? onClick)
    {
        (m_lbDesc.Text, m_lbCount.Text) = (text, cost);
        m_imgIcon.Object.SetActive(itemID > 0);
        m_imgIcon.Sprite = itemID > 0 ? ZVCResourceUtility.GetOrLoadMiscItemSmallIcon(itemID) : null;
        m_btnTry.SetLock(false);
        ZVCUtil.SetBindFunction(m_btnTry, onClick);
    }

    public void Refuse(string text, int itemID = 0, Action? onClick = null)
    {
        Offer(text, itemID, "-", onClick);
        m_btnTry.SetLock(true);
    }

    public void SetWayOn(bool isWayOn)
    {
        m_imgGround?.Color = isWayOn ? Palette.Accent : Palette.Inner;
        m_lbDesc.Color = isWayOn ? Palette.Ink : Palette.Text;
    }

    public void SetFreeMark(string? text)
    {
        m_lbFree?.Object.Parent?.SetActive(text is not null);
        m_lbFree?.Text = text ?? "";
    }
}
