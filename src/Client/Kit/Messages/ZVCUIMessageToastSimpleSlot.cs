using System.Globalization;

namespace Veltrane.Client;

/// <summary>A row of the reward toast.</summary>
public sealed class ZVCUIMessageToastSimpleSlot : Component
{
    public Image m_imgIcon = null!;
    public Label m_lbName = null!;
    public Label m_lbCount = null!;
    public OpacityGroup m_CanvasGroup = null!;

    public void SetData(ZVCPopupMessageToastSimple.MessageData data)
    {
        ZVCUtil.SetImageSprite(m_imgIcon, data.Sprite, bDisableIfSpriteNull: true);
        m_lbName.Text = data.Name;
        m_lbCount.Text = data.Count.ToString("N0", CultureInfo.CurrentCulture);
    }
}
