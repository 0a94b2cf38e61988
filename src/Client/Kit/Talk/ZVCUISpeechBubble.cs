/*
 * Puts a text into the bubble's label by way of ZVCUtil.SetLabelText.
 */
namespace Veltrane.Client;

public sealed class ZVCUISpeechBubble : Component
{
    public Label? m_lbText;
    public Image? m_imgBubble;

    public void SetText(string text) => ZVCUtil.SetLabelText(m_lbText, text);
}
