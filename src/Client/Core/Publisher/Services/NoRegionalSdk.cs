/*
 * Answers in place of the regional publisher's program when there is none. Calls that owe a report
 * go through Fail, which posts the matching failure to ServiceReports, so callers waiting for an
 * answer are released; the others do nothing or return an empty text or false.
 */
namespace Veltrane.Client;

/// <summary>The publisher's program is not installed.</summary>
sealed class NoRegionalSdk : IRegionalSdk
{
    /// <summary>
    /// An empty JSON object instead of an empty text, so that a receiver can parse it like any
    /// other report.
    /// </summary>
    const string NoDetails = "{}";

    public Action<string, string>? Report { get; set; }

    public void Init() => Fail("onInitFailed");

    public void Login(string customparams) => Fail("onLoginFailed");

    public void Logout(string customparams) => Fail("onLogoutFailed");

    public void Exit() => Fail("onExitFailed");

    public void StartQRLogin(string customparams) => Fail("onQRLoginFailed");

    public void OpenCertification() { }

    public string GetDeviceID() => "";

    public void CallWebView(string title, int fullscreenFlag, int titleFlag, string action, string customparams) =>
        Fail("oncallWebViewFailed");

    public void UserCenter() { }

    public bool CheckPermission(string permission, string param) => false;

    public void RequestPermission(string permission, string param) => Fail("onRequestPermissionFailed");

    public void ClearLocalNotifications() { }

    public void AddLocalPush(string title, string content, string date, string hour, string minute) { }

    public string GetSysLangue() => "";

    public void SetSDKLangue(string langue) => Fail("onLangueChangeFailed");

    public void PrintGameEventLog(string eventID, string? remark) { }

    public void StartGame(string gameparams) { }

    public string SetExtData(string data, string type) => "";

    public string GetECID() => "";

    public void OpenRequestReview() { }

    public string MakeRoleExchangeCode(string gameCode, string activityType, string activityInstanceId, string roleId) => "";

    public void Share(string json) => Fail("onShareFailed");

    /// <summary>
    /// Report is read when the post is delivered, not when the call is made: a receiver set in
    /// between still hears of the failure, and without one it is dropped.
    /// </summary>
    void Fail(string report) => ServiceReports.Post(() => Report?.Invoke(report, NoDetails));
}
