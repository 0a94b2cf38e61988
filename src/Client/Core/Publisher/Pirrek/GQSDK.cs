/*
 * Passes the game's calls down to PublisherServices.Regional and turns the reports that come back
 * into calls on the static handlers of the module's parts. Init has to run before a call that
 * waits for a report, because it connects OnReport. Calls such as Login get their result later as
 * a report, while others, such as GetDeviceID, return it directly. IsLoggedIn is kept from the
 * reports: a login with a token sets it, a successful logout clears it, and Logout and StartGame
 * do nothing without it.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using static Veltrane.Client.ZVCPMPirrek;

namespace Veltrane.Client;

/// <summary>
/// The bridge to the regional publisher's program: hands calls down to it, and its reports to the part of the module that they are for.
/// Their texts hold the login's token, so none is ever logged.
/// </summary>
public sealed class GQSDK : Component
{
    static GQSDK? instance;

    /// <summary>
    /// Creates the scene object on first use, and again once the old bridge is destroyed; a new
    /// bridge starts with IsLoggedIn false. SurvivesSceneLoad keeps the object, and so the login
    /// state, when the scene changes.
    /// </summary>
    public static GQSDK Instance =>
        instance is { IsDestroyed: false } bridge
            ? bridge
            : instance = new SceneObject("GQSDKMain") { SurvivesSceneLoad = true }.AddComponent<GQSDK>();

    /// <summary>Whether a player is logged in, and so can log out.</summary>
    public bool IsLoggedIn { get; private set; }

    static IRegionalSdk Sdk => PublisherServices.Regional;

    public void Init()
    {
        // Connected before Sdk.Init, so that a report sent during that call is not lost.
        Sdk.Report = OnReport;
        Sdk.Init();
    }

    public void Login(string customparams) => Sdk.Login(customparams);

    public void Logout(string customparams)
    {
        // Without a login the call is dropped and no report follows, so a caller that waits for
        // one must check IsLoggedIn first, as AuthPirrek.Logout does.
        if (IsLoggedIn)
        {
            Sdk.Logout(customparams);
        }
    }

    public void exit() => Sdk.Exit();

    public string GetDeviceID() => Sdk.GetDeviceID();

    public void doOpenCertification() => Sdk.OpenCertification();

    public void doStartQRLogin(string customparams) => Sdk.StartQRLogin(customparams);

    public void callWebView(string title, int fullscreen_flag, int title_flag, string action, string customparams) =>
        Sdk.CallWebView(title, fullscreen_flag, title_flag, action, customparams);

    public void userCenter() => Sdk.UserCenter();

    public bool checkPermission(string permission, string param) => Sdk.CheckPermission(permission, param);

    public void requestPermission(string permission, string param) => Sdk.RequestPermission(permission, param);

    public void clearLocalNotifications() => Sdk.ClearLocalNotifications();

    public void doAddLocalPush(string title, string content, string date, string hour, string min) =>
        Sdk.AddLocalPush(title, content, date, hour, min);

    public string getSysLangue() => Sdk.GetSysLangue();

    public void setSDKLangue(string langue) => Sdk.SetSDKLangue(langue);

    public void printGameEventLog(string eventID, string? remark) => Sdk.PrintGameEventLog(eventID, remark);

    public void StartGame(string gameparams)
    {
        if (IsLoggedIn)
        {
            Sdk.StartGame(gameparams);
        }
    }

    public string doSetExtData(string data, string type) => Sdk.SetExtData(data, type);

    public string getECID() => Sdk.GetECID();

    public void doOpenRequestReview() => Sdk.OpenRequestReview();

    public string MakeRoleExchangeCode(string gameCode, string activityType, string activityInstanceId, string roleId) =>
        Sdk.MakeRoleExchangeCode(gameCode, activityType, activityInstanceId, roleId);

    public void doshare(string json) => Sdk.Share(json);

    void OnReport(string report, string text)
    {
        Log.Debug($"GQSDK {report}");
        // Read before the name is looked at: a text that is no JSON becomes an empty object, so
        // reports that need no data still reach their handler.
        var msg = Parse(text);
        // A report with a name not listed here has no effect beyond the log line above.
        switch (report)
        {
            case "onInitSuccess":
                OnInitSuccess(msg);
                break;
            case "onInitFailed":
                OnInitFailed();
                break;
            case "onLoginSuccess":
                OnLogin(msg);
                break;
            case "onLoginFailed":
                AuthPirrek.OnLoginFailFromPubAuth();
                break;
            case "onLoginCancel":
                AuthPirrek.OnLoginCancelFromPubAuth();
                break;
            case "onLogoutSuccess":
                // Cleared before the handler runs, because its callback may start the next login
                // at once, as ChangeAccount does; clearing it afterwards could wipe out that new
                // login.
                IsLoggedIn = false;
                AuthPirrek.OnLogoutSuccess();
                break;
            // A cancelled logout counts as a failed one, and IsLoggedIn stays as it was.
            case "onLogoutFailed" or "onLogoutCancel":
                AuthPirrek.OnLogoutFail();
                break;
            case "onExitSuccess":
                AuthPirrek.OnExitSuccess();
                break;
            case "onExitFailed":
                AuthPirrek.OnExitFail();
                break;
            // Cancelling ends the wait with NPRC_OK like a success, so whoever waits cannot tell
            // the two apart.
            case "onQRLoginSuccess" or "onQRLoginCancel":
                AuthPirrek.OnQR_LoginSuccess();
                break;
            case "onQRLoginFailed":
                AuthPirrek.OnQR_LoginFail();
                break;
            case "oncallWebViewSuccess":
                // The handler gets null when "data" is missing or is not an object.
                WebviewPirrek.OnCallWebViewSuccess(msg["data"] as JsonObject);
                break;
            case "oncallWebViewFailed":
                WebviewPirrek.OnCallWebViewFail(msg["data"] as JsonObject);
                break;
            case "oncallWebViewCancel":
                WebviewPirrek.OnCallWebViewCancel();
                break;
            case "onRequestPermissionSuccess" or "onRequestPermissionFailed":
                PermissionPirrek.OnRequestPermission(report == "onRequestPermissionSuccess");
                break;
            case "onLangueChangeSuccess" or "onLangueChangeFailed":
                LocalizationPirrek.OnResultSetSDK_Lang(report == "onLangueChangeSuccess");
                break;
            // A cancelled share is answered like a finished one, with NPRC_OK.
            case "onShareSuccess" or "onShareCancel":
                MarketingPirrek.OnShareSuccess();
                break;
            case "onShareFailed":
                MarketingPirrek.OnShareFail();
                break;
        }
    }

    void OnLogin(JsonObject msg)
    {
        // Without a token the game's server would refuse the player, and nobody would ask for another one.
        var token = msg.TextOf("data");
        // Set before AuthPirrek hears of the login, so that its callbacks can already use
        // StartGame and Logout. A success report with an empty "data" sets it back to false and
        // ends as a failed login.
        IsLoggedIn = token.Length > 0;
        if (IsLoggedIn)
        {
            // The operators are optional: null is passed when they are missing or are an object or
            // array instead of a plain value.
            AuthPirrek.OnLoginSuccessFromPubAuth(
                msg.TextOf("opcode"),
                msg.TextOf("channel_id"),
                token,
                (msg["operators"] as JsonValue)?.ToString()
            );
        }
        else
        {
            AuthPirrek.OnLoginFailFromPubAuth();
        }
    }

    /// <summary>Reads JSON; anything else gives an empty object.</summary>
    static JsonObject Parse(string text)
    {
        try
        {
            // Valid JSON that is no object, such as [1] or null, also ends as an empty object, but
            // without the warning.
            return JsonNode.Parse(text) as JsonObject ?? [];
        }
        catch (JsonException)
        {
            // The text itself is left out of the warning because it may hold the token.
            Log.Warn("The publisher's program has reported something that is no JSON");
            return [];
        }
    }
}
