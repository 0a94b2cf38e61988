using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;
using static Veltrane.Client.ZVCPublisherModule;

namespace Veltrane.Client.Tests;

public sealed class RegionalEditionTests : IDisposable
{
    const string Login = """{"opcode":"10001","channel_id":"77","data":"s3cret"}""";

    readonly Func<SceneObject, ZVCPublisherModule> factory = Factory;
    readonly ShellStage stage = new();
    readonly SilentSdk sdk = SilentSdk.Install();
    readonly List<ZVC_PUBLISHER_RESULT_CODE> results = [];

    public RegionalEditionTests()
    {
        Instance.Object.DestroyNow();
        Factory = static owner => owner.AddComponent<ZVCPMPirrek>();
        InitInstance(Note);
        sdk.Report("onInitSuccess");
        results.Clear();
    }

    public void Dispose()
    {
        ZVCPMPirrek.AuthPirrek.InitLoginData();
        ZVMContentsVersionManager.Drop();
        stage.Dispose();
        Factory = factory;
        InitInstance(static (_, _) => { });
    }

    [Theory]
    [InlineData("Login", "onLoginSuccess", Login, NPRC_OK)]
    [InlineData("Login", "onLoginSuccess", "{}", NPRC_AUTH_LOGIN_FAIL)]
    [InlineData("Login", "onLoginSuccess", "{no JSON}", NPRC_AUTH_LOGIN_FAIL)]
    [InlineData("Login", "onLoginCancel", "{}", NPRC_AUTH_LOGIN_FAIL)]
    [InlineData("Logout", "onLogoutSuccess", "{}", NPRC_OK)]
    [InlineData("Logout", "onLogoutCancel", "{}", NPRC_AUTH_LOGOUT_FAIL)]
    [InlineData("Exit", "onExitFailed", "{}", NPRC_AUTH_EXIT_FAIL)]
    [InlineData("QR", "onQRLoginCancel", "{}", NPRC_OK)]
    [InlineData("Notice", "oncallWebViewFailed", "{}", NPRC_NOTICE_FAIL_CONNECT_FAIL)]
    [InlineData("Notice", "oncallWebViewFailed", """{"data":{"action":"enq"}}""", NPRC_SURVEY_FAIL)]
    [InlineData("Notice", "oncallWebViewCancel", "{}", NPRC_OK)]
    [InlineData("Share", "onShareCancel", "{}", NPRC_OK)]
    [InlineData("Share", "onShareFailed", "{}", NPRC_MARKETING_SNS_SHARE_FAIL)]
    public void Each_report_ends_the_call_that_waits_for_it(string call, string report, string text, ZVC_PUBLISHER_RESULT_CODE expected)
    {
        if (call == "Logout")
        {
            sdk.Report("onLoginSuccess", Login);
        }

        Action ask = call switch
        {
            "Login" => () => Auth.LoginToPublisher(Note),
            "Logout" => () => Auth.Logout(Note),
            "Exit" => () => Auth.Exit(Note),
            "QR" => () => Auth.QR_Login(Note),
            "Notice" => () => Notice.OpenNotice(Note),
            _ => () => Marketing.TrySnsShare(SNS_SHARE_TYPE.SST_WEIBO, "a.png", "b.png", Note),
        };
        ask();
        Assert.Empty(results);
        sdk.Report(report, text);
        Assert.Equal([expected], results);
    }

    [Fact]
    public void The_token_goes_to_the_login_server_alone_and_is_forgotten_with_the_logout()
    {
        Auth.LoginToPublisher(Note);
        sdk.Report("onLoginSuccess", Login);
        var request = Assert.IsType<ZVMPacket_PIRREK_LOGIN_REQ>(Auth.MakeLoginServerLoginReqPacket());
        Assert.Equal(("s3cret", "10001", 77, null), (request.tokenData, request.opcode, request.channelId, request.operators));

        stage.Manager.GetConnectGame().SetReconnectKey("key");
        Assert.Equal("key", Assert.IsType<ZVMPacket_RECONNECT_REQ>(Auth.MakeLoginServerLoginReqPacket()).reconnectKey);

        stage.Manager.GetConnectGame().SetReconnectKey("   ");
        Auth.Logout(null);
        sdk.Report("onLogoutSuccess");
        Assert.Equal("", Assert.IsType<ZVMPacket_PIRREK_LOGIN_REQ>(Auth.MakeLoginServerLoginReqPacket()).tokenData);
        Assert.DoesNotContain("s3cret", stage.LastLines, StringComparison.Ordinal);
    }

    [Fact]
    public void Whoever_is_not_logged_in_can_log_out_and_take_another_account()
    {
        Auth.Logout(Note);
        Assert.Equal([NPRC_OK], results);
        sdk.Calls.Clear();
        Auth.ChangeAccount(Note, syncAccount: false);
        Assert.Equal(["Login|"], sdk.Calls);
    }

    [Fact]
    public void Whoever_tries_again_when_nobody_has_answered_hears_the_second_answer()
    {
        sdk.Report("onLoginSuccess", Login);
        Auth.Logout((_, _) => Auth.Logout(Note));
        ShellStage.Frames(API_TIMEOUT + 1);
        sdk.Report("onLogoutSuccess");
        Assert.Equal([NPRC_OK], results);
    }

    [Fact]
    public void Notifications_are_cleared_and_added_again_with_each_change()
    {
        stage.Manager.SetMyUserData(new ZVMUserData { m_UserUID = 5 });
        sdk.Calls.Clear();
        Push.SetAlarm(ZVC_GAME_OPTION_ALARM_GROUP.ALLOW_ALL_ALARM, true);
        var due = ZVCSynchronizedTime.GetServerUTCTime().AddDays(10).ToLocalTime();
        Assert.Equal("ClearLocalNotifications", sdk.Calls[0]);
        Assert.Contains($"|{due:yyyyMMdd}|{due:HH}|", Assert.Single(sdk.Calls[1..]), StringComparison.Ordinal);

        sdk.Calls.Clear();
        Push.SetAlarm(ZVC_GAME_OPTION_ALARM_GROUP.ALLOW_ALL_ALARM, false);
        Push.SetAlarm(ZVC_GAME_OPTION_ALARM_GROUP.ALLOW_ALL_ALARM, false);
        Assert.Equal(["ClearLocalNotifications"], sdk.Calls);
    }

    [Theory]
    [InlineData("""{"ko":"안녕","en":"Hello"}""", "Hello")]
    [InlineData("  {\"en\":\"Hello\"} ", "Hello")]
    [InlineData("""{"ko":"안녕"}""", "Cannot find key [en]")]
    [InlineData("{Hello}", "'H' is an invalid start of a property name.*")]
    [InlineData("{", "{")]
    [InlineData("Hello", "Hello")]
    public void In_its_region_one_text_holds_all_languages(string text, string expected)
    {
        Assert.Equal(text, Localization.GetTranslationIfJson(text));
        ZVMContentsVersionManager.AddTag("SEA");
        var shown = Localization.GetTranslationIfJson(text);
        Assert.True(expected.EndsWith('*') ? shown.StartsWith(expected[..^1], StringComparison.Ordinal) : shown == expected, shown);
    }

    [Theory]
    [InlineData(ZVM_NATIONAL_CODE.NNC_ENG, "ko", ZVM_NATIONAL_CODE.NNC_KOREA)]
    [InlineData(ZVM_NATIONAL_CODE.NNC_ENG, "ja", ZVM_NATIONAL_CODE.NNC_ENG)]
    [InlineData(ZVM_NATIONAL_CODE.NNC_ENG, "", ZVM_NATIONAL_CODE.NNC_ENG)]
    [InlineData(ZVM_NATIONAL_CODE.NNC_SIMPLIFIED_CHINESE, "ko", ZVM_NATIONAL_CODE.NNC_SIMPLIFIED_CHINESE)]
    public void The_first_language_is_the_devices_where_the_game_speaks_it(
        ZVM_NATIONAL_CODE edition,
        string device,
        ZVM_NATIONAL_CODE expected
    )
    {
        sdk.Returns["GetSysLangue"] = device;
        Localization.SetDefaultLanage(edition);
        Assert.Equal(expected, Localization.GetDefaultLanguage());
    }

    [Fact]
    public void The_publisher_hears_who_plays()
    {
        (ZVCDownloadConfig.s_ServerID, ZVCDownloadConfig.s_ServerName) = ("1", "1");
        sdk.Report("onLoginSuccess", Login);
        var user = new ZVMUserData
        {
            m_UserUID = 5,
            m_UserLevel = 7,
            m_UserNickName = "nora",
        };
        user.m_ZVMUserDateData.m_RegisterTime = DateTime.UnixEpoch.AddSeconds(1_600_000_123);
        Statistics.OnLoginSuccessToVT(
            new()
            {
                userData = user,
                pirrekUserData = new() { userId = "PK5" },
            }
        );
        Assert.Equal(
            "StartGame|{\"GameUid\":\"PK5\",\"RoleId\":\"5\",\"RoleLevel\":\"7\",\"ServerId\":\"1\",\"ServerName\":\"1\",\"GameName\":\"nora\","
                + "\"Balance\":0,\"PartyName\":\"\",\"VipLevel\":0,\"RoleCreateTime\":1600000128}",
            sdk.Calls[^1]
        );
    }

    [Theory]
    [InlineData("SEA", "3010161001", false)]
    [InlineData("SEA", "3010021001", true)]
    [InlineData("TWN", "3010161001", true)]
    [InlineData("CHN", "3010021001", false)]
    [InlineData("CHN", "", false)]
    public void A_rating_is_asked_for_where_the_store_takes_it(string country, string store, bool isAsked)
    {
        sdk.Returns["GetECID"] = store;
        ZVMContentsVersionManager.AddTag(country);
        Assert.Equal(isAsked, Marketing.MarketReviewEnabled());
    }

    [Theory]
    [InlineData(2400, 1080, 350, 110, 10, 1699, 960)]
    [InlineData(1000, 1080, 0, 308, 208, 1000, 564)]
    public void A_page_fits_below_its_bar(int width, int height, int x, int top, int bottom, int webWidth, int webHeight)
    {
        Screen.Size = new(width, height);
        ZVCPopupWebBG.CalculateMarginSizeForMVPWeb(
            out var marginX,
            out var marginTop,
            out var marginBottom,
            out var pageWidth,
            out var pageHeight
        );
        Assert.Equal((x, top, bottom, webWidth, webHeight), (marginX, marginTop, marginBottom, pageWidth, pageHeight));
    }

    void Note(ZVC_PUBLISHER_RESULT_CODE result, string? text) => results.Add(result);
}
