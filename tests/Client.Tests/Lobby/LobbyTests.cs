/*
 * Starts the shell, brings a level 2 player from login to the home scene and checks the open lobby
 * together with its menus, notices and shortcuts. The constructor sets the order: the user data is
 * handed over after login is reached, tutorials, news and events are settled next, and only then
 * does the scene change. Tests alter the same user object that the manager holds, and let frames
 * pass where the screen follows by itself. Some replace static tables of the game with rows of
 * their own.
 */
using static Veltrane.Client.ZVCUILobby;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client.Tests;

/// <summary>The real home screen, from the game's own layouts and tables.</summary>
public sealed class LobbyTests : IDisposable
{
    readonly ShellStage stage = new();
    /// <summary>
    /// Level 2 lies below the 12 that the arena asks for, which the tests of locks and shortcuts
    /// rely on.
    /// </summary>
    readonly ZVMUserData user = new()
    {
        m_UserUID = 1,
        m_UserNickName = "Tess",
        m_UserLevel = 2,
    };
    readonly ZVCUILobby lobby;

    public LobbyTests()
    {
        stage.UntilScen(NSI_LOGIN);
        stage.Manager.SetMyUserData(user);
        foreach (var step in Enum.GetValues<TutorialStep>().Where(static step => step != TutorialStep.None))
        {
            // With the mission of each tutorial step recorded as complete, no tutorial is left to
            // step in front of the lobby.
            user.m_MissionData.SetCompleteMissionData((int)step);
        }

        // The news stay closed and the event tabs count as seen, so neither has a reason to open
        // over the lobby.
        ZVCNewsManager.KeepClosedUntil(DateTime.MaxValue);
        ZVCUIEvent.RememberSeen(ZVMTempletContainer<ZVMEventTabTemplet>.Values);
        // Takes in the locked contents while the player is at level 2; the door test later raises
        // him to 12 and waits for the popup about it.
        ZVCContentManager.AddUnlockableContents();
        stage.Manager.ScenChangeFade(NSI_HOME);
        stage.UntilScen(NSI_HOME);
        // Reaching the scene is not enough, since the lobby may open some frames later; the last
        // log lines explain a timeout.
        ShellStage.Until(static () => ZVCUIManager.GetOpenedUIByType<ZVCUILobby>() is not null, "the lobby", () => stage.LastLines);
        lobby = ZVCUIManager.GetOpenedUIByType<ZVCUILobby>()!;
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_door_is_locked_until_the_player_has_the_level_for_it_and_hears_of_it()
    {
        var arena = lobby.GetButton(eUIMenu.PVP)!;
        Assert.True(arena.m_objLock!.ActiveSelf);
        Assert.Equal("Opens at Lv. 12", arena.m_lbLock!.Text);

        // Only the level is changed. One frame later the lock and the shown level have to follow
        // without a refresh call.
        user.UserLevel = 12;
        ShellStage.Frame();

        Assert.False(arena.m_objLock.ActiveSelf);
        Assert.Equal("12", lobby.m_UIUserInfo.m_lbLevel.Text);

        // The popup about the opened arena is awaited after home has been entered once more.
        stage.Manager.ScenChangeFade(NSI_HOME);
        ShellStage.Until(static () => ZVCPopupContentUnlock.IsInstanceOpen, "the news of what has opened");
    }

    [Fact]
    public void What_the_player_gets_shows_at_once()
    {
        Assert.Equal("Tess", lobby.m_UIUserInfo.m_lbUserName.Text);

        // The list of mails is empty and the count is 3: the dot follows the count, not the mails
        // at hand.
        ZVCMailManager.AddMail([], 3);
        user.m_InventoryData.AddItemMisc(ZVMMain.IMI_CREDIT, 1500, 0);
        // The credits are awaited over several frames, and the text is expected with a thousands
        // separator.
        ShellStage.Until(() => lobby.m_UIUserInfo.m_UICountCredit.m_lbCount!.Text == "1,500", "the credits");

        Assert.True(lobby.m_menuMail!.m_objNotifyRoot!.ActiveSelf);
        Assert.True(lobby.MenuHasNotify(eUIMenu.Mail));
    }

    [Fact]
    public void The_top_bar_has_the_same_dots()
    {
        var bar = ZVCUIManager.ZVCUIUpsideMenu!;
        ZVCMailManager.AddMail([], 0);
        Assert.False(bar.objNewMail!.ActiveSelf);
        ZVCMailManager.AddMail([], 1);
        Assert.True(bar.objNewMail.ActiveSelf);

        // Takes whatever usable item the game's tables list first, since owning one is what the
        // menu's dot reports.
        var usable = ZVMTempletContainer<ZVMItemMiscTemplet>.Values.First(static item => item.IsUsable);
        user.m_InventoryData.AddItemMisc(usable.m_ItemMiscID, 1, 0);
        // The bar is opened again after the item arrives, and the dot is read from that state.
        bar.Open([], ZVCUIUpsideMenu.eMode.Normal, "", "", disableSubMenu: false);
        Assert.True(bar.m_objHamburgerNotify!.ActiveSelf);
    }

    [Fact]
    public void A_company_buff_counts_from_its_grant_until_it_runs_out()
    {
        var panel = lobby.m_UIUserInfo;
        var buff = new ZVMCompanyBuffData(1, ZVCSynchronizedTime.GetServerUTCTime().AddHours(1).Ticks);
        user.AddCompanyBuff(buff);
        Assert.Equal(("1", true), (panel.m_lbUserBuffCount!.Text, panel.m_csbtnUserBuff!.Object.ActiveSelf));

        // Moves the end one second into the past on the object the user already holds, so no time
        // has to pass.
        buff.SetExpireTicks(ZVCSynchronizedTime.GetServerUTCTime().AddSeconds(-1).Ticks);
        var notices = 0;
        // Listening begins after the grant, so the count of 1 belongs to the removal alone.
        user.dOnCompanyBuffUpdate += _ => notices++;
        lobby.RefreshUserBuff();
        Assert.Equal(("0", false, 1), (panel.m_lbUserBuffCount.Text, panel.m_csbtnUserBuff.Object.ActiveSelf, notices));
    }

    [Fact]
    public void The_menus_leave_the_characters_alone_after_a_while_and_come_back_with_a_touch()
    {
        Frames(16);
        // After 16 seconds without a touch the menus are fading; at 17.5 seconds the whole lobby
        // object is inactive.
        Assert.True(lobby.m_CanvasGroup.Alpha < 1);
        Frames(1.5f);
        Assert.False(lobby.Object.IsActive);

        // The back button first brings the menus back. It must not ask its usual question in the
        // same press, so no OK/Cancel popup may be open.
        lobby.OnBackButton();

        Assert.True(lobby.Object.IsActive);
        Assert.Equal(1, lobby.m_CanvasGroup.Alpha);
        Assert.False(ZVCPopupOKCancel.isOpen());
    }

    [Fact]
    public void The_season_pass_shows_while_its_season_runs()
    {
        var pass = ((ZVCUILobbyMenuEventPassAdapter)lobby.GetButton(eUIMenu.VeltranePass)!).lstEventPass[0];
        Assert.False(pass.Object.ActiveSelf);

        SetSeason(TimeSpan.FromHours(49));
        var data = stage.Manager.GetEventPassDataManager();
        data.SetEventPass(1);
        // The result fits 1000 points for each level, counted from 1: 2500 points are two full
        // levels and a half, so level 3 with the gauge at 0.5.
        data.SetEventPassData(new ZVMPacket_EVENT_PASS_ACK { totalExp = 2500 });
        Frames(1.1f);

        Assert.True(pass.Object.ActiveSelf);
        // The 49 hours are shown in whole days, so the hour beyond 48 is dropped.
        Assert.Equal(
            ("3", 0.5f, "2 d left"),
            (pass.m_lbVeltranePassLv!.Text, pass.m_imgVeltraneGauge!.FillAmount, pass.m_lbLeftTime!.Text)
        );

        // What is bought in the last seconds might arrive in the next season.
        SetSeason(TimeSpan.FromSeconds(4));
        // Four seconds remain and the interval still runs, but the pass already counts as over.
        Assert.False(ZVCUIEventPass.IsEventTime(activateAlarm: false));

        SetSeason(TimeSpan.FromHours(-1));
        Frames(1.1f);
        Assert.False(pass.Object.ActiveSelf);
    }

    [Fact]
    public void Of_several_icons_to_one_place_the_first_whose_time_it_is_shows()
    {
        var now = ZVCSynchronizedTime.ServiceTime;
        // The game's own icons are dropped, so only the four below can be chosen.
        ZVMTempletContainer<ZVCLobbyIconTemplet>.Drop();
        ZVMTempletContainer<ZVCLobbyIconTemplet>.Load(
            [
                Icon(30, ZVM_SHORTCUT_TYPE.SHORTCUT_DIVE, now.AddDays(1)),
                Icon(10, ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, now.AddDays(-1)),
                Icon(20, ZVM_SHORTCUT_TYPE.SHORTCUT_SHOP, now.AddDays(1)),
                Icon(5, ZVM_SHORTCUT_TYPE.SHORTCUT_DIVE, now.AddDays(1)),
            ],
            null
        );

        // First means first in the loaded list: 30 beats 5 although its id is larger, and 20 is
        // left because 10 ended yesterday. The chosen icons then come sorted by id, 20 before 30.
        Assert.Equal([20, 30], ZVCLobbyIconManager.GetAvailableLobbyIconTemplet().Select(static icon => icon.IDX));

        // Each icon starts nine days before its end, so the end alone decides whether it is
        // running.
        static ZVCLobbyIconTemplet Icon(int id, ZVM_SHORTCUT_TYPE type, DateTime end) =>
            new()
            {
                IDX = id,
                m_ShortCutType = type,
                m_StartTime = end.AddDays(-9),
                m_EndTime = end,
            };
    }

    [Fact]
    public void The_quick_menu_has_the_same_locks_and_closes_when_it_has_led_somewhere()
    {
        lobby.m_btnHamburger!.PointerClick.Invoke();
        var menu = ZVCPopupHamburgerMenu.instance!;
        Assert.True(menu.IsOpen);
        Assert.True(menu.m_btnPvp!.m_objLock!.ActiveSelf);
        // The inventory has no lock at level 2, which makes it the entry that can lead somewhere
        // and close the menu.
        Assert.False(menu.m_btnInventory!.m_objLock!.ActiveSelf);

        menu.m_btnInventory.m_csbtnButton.PointerClick.Invoke();
        Assert.False(menu.IsOpen);
    }

    [Fact]
    public void The_notice_points_at_the_first_event_that_the_player_is_not_through_with()
    {
        // Events wait for whoever has cleared the first act.
        var notice = lobby.m_UIEventNotice!;
        user.SetDungeonClearData(new() { dungeonId = ZVMStageTemplet.Find(11305)!.DungeonTempletBase!.m_DungeonID });
        notice.SetData(user);
        Assert.Equal("Daily visit", notice.m_lbEventType!.Text);

        // Those that the player has not begun have no record yet, and are not done.
        List<ZVMMissionTemplet> missions = [.. new[] { 14, 15 }.SelectMany(ZVMMissionManager.GetMissionTempletListByTabID)];
        Complete(missions[0]);
        Assert.Equal("Daily visit", notice.m_lbEventType.Text);

        // The notice moves on only when the missions of both tabs, 14 and 15, are complete. The
        // first one is recorded a second time here, which updates its record.
        missions.ForEach(Complete);
        Assert.Equal("Event missions", notice.m_lbEventType.Text);

        void Complete(ZVMMissionTemplet mission)
        {
            var record = ZVMMissionData.Begin(mission);
            record.isComplete = true;
            user.m_MissionData.AddOrUpdateMission(record);
            // The notice is filled again after each record, as the checks read its text directly.
            notice.SetData(user);
        }
    }

    [Fact]
    public void Arena_tickets_say_when_the_next_one_comes()
    {
        var tickets = UiStage
            .Make(
                "<Object size='100'><ZVCUIRechargePvpAsyncTicket m_ChargeTimeText='#Time' m_lbChargeTicketCount='#Gain'/>"
                    + "<Object name='Time'><Label/></Object><Object name='Gain'><Label/></Object></Object>"
            )
            .GetComponent<ZVCUIRechargePvpAsyncTicket>()!;
        tickets.UpdateData();
        // Before any update date is known the timer says MAX and the gain is hidden.
        Assert.Equal(("MAX", false), (tickets.m_ChargeTimeText!.Text, tickets.m_lbChargeTicketCount!.Object.ActiveSelf));

        user.SetUpdateDate(
            new()
            {
                itemData = new() { ItemID = ZVMMain.IMI_ASYNC_PVP_TICKET },
                lastUpdateDate = ZVCSynchronizedTime.ServiceTime.AddMinutes(-60.1),
            }
        );
        tickets.UpdateData();
        ShellStage.Frame();

        // The last update lies 60.1 minutes back, which leaves 59.9 to the next ticket. The
        // seconds are not compared, as the clock runs on.
        Assert.StartsWith("00:59:", tickets.m_ChargeTimeText.Text, StringComparison.Ordinal);
        Assert.Equal("+1", tickets.m_lbChargeTicketCount.Text);
    }

    static void SetSeason(TimeSpan left)
    {
        var now = ZVCSynchronizedTime.ServiceTime;
        // Replaces the whole interval table with one season that began nine days ago. A negative
        // time left puts its end in the past, which makes the season over.
        ZVMTempletContainer<ZVMIntervalTemplet>.Drop();
        ZVMTempletContainer<ZVMIntervalTemplet>.Load(
            [
                new ZVMIntervalData
                {
                    key = 1,
                    strKey = "INTERVAL_PASS_1",
                    startDate = now.AddDays(-9),
                    endDate = now + left,
                },
            ],
            static interval => interval.StrKey
        );
    }

    [Fact]
    public void A_shortcut_leads_where_the_player_may_go()
    {
        var opened = new List<Uri>();
        var opener = WebBrowser.Opener;
        // Web addresses go into a list instead of a browser; the static opener is put back right
        // after the click.
        WebBrowser.Opener = opened.Add;
        var button = UiStage.Make(
            "<Object size='100'><ZVCUIComStateButton/><ZVCUIComShortcut m_ShortcutType='SHORTCUT_URL' m_ShortcutParam='https://veltrane.example/news'/></Object>"
        );
        // The click goes to the button, and the shortcut on the same object has to react to it.
        button.GetComponent<ZVCUIComStateButton>()!.PointerClick.Invoke();
        WebBrowser.Opener = opener;
        Assert.Equal("veltrane.example", Assert.Single(opened).Host);

        ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_MAIN, "");
        // At level 2 the arena shortcut gives its reason as a message, and the scene remains home.
        ShellStage.Until(static () => ZVCUIManager.ZVCPopupMessage!.m_lbMessage!.Text == "Opens at Lv. 12", "the reason");
        Assert.Equal(NSI_HOME, stage.Manager.GetNowScenID());

        // A web shortcut without an address leads nowhere, so it hides its object as soon as it is
        // made.
        Assert.False(UiStage.Make("<Object><ZVCUIComShortcut m_ShortcutType='SHORTCUT_URL'/></Object>").ActiveSelf);
    }

    static void Frames(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1f / 30)
        {
            // Each frame is told its length of 1/30 s, so long waits such as 16 seconds take 30
            // steps a second.
            ShellStage.Frame(1f / 30);
        }
    }
}
