using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

/// <summary>The edition without a publisher: every call succeeds at once, and the player signs in with an id kept on the device.</summary>
public sealed partial class ZVCPMNone : ZVCPublisherModule
{
    static bool s_bWait;

    protected override ePublisherType _PublisherType => ePublisherType.None;

    protected override bool _Busy => s_bWait;

    public static void RunFakeProcess(OnComplete? dOnComplete, string fakeMessage) => Complete(fakeMessage, dOnComplete);

    protected override void OnTimeOut() => s_bWait = false;

    protected override void _Init(OnComplete onComplete)
    {
        // Set before the callback can run, so whoever continues from there finds the module
        // initialized.
        InitState = ePublisherInitState.Initialized;
        RunFakeProcess(onComplete, "Init");
    }

    protected override ZVCPMAuthentication MakeAuthInstance() => new AuthNone();

    protected override ZVCPMStatistics MakeStatisticsInstance() => new StatisticsNone();

    protected override ZVCPMNotice MakeNoticeInstance() => new NoticeNone();

    public sealed class PermissionNone : ZVCPMPermission
    {
        public override void RequestCameraPermission(OnComplete? dOnComplete) => dOnComplete?.Invoke(NPRC_OK);
    }

    /// <summary>
    /// ZVCPMSteamPC creates this class as well, so what is done here also applies to that edition.
    /// </summary>
    public sealed class StatisticsNone : ZVCPMStatistics
    {
        /// <summary>
        /// Nobody waits for a statistic, hence no callback; the data is left out of the message.
        /// </summary>
        protected override void LogClientActionForPublisher(eClientAction funnelPosition, int key, string? data) =>
            RunFakeProcess(null, $"SendFunnel : {funnelPosition} {key}");
    }

    public sealed class LocalizationNone : ZVCPMLocalization
    {
        public override ZVM_NATIONAL_CODE GetDefaultLanguage() => ZVM_NATIONAL_CODE.NNC_KOREA;
    }
}
