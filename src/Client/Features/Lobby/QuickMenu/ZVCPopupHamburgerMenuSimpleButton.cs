namespace Veltrane.Client;

/// <summary>A door of the quick menu. The menu can lie over a screen whose unconfirmed roll would be lost, so the player is asked.</summary>
public class ZVCPopupHamburgerMenuSimpleButton : ZVCUILobbySimpleMenu
{
    public static void Leave(Action go, bool staysInFactory = false)
    {
        if (!staysInFactory && ZVCUIForge.IsInstanceOpen && ZVCScenManager.CurrentUserData()?.hasReservedEquipCandidate() == true)
        {
            ZVCUIForge.AskToDiscardRoll(go, null);
        }
        else if (ZVCPopupShipCommandModule.OpenedInstance is { } modules)
        {
            modules.Leave(go);
        }
        else
        {
            go();
        }
    }

    protected override void Enter() => Leave(base.Enter, staysInFactory: m_ContentsType == ContentsType.BASE_FACTORY);
}
