using System.Text.Json.Nodes;

namespace Veltrane.Hosting;

/// <summary>
/// The regional publisher's program. It signs in with the local server's tickets, and its pages are the system's browser behind a window
/// of the game's: that the player closes it is the page's report.
/// </summary>
/// <param name="ticket">Asks the local server for a new one.</param>
sealed class RegionalStandIn(StandInAnswers answers, Func<string> ticket) : IRegionalSdk
{
    const string Channel = "1000000002";
    const string Store = "3010021001";
    const string Survey = "enq";

    /// <summary>The texts that name the pages.</summary>
    static readonly Dictionary<string, string> titles = new()
    {
        ["notice"] = "SI_REGIONAL_NOTICES",
        [Survey] = "SI_LOBBY_SURVEY",
        ["faq"] = "SI_REGIONAL_QUESTIONS",
        ["userInfo"] = "SI_REGIONAL_ACCOUNT",
        ["agreement"] = "SI_LOGIN_TERMS",
        ["privacy"] = "SI_LOGIN_PRIVACY",
        ["userCenter"] = "SI_REGIONAL_SUPPORT",
        ["review"] = "SI_REGIONAL_STORE",
    };

    public Action<string, string>? Report { get; set; }

    public void Init() => Answer(nameof(Init), "onInit", static () => new() { ["isReview"] = 0 });

    public void Login(string customparams) =>
        Answer(
            nameof(Login),
            "onLogin",
            () =>
                new()
                {
                    ["opcode"] = "10001",
                    ["channel_id"] = Channel,
                    ["data"] = ticket(),
                }
        );

    public void Logout(string customparams) => Answer(nameof(Logout), "onLogout");

    public void Exit() => Answer(nameof(Exit), "onExit");

    public void StartQRLogin(string customparams) => Answer(nameof(StartQRLogin), "onQRLogin");

    public void OpenCertification() { }

    public string GetDeviceID() => DeviceId.Value;

    public void CallWebView(string title, int fullscreenFlag, int titleFlag, string action, string customparams)
    {
        // The page opens one window, however often it has to report.
        var reports = 0;
        answers.Give(
            nameof(CallWebView),
            answer =>
            {
                if (answer != ServiceAnswer.Success)
                {
                    Tell($"oncallWebView{(answer == ServiceAnswer.Failure ? "Failed" : "Cancel")}", action);
                }
                else if (reports++ == 0)
                {
                    Show(action, ReportEnd);
                }
            }
        );

        void ReportEnd()
        {
            for (; reports > 0; reports--)
            {
                Tell(HasAnswered(action) ? "oncallWebViewSuccess" : "oncallWebViewCancel", action);
            }
        }
    }

    public void UserCenter() => Show("userCenter", null);

    public bool CheckPermission(string permission, string param) => false;

    public void RequestPermission(string permission, string param) => Answer(nameof(RequestPermission), "onRequestPermission");

    public void ClearLocalNotifications() { }

    public void AddLocalPush(string title, string content, string date, string hour, string minute) { }

    public string GetSysLangue() => ZVCLocalization.GetBySystemLanguageCode();

    public void SetSDKLangue(string langue) => Answer(nameof(SetSDKLangue), "onLangueChange");

    public void PrintGameEventLog(string eventID, string? remark) { }

    public void StartGame(string gameparams) { }

    public string SetExtData(string data, string type) => "";

    public string GetECID() => Store;

    public void OpenRequestReview() => Show("review", null);

    public string MakeRoleExchangeCode(string gameCode, string activityType, string activityInstanceId, string roleId) =>
        $"{gameCode}-{activityInstanceId}-{roleId}";

    public void Share(string json) => Answer(nameof(Share), "onShare");

    /// <summary>Nobody answers a survey that he has not opened.</summary>
    static bool HasAnswered(string action) => action != Survey || ZVCPopupNoticeWeb.LoadedInstance?.WasOpened == true;

    static void Show(string page, Action? onClosed) =>
        ZVCPopupNoticeWeb.Instance?.Open(
            PublisherAddresses.Current.Pages.GetValueOrDefault(page, ""),
            (_, _) => onClosed?.Invoke(),
            ZVCStringTable.GetString(titles[page])
        );

    void Answer(string call, string report, Func<JsonObject>? details = null) =>
        answers.Give(
            call,
            answer =>
            {
                var text = answer == ServiceAnswer.Success ? details?.Invoke().ToJsonString() : null;
                Report?.Invoke(report + (answer == ServiceAnswer.Failure ? "Failed" : answer.ToString()), text ?? "{}");
            }
        );

    void Tell(string report, string action) =>
        ServiceReports.Post(() =>
            Report?.Invoke(report, new JsonObject { ["data"] = new JsonObject { ["action"] = action } }.ToJsonString())
        );
}
