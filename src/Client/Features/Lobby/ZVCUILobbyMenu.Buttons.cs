/*
 * Initialises the buttons of the menu's two panels and enters them in the lobby's table, each with
 * a callback that recomputes the dot of one tab. ZVCUILobbyMenu.Init calls InitButtons once it has
 * stored the lobby. The enum value given to Register is the key by which the lobby later refreshes
 * and animates the button, and by which the tab lists find its notification.
 */
using eUIMenu = Veltrane.Client.ZVCUILobby.eUIMenu;

namespace Veltrane.Client;

// The buttons of both panels. What a layout leaves out is not there.
public sealed partial class ZVCUILobbyMenu
{
    public ZVCUILobbyMenuOperation? m_menuOperation;
    public ZVCUILobbySimpleMenu? m_menuDeckSetup;
    public ZVCUILobbyMenuUnitList? m_menuUnitList;
    public ZVCUILobbyMenuPVP? m_menuPVP;
    public ZVCUILobbyMenuBase? m_menuBase;
    public ZVCUILobbyMenuWorldmap? m_menuWorldmap;
    public ZVCUILobbyMenuFriends? m_menuFriends;
    public ZVCUILobbyMenuInventory? m_menuInventory;
    public ZVCUILobbyMenuLeaderBoard? m_menuRanking;
    public ZVCUILobbyMenuCollection? m_menuCollection;
    public ZVCUILobbyMenuGuild? m_menuGuild;
    public ZVCUILobbyMenuEventPassAdapter? m_menuEventPass;

    void InitButtons(ZVCUILobby lobby)
    {
        m_menuOperation?.Init();
        // Only deck setup and base are handed a method that changes the scene; the others get at
        // most a content type.
        m_menuDeckSetup?.Init(null, OnMenuDeckSetup, ContentsType.DECKVIEW);
        m_menuUnitList?.Init();
        m_menuPVP?.Init(ContentsType.PVP);
        m_menuWorldmap?.Init(ContentsType.WORLDMAP);
        m_menuBase?.Init(OnMenuBase, ContentsType.BASE);
        m_menuFriends?.Init(ContentsType.FRIENDS);
        m_menuInventory?.Init();
        m_menuRanking?.Init(ContentsType.LEADERBOARD);
        m_menuCollection?.Init();
        m_menuGuild?.Init(ContentsType.GUILD);
        m_menuEventPass?.Init(ContentsType.VELTRANE_PASS);

        // The callback decides which tab's dot is recomputed when the button invokes it:
        // CheckNotifyHome touches only the home dot, CheckNotifyManage only the other.
        Register(lobby, eUIMenu.Operation, m_menuOperation, CheckNotifyHome);
        Register(lobby, eUIMenu.DeckSetup, m_menuDeckSetup, CheckNotifyHome);
        Register(lobby, eUIMenu.UnitList, m_menuUnitList, CheckNotifyHome);
        Register(lobby, eUIMenu.PVP, m_menuPVP, CheckNotifyHome);
        Register(lobby, eUIMenu.Worldmap, m_menuWorldmap, CheckNotifyHome);
        Register(lobby, eUIMenu.Base, m_menuBase, CheckNotifyHome);
        Register(lobby, eUIMenu.Friends, m_menuFriends, CheckNotifyManage);
        Register(lobby, eUIMenu.Inventory, m_menuInventory, CheckNotifyManage);
        Register(lobby, eUIMenu.LeaderBoard, m_menuRanking, CheckNotifyManage);
        Register(lobby, eUIMenu.Collection, m_menuCollection, CheckNotifyManage);
        Register(lobby, eUIMenu.Guild, m_menuGuild, CheckNotifyManage);
        Register(lobby, eUIMenu.VeltranePass, m_menuEventPass, CheckNotifyManage);
    }

    static void OnMenuDeckSetup() => ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_TEAM);

    static void OnMenuBase() => ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_OFFICE);

    /// <summary>
    /// Null is sorted out here, so a button that the layout lacks does not reach the error log in
    /// RegisterButton. The callback is set before the button enters the table, so it is in place at
    /// the first refresh through the lobby.
    /// </summary>
    static void Register(ZVCUILobby lobby, eUIMenu menu, ZVCUILobbyMenuButtonBase? button, ZVCUILobbyMenuButtonBase.OnNotify onNotify)
    {
        if (button is not null)
        {
            button.SetOnNotify(onNotify);
            lobby.RegisterButton(menu, button);
        }
    }
}
