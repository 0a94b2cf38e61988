namespace Veltrane.Client;

/// <remarks>What the shared menu opens. A screen that is still to come says so.</remarks>
public sealed partial class ZVCUIUpsideMenu
{
    static void OnMailButton() => SayComingSoon();

    static void OnOptionButton() => SayComingSoon();

    static void OnHamburgerButton() => ZVCPopupHamburgerMenu.instance?.OpenUI();

    static void OnInformationButton() => SayComingSoon();

    static void SayComingSoon() => ZVCPopupMessageManager.AddPopupMessage(ZVCUtilString.GET_STRING_COMING_SOON_SYSTEM);
}
