namespace Veltrane.Client;

/// <summary>A badge of an event's banner, for the banners of one type.</summary>
public sealed class EventTypeObject : Component
{
    /// <summary>The type as the table of events has it. Upper and lower case count as the same.</summary>
    public string type = "";

    public Label text = null!;

    public void SetData(ZVMEventTabTemplet eventTab)
    {
        var isShown = eventTab.m_LobbyBannerText.Length > 0 && type.Equals(eventTab.m_LobbyBannerType, StringComparison.OrdinalIgnoreCase);
        Object.SetActive(isShown);
        if (isShown)
        {
            text.Text = ZVCStringTable.GetString(eventTab.m_LobbyBannerText);
        }
    }
}
