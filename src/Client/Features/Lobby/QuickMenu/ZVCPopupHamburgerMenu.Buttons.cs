using static Veltrane.Client.ZVCAlarmManager;
using static Veltrane.Model.ZVM_SHORTCUT_TYPE;

namespace Veltrane.Client;

// The doors, and where they lead. What a layout leaves out is not there.
public sealed partial class ZVCPopupHamburgerMenu
{
    readonly List<ZVCUILobbySimpleMenu> buttons = [];

    public ZVCUILobbySimpleMenu? m_btnGuild;
    public ZVCUILobbySimpleMenu? m_btnChat;
    public ZVCUILobbySimpleMenu? m_btnCollection;
    public ZVCUILobbySimpleMenu? m_btnOfficeDorm;
    public ZVCUILobbySimpleMenu? m_btnInventory;
    public ZVCUILobbySimpleMenu? m_btnHangar;
    public ZVCUILobbySimpleMenu? m_btnLab;
    public ZVCUILobbySimpleMenu? m_btnUnitList;
    public ZVCUILobbySimpleMenu? m_btnPersonnel;
    public ZVCUILobbySimpleMenu? m_btnFactory;
    public ZVCUILobbySimpleMenu? m_btnDeckSetup;
    public ZVCUILobbySimpleMenu? m_btnPvp;
    public ZVCUILobbySimpleMenu? m_btnWorldmap;
    public ZVCUILobbySimpleMenu? m_btnOperation;
    public ZVCUILobbySimpleMenu? m_btnFriends;
    public ZVCUILobbySimpleMenu? m_btnOfficeFacility;
    public ZVCUILobbySimpleMenu? m_btnRanking;
    public ZVCUILobbySimpleMenu? m_btnMission;
    public ZVCUILobbySimpleMenu? m_btnContract;
    public ZVCUILobbySimpleMenu? m_btnShop;
    public ZVCPopupHamburgerMenuShop? m_ShopMarks;

    void InitButtons()
    {
        Register(m_btnGuild, CheckGuildNotify, ContentsType.GUILD, SHORTCUT_GUILD);
        Register(m_btnChat, CheckChatNotify, ContentsType.FRIENDS, OnBtnChat);
        Register(m_btnCollection, CheckCollectionNotify, ContentsType.None, SHORTCUT_COLLECTION);
        Register(m_btnOfficeDorm, CheckOfficeDormNotify, ContentsType.OFFICE, SHORTCUT_OFFICE, "Room");
        Register(m_btnInventory, CheckInventoryNotify, ContentsType.None, SHORTCUT_INVENTORY);
        Register(m_btnHangar, CheckHangarNotify, ContentsType.BASE_HANGAR, SHORTCUT_OFFICE, "Hangar");
        Register(m_btnLab, null, ContentsType.BASE_LAB, SHORTCUT_OFFICE, "Lab");
        Register(m_btnUnitList, null, ContentsType.None, SHORTCUT_UNITLIST);
        Register(m_btnPersonnel, CheckScoutNotify, ContentsType.BASE_PERSONNAL, SHORTCUT_OFFICE, "CEO");
        Register(m_btnFactory, CheckFactoryNotify, ContentsType.BASE_FACTORY, SHORTCUT_OFFICE, "Forge");
        Register(m_btnDeckSetup, null, ContentsType.DECKVIEW, SHORTCUT_DECKSETUP);
        Register(m_btnPvp, null, ContentsType.PVP, SHORTCUT_PVP_MAIN);
        Register(m_btnWorldmap, CheckWorldMapNotify, ContentsType.WORLDMAP, SHORTCUT_WORLDMAP_MISSION);
        Register(m_btnOperation, null, ContentsType.None, SHORTCUT_MAINSTREAM);
        Register(m_btnFriends, CheckFriendNotify, ContentsType.FRIENDS, SHORTCUT_FRIEND_ADD);
        Register(m_btnOfficeFacility, null, ContentsType.BASE, SHORTCUT_OFFICE, "Facility");
        Register(m_btnRanking, CheckleaderBoardNotify, ContentsType.LEADERBOARD, SHORTCUT_RANKING);
        Register(m_btnMission, CheckMissionNotify, ContentsType.LOBBY_SUBMENU, SHORTCUT_MISSION);
        Register(m_btnContract, CheckContractNotify, ContentsType.CONTRACT, SHORTCUT_UNIT_CONTRACT);
        Register(m_btnShop, null, ContentsType.LOBBY_SUBMENU, OnBtnShop);
    }

    /// <param name="parameter">A place within the screen.</param>
    void Register(
        ZVCUILobbySimpleMenu? button,
        ZVCUILobbySimpleMenu.DotEnableConditionFunction? hasNotice,
        ContentsType contentsType,
        ZVM_SHORTCUT_TYPE shortCut,
        string parameter = ""
    ) => Register(button, hasNotice, contentsType, () => GoTo(shortCut, parameter));

    void Register(
        ZVCUILobbySimpleMenu? button,
        ZVCUILobbySimpleMenu.DotEnableConditionFunction? hasNotice,
        ContentsType contentsType,
        Action open
    )
    {
        if (button is not null)
        {
            buttons.Add(button);
            button.Init(hasNotice, () => Leave(open, staysInFactory: contentsType == ContentsType.BASE_FACTORY), contentsType);
        }
    }

    /// <summary>A roll that is not confirmed would be lost, so the player is asked.</summary>
    static void Leave(Action go, bool staysInFactory = false)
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

    void OnBtnShop() => CloseAnd(ZVCUIShop.OpenFrontPage);

    static void OnBtnChat()
    {
        if (ZVCScenManager.GetScenManager()?.GetGameOptionData().UseChatContent == false)
        {
            ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_NOTICE", "SI_PF_OPTION_GAME_CHAT_NOTICE");
            return;
        }

        // TODO(ZVCPopupPrivateChatLobby): under the open tag CHAT_PRIVATE the menu closes and that opens
        ZVCPopupOKCancel.OpenOKBoxByStringID("SI_DP_NOTICE", "SI_DP_COMING_SOON_SYSTEM");
    }

    void GoTo(ZVM_SHORTCUT_TYPE shortCut, string parameter) => CloseAnd(() => ZVCContentManager.MoveToShortCut(shortCut, parameter));
}
