/*
 * Keeps the lobby's buttons in two tables, one by menu and one by shortcut type, and passes
 * refreshes, animations and clean-up on to them. Buttons enter through RegisterButton; a lookup
 * for a menu without one gives null, which the methods here skip. A refresh also updates the
 * hamburger dot, which asks ZVCAlarmManager and not the buttons.
 */
namespace Veltrane.Client;

// All doors of the lobby, wherever they hang.
public sealed partial class ZVCUILobby
{
    public enum eUIMenu
    {
        Mission,
        Shop,
        Event,
        Operation,
        DeckSetup,
        PVP,
        Contract,
        Base,
        Worldmap,
        Option,
        Mail,
        UnitList,
        Collection,
        Inventory,
        Office,
        Friends,
        LeaderBoard,
        Guild,
        Attendance,
        VeltranePass,
        GuideMission,
    }

    readonly Dictionary<eUIMenu, ZVCUILobbyMenuButtonBase> m_dicButton = [];
    readonly Dictionary<ZVM_SHORTCUT_TYPE, ZVCUILobbyMenuButtonBase> m_dicShortCutButton = [];

    public void RegisterButton(eUIMenu menu, ZVCUILobbyMenuButtonBase? button)
    {
        if (button is null)
        {
            Log.Error($"{menu} button null!");
        }
        else
        {
            // Add throws if the menu already has a button, so each menu can be registered only
            // once per lobby.
            m_dicButton.Add(menu, button);
        }
    }

    public void RegisterButton(ZVM_SHORTCUT_TYPE type, ZVCUILobbyMenuButtonBase button) => m_dicShortCutButton.Add(type, button);

    public ZVCUILobbyMenuButtonBase? GetButton(eUIMenu menu) => m_dicButton.GetValueOrDefault(menu);

    public ZVCUILobbyMenuButtonBase? GetButton(ZVM_SHORTCUT_TYPE type) => m_dicShortCutButton.GetValueOrDefault(type);

    /// <summary>
    /// A menu without a button gives null, which is not true and so counts as no notification.
    /// </summary>
    public bool MenuHasNotify(eUIMenu menu) => GetButton(menu)?.m_bHasNotify == true;

    public void PlayButtonAnimation(eUIMenu menu, bool bActive) => GetButton(menu)?.PlayAnimation(bActive);

    public void UpdateButton(eUIMenu menu, ZVMUserData? userData)
    {
        GetButton(menu)?.UpdateData(userData);
        UpdateHamburgerNotify();
    }

    public void UpdateAllButtons(ZVMUserData? userData)
    {
        foreach (var button in m_dicButton.Values.Concat(m_dicShortCutButton.Values))
        {
            button.UpdateData(userData);
        }

        UpdateHamburgerNotify();
    }

    /// <summary>
    /// Takes the current user itself, not the one handed to UpdateButton or UpdateAllButtons.
    /// </summary>
    public void UpdateHamburgerNotify() => SetGameobjectActive(m_objHamburgerNotify, ZVCAlarmManager.CheckAllNotify(User));

    /// <summary>
    /// The buttons stay in both tables afterwards, so opening the lobby again refreshes the same
    /// ones.
    /// </summary>
    void CleanUpButtons()
    {
        foreach (var button in m_dicButton.Values.Concat(m_dicShortCutButton.Values))
        {
            button.CleanUp();
        }
    }
}
