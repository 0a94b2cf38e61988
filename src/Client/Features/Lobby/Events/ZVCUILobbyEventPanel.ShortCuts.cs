namespace Veltrane.Client;

// Small icons for what the service wants players to find now.
public sealed partial class ZVCUILobbyEventPanel
{
    List<ZVCLobbyIconTemplet> m_lstLobbyIconTemplet = [];

    /// <summary>As many icons as the layout has places for.</summary>
    public List<ZVCUILobbyEventShortCut>? m_lstUIShortCutButton;

    void InitShortCuts(ZVCUILobby lobby)
    {
        m_lstLobbyIconTemplet = ZVCLobbyIconManager.GetAvailableLobbyIconTemplet();
        foreach (var (place, button) in (m_lstUIShortCutButton ?? []).Index())
        {
            var icon = m_lstLobbyIconTemplet.ElementAtOrDefault(place);
            button.Object.SetActive(icon is not null);
            if (icon is not null)
            {
                button.Init(null, OnBtnShortCut, icon);
                lobby.RegisterButton(icon.m_ShortCutType, button);
            }
        }
    }

    static void OnBtnShortCut(ZVCLobbyIconTemplet icon) => ZVCContentManager.MoveToShortCut(icon.m_ShortCutType, icon.m_shortCutParam);
}
