namespace Veltrane.Client;

/// <summary>The level of the buff that ends a league match which drags on. A press explains it.</summary>
public sealed class ZVCUIHudDeadlineBuff : Component
{
    string m_buffPopupString = "";

    public ZVCUIComStateButton m_popupButton = null!;
    public Label m_buffLevelText = null!;

    public void SetDeadlineBuffLevel(int buffLevel, string buffDescText)
    {
        Object.Show();
        m_buffLevelText.ShowNumber(buffLevel);
        m_buffPopupString = buffDescText;
    }

    protected override void OnCreated() => m_popupButton.PointerDown.Add(OnClickedDeadlineBuff);

    void OnClickedDeadlineBuff(PointerEventData eventData) =>
        ZVCUITooltip.Instance?.Open(ZVCUtilString.GET_STRING_TOOLTIP_DEADLINE_BUFF_TITLE, m_buffPopupString, eventData.Position);
}
