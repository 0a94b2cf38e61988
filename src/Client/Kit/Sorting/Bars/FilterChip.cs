namespace Veltrane.Client;

/// <summary>One option of a filter, or the stat, set or skill that it asks for.</summary>
public sealed class FilterChip : Component
{
    public ZVCUIComToggle m_Toggle = null!;
    public Image m_imgIcon = null!;

    public void SetData(string text, Sprite? icon = null)
    {
        m_Toggle.SetTitleText(text);
        m_imgIcon.Sprite = icon;
        m_imgIcon.Object.SetActive(icon is not null);
    }

    /// <summary>Changes the look without running the handler.</summary>
    public void Mark(bool isOn) => m_Toggle.Select(isOn, bForce: true, bImmediate: true);
}
