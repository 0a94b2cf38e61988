using static Veltrane.Client.ZVCUILobby;
using static Veltrane.Model.ZVM_SCEN_ID;

namespace Veltrane.Client.Tests;

/// <summary>The real home screen, from the game's own layouts and tables.</summary>
public sealed class LobbyTests : IDisposable
{
    readonly ShellStage stage = new();
    readonly ZVMUserData user = new() { m_UserUID = 1, m_UserNickName = "Tess", m_UserLevel = 2 };
    readonly ZVCUILobby lobby;

    public LobbyTests()
    {
        stage.UntilScen(NSI_LOGIN);
        stage.Manager.SetMyUserData(user);
        ZVCContentManager.AddUnlockableContents();
        stage.Manager.ScenChangeFade(NSI_HOME);
        stage.UntilScen(NSI_HOME);
        ShellStage.Until(static () => ZVCUIManager.GetOpenedUIByType<ZVCUILobby>() is not null, "the lobby", () => stage.LastLines);
        lobby = ZVCUIManager.GetOpenedUIByType<ZVCUILobby>()!;
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_door_is_locked_until_the_player_has_the_level_for_it()
    {
        var arena = lobby.GetButton(eUIMenu.PVP)!;
        Assert.True(arena.m_objLock!.ActiveSelf);
        Assert.Equal("Opens at Lv. 12", arena.m_lbLock!.Text);

        user.UserLevel = 12;
        ShellStage.Frame();

        Assert.False(arena.m_objLock.ActiveSelf);
        Assert.Equal("12", lobby.m_UIUserInfo.m_lbLevel.Text);
    }

    [Fact]
    public void What_the_player_gets_shows_at_once()
    {
        Assert.Equal("Tess", lobby.m_UIUserInfo.m_lbUserName.Text);

        ZVCMailManager.SetCount(3);
        user.m_InventoryData.AddItemMisc(ZVMMain.IMI_CREDIT, 1500, 0);
        ShellStage.Until(() => lobby.m_UIUserInfo.m_UICountCredit.m_lbCount!.Text == "1,500", "the credits");

        Assert.True(lobby.m_menuMail!.m_objNotifyRoot!.ActiveSelf);
        Assert.True(lobby.MenuHasNotify(eUIMenu.Mail));
    }

    [Fact]
    public void The_menus_leave_the_characters_alone_after_a_while_and_come_back_with_a_touch()
    {
        Frames(16);
        Assert.True(lobby.m_CanvasGroup.Alpha < 1);
        Frames(1.5f);
        Assert.False(lobby.Object.IsActive);

        lobby.OnBackButton();

        Assert.True(lobby.Object.IsActive);
        Assert.Equal(1, lobby.m_CanvasGroup.Alpha);
        Assert.False(ZVCPopupOKCancel.isOpen());
    }

    [Fact]
    public void A_shortcut_leads_where_the_player_may_go()
    {
        var opened = new List<Uri>();
        var opener = WebBrowser.Opener;
        WebBrowser.Opener = opened.Add;
        var button = UiStage.Make("<Object size='100'><ZVCUIComStateButton/><ZVCUIComShortcut m_ShortcutType='SHORTCUT_URL' m_ShortcutParam='https://veltrane.example/news'/></Object>");
        button.GetComponent<ZVCUIComStateButton>()!.PointerClick.Invoke();
        WebBrowser.Opener = opener;
        Assert.Equal("veltrane.example", Assert.Single(opened).Host);

        ZVCContentManager.MoveToShortCut(ZVM_SHORTCUT_TYPE.SHORTCUT_PVP_MAIN, "");
        ShellStage.Until(static () => ZVCUIManager.ZVCPopupMessage!.m_lbMessage!.Text == "Opens at Lv. 12", "the reason");
        Assert.Equal(NSI_HOME, stage.Manager.GetNowScenID());

        Assert.False(UiStage.Make("<Object><ZVCUIComShortcut m_ShortcutType='SHORTCUT_URL'/></Object>").ActiveSelf);
    }

    static void Frames(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1f / 30)
        {
            ShellStage.Frame(1f / 30);
        }
    }
}
