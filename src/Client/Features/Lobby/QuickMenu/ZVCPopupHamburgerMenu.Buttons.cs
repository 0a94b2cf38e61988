using static Veltrane.Client.ZVCAlarmManager;
using static Veltrane.Model.ZVM_SHORTCUT_TYPE;

namespace Veltrane.Client;

// The doors, and where they lead. What a layout leaves out is not there.
public sealed partial class ZVCPopupHamburgerMenu
{
    readonly List<ZVCPopupHamburgerMenuSimpleButton> buttons = [];

    public ZVCPopupHamburgerMenuGuildButton? m_btnGuild;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnChat;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnCollection;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnOfficeDorm;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnInventory;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnHangar;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnLab;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnUnitList;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnPersonnel;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnFactory;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnDeckSetup;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnPvp;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnWorldmap;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnOperation;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnFriends;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnOfficeFacility;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnRanking;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnMission;
    public ZVCPopupHamburgerMenuSimpleButton? m_btnContract;
    public ZVCPopupHamburgerMenuShop? m_btnShop;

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
        ZVCPopupHamburgerMenuSimpleButton? button,
        ZVCUILobbySimpleMenu.DotEnableConditionFunction? hasNotice,
        ContentsType contentsType,
        ZVM_SHORTCUT_TYPE shortCut,
        string parameter = ""
    ) => Register(button, hasNotice, contentsType, () => GoTo(shortCut, parameter));

    void Register(
        ZVCPopupHamburgerMenuSimpleButton? button,
        ZVCUILobbySimpleMenu.DotEnableConditionFunction? hasNotice,
        ContentsType contentsType,
        Action open
    )
    {
        if (button is not null)
        {
            buttons.Add(button);
            button.Init(hasNotice, open.Invoke, contentsType);
        }
    }

    void OnBtnShop() => CloseAnd(ZVCUIShop.OpenFrontPage);

    void OnBtnChat()
    {
        var isOpen = ZVMOpenTagManager.IsOpened("CHAT_PRIVATE");
        if (isOpen && ZVCScenManager.GetScenManager()?.GetGameOptionData().UseChatContent == false)
        {
            Prompts.Tell("SI_PF_OPTION_GAME_CHAT_NOTICE");
            return;
        }

        if (isOpen)
        {
            CloseAnd(static () => ZVCPopupPrivateChatLobby.Instance?.Open());
        }
        else
        {
            Prompts.Tell("SI_DP_COMING_SOON_SYSTEM");
        }
    }

    void GoTo(ZVM_SHORTCUT_TYPE shortCut, string parameter) => CloseAnd(() => ZVCContentManager.MoveToShortCut(shortCut, parameter));
}
