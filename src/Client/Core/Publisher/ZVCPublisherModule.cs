namespace Veltrane.Client;

/// <summary>
/// The services of the edition's publisher: sign-in, notices, pushes, statistics. One class for each edition derives from it; the
/// rest of the client uses the static side. Whatever takes time ends in a completion, on the main thread.
/// </summary>
public abstract partial class ZVCPublisherModule : Component
{
    static ZVCPublisherModule? s_Instance;

    /// <summary>Gets the result and, if the publisher gave one, a text of its own.</summary>
    public delegate void OnComplete(ZVC_PUBLISHER_RESULT_CODE resultCode, string? additionalError = null);

    /// <summary>A call to the publisher that ends in the given completion.</summary>
    public delegate void Func(OnComplete onComplete);

    public enum ePublisherType
    {
        None,
        MorlenQob,
        Pirrek,
        MorlenPC,
        TL_Gamebase,
        MorlenQobJP,
        JPPC,
        STEAM,
    }

    public enum ePublisherInitState
    {
        NotInitialized,
        Maintanance,
        Initialized,
    }

    /// <summary>The edition's module class. <see cref="Edition"/> sets it at start.</summary>
    public static Func<SceneObject, ZVCPublisherModule> Factory { get; set; } = static owner => owner.AddComponent<ZVCPMNone>();

    public static ZVCPublisherModule Instance => s_Instance is { IsDestroyed: false } instance ? instance : MakeInstance();

    public static ePublisherInitState InitState { get; protected set; }

    public static string LastError { get; set; } = "";

    public static ZVCPMAuthentication Auth { get; private set; } = new ZVCPMNone.AuthNone();

    public static ZVCPMStatistics Statistics { get; private set; } = new ZVCPMNone.StatisticsNone();

    public static ZVCPMNotice Notice { get; private set; } = new ZVCPMNone.NoticeNone();

    public static ZVCPMPush Push { get; private set; } = new ZVCPMNone.PushNone();

    public static ZVCPMPermission Permission { get; private set; } = new ZVCPMNone.PermissionNone();

    public static ZVCPMServerInfo ServerInfo { get; private set; } = new ZVCPMNone.ServerInfoDefault();

    public static ZVCPMLocalization Localization { get; private set; } = new ZVCPMNone.LocalizationNone();

    public static ZVCPMMarketing Marketing { get; private set; } = new ZVCPMNone.MarketingNone();

    public static ePublisherType PublisherType => Instance._PublisherType;

    public static bool Busy => Instance._Busy;

    protected abstract ePublisherType _PublisherType { get; }

    protected abstract bool _Busy { get; }

    /// <summary>The module runs against the publisher's review server.</summary>
    protected virtual bool IsReviewServer => false;

    public static bool IsBusy() => Busy;

    public static ZVCPublisherModule MakeInstance()
    {
        var owner = new SceneObject(nameof(ZVCPublisherModule)) { SurvivesSceneLoad = true };
        return s_Instance = Factory(owner);
    }

    /// <summary>Makes all services anew and starts the module.</summary>
    public static void InitInstance(OnComplete onComplete)
    {
        Log.Debug("[ZVCPM] InitInstance");
        var module = Instance;
        Auth = module.MakeAuthInstance();
        Statistics = module.MakeStatisticsInstance();
        Notice = module.MakeNoticeInstance();
        Push = module.MakePushInstance();
        Push.Init();
        Permission = module.MakePermissionInstance();
        ServerInfo = module.MakeServerInfoInstance();
        Localization = module.MakeLocalizationInstance();
        Marketing = module.MakeMarketingInstance();
        module._Init(onComplete);
    }

    public static void DoAfterLogout()
    {
        if (InitState != ePublisherInitState.Initialized || !Auth.Init())
        {
            return;
        }

        Permission.Init();
        Marketing.Init();
        Localization.Init();
    }

    /// <summary>Answers for a call that cannot start now.</summary>
    public static bool CheckBusy(OnComplete? onComplete)
    {
        if (!Busy)
        {
            return true;
        }

        Log.Debug("Busy!!");
        onComplete?.Invoke(ZVC_PUBLISHER_RESULT_CODE.NPRC_BUSY);
        return false;
    }

    public static bool CheckReviewServerSkipVariant(string? assetVariant) =>
        assetVariant is "vkor" or "vjpn" or "vchn" && Instance.IsReviewServer;

    /// <summary>Leaves the game, so that the player can get a newer program from the store.</summary>
    public static void MoveToMarket() => App.Quit();

    /// <summary>Must set <see cref="InitState"/> and complete.</summary>
    protected abstract void _Init(OnComplete onComplete);

    /// <summary>A call took longer than its caller would wait.</summary>
    protected abstract void OnTimeOut();

    protected abstract ZVCPMAuthentication MakeAuthInstance();

    protected abstract ZVCPMStatistics MakeStatisticsInstance();

    protected abstract ZVCPMNotice MakeNoticeInstance();

    protected virtual ZVCPMPush MakePushInstance() => new ZVCPMNone.PushNone();

    protected virtual ZVCPMPermission MakePermissionInstance() => new ZVCPMNone.PermissionNone();

    protected virtual ZVCPMServerInfo MakeServerInfoInstance() => new ZVCPMNone.ServerInfoDefault();

    protected virtual ZVCPMLocalization MakeLocalizationInstance() => new ZVCPMNone.LocalizationNone();

    protected virtual ZVCPMMarketing MakeMarketingInstance() => new ZVCPMNone.MarketingNone();
}
