namespace Veltrane.Client;

/// <remarks>What the shared menu opens. A screen that is still to come says so.</remarks>
public sealed partial class ZVCUIUpsideMenu
{
    static void OnMailButton() => ZVCUIMail.OpenFromButton();

    static void OnOptionButton() => LobbyDoor.SayComingSoon();

    static void OnHamburgerButton() => ZVCPopupHamburgerMenu.instance?.OpenUI();

    void OnInformationButton() => ZVCUIPopUpGuide.Instance?.Open(m_GuideStrID);
}
