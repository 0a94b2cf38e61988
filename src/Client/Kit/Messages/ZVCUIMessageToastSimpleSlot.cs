/*
 * Shows one message of the toast and remembers when it was filled, from which the toast decides
 * how long its top row stays.
 */
namespace Veltrane.Client;

/// <summary>A row of the reward toast.</summary>
public sealed class ZVCUIMessageToastSimpleSlot : Component
{
    double filledAt;

    public Image m_imgIcon = null!;
    public Label m_lbName = null!;
    public Label m_lbCount = null!;
    public OpacityGroup m_CanvasGroup = null!;

    /// <summary>In seconds.</summary>
    public double ShownFor => Time.Now - filledAt;

    public void SetData(ZVCPopupMessageToastSimple.MessageData data)
    {
        // Rows are reused, so their age starts anew with each filling.
        filledAt = Time.Now;
        ZVCUtil.SetImageSprite(m_imgIcon, data.Sprite, bDisableIfSpriteNull: true);
        m_lbName.Text = data.Name;
        m_lbCount.Text = $"{data.Count:N0}";
    }
}
