namespace Veltrane.Client;

/// <summary>The regional publisher's program on the player's device, as its documents name the calls.</summary>
public interface IRegionalSdk
{
    /// <summary>Takes the reports: their name, such as onLoginSuccess, and a JSON text. Called through <see cref="ServiceReports"/>.</summary>
    Action<string, string>? Report { get; set; }

    /// <summary>onInitSuccess or onInitFailed.</summary>
    void Init();

    /// <summary>onLoginSuccess, onLoginFailed or onLoginCancel.</summary>
    void Login(string customparams);

    /// <summary>onLogoutSuccess, onLogoutFailed or onLogoutCancel.</summary>
    void Logout(string customparams);

    /// <summary>onExitSuccess or onExitFailed.</summary>
    void Exit();

    /// <summary>onQRLoginSuccess, onQRLoginCancel or onQRLoginFailed.</summary>
    void StartQRLogin(string customparams);

    void OpenCertification();

    string GetDeviceID();

    /// <summary>oncallWebViewSuccess, oncallWebViewCancel or oncallWebViewFailed.</summary>
    void CallWebView(string title, int fullscreenFlag, int titleFlag, string action, string customparams);

    void UserCenter();

    bool CheckPermission(string permission, string param);

    /// <summary>onRequestPermissionSuccess or onRequestPermissionFailed.</summary>
    void RequestPermission(string permission, string param);

    void ClearLocalNotifications();

    /// <param name="date">The device's local day: yyyyMMdd.</param>
    void AddLocalPush(string title, string content, string date, string hour, string minute);

    string GetSysLangue();

    /// <summary>onLangueChangeSuccess or onLangueChangeFailed.</summary>
    void SetSDKLangue(string langue);

    void PrintGameEventLog(string eventID, string? remark);

    void StartGame(string gameparams);

    string SetExtData(string data, string type);

    /// <summary>The store from which the program came.</summary>
    string GetECID();

    void OpenRequestReview();

    string MakeRoleExchangeCode(string gameCode, string activityType, string activityInstanceId, string roleId);

    /// <summary>onShareSuccess, onShareCancel or onShareFailed.</summary>
    void Share(string json);
}
