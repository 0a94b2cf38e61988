/*
 * Starts the store, records whether that worked, and supplies the parts that sign in, show
 * notices, name servers and pick the language. Statistics are borrowed from the edition without a
 * publisher, so a change to StatisticsNone reaches this one too.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

/// <summary>The edition that a desktop store sells. The store signs its players in.</summary>
public sealed partial class ZVCPMSteamPC : ZVCPublisherModule
{
    protected override ePublisherType _PublisherType => ePublisherType.STEAM;

    protected override bool _Busy => false;

    /// <summary>
    /// The value of showPopup changes nothing: only the message and the callback are passed on to
    /// Complete.
    /// </summary>
    public static void RunFakeProcess(OnComplete? dOnComplete, string fakeMessage, bool showPopup) => Complete(fakeMessage, dOnComplete);

    protected override void OnTimeOut() { }

    protected override void _Init(OnComplete onComplete)
    {
        var isStarted = PublisherServices.Store.Start();
        // The state is set before the callback runs, so code in the callback already sees the
        // outcome of the start.
        InitState = isStarted ? ePublisherInitState.Initialized : ePublisherInitState.NotInitialized;
        onComplete(isStarted ? NPRC_OK : NPRC_STEAM_INITIALIZE_FAIL);
    }

    protected override ZVCPMAuthentication MakeAuthInstance() => new AuthSteam();

    protected override ZVCPMStatistics MakeStatisticsInstance() => new ZVCPMNone.StatisticsNone();

    protected override ZVCPMNotice MakeNoticeInstance() => new NoticeSteam();

    protected override ZVCPMServerInfo MakeServerInfoInstance() => new ServerInfoSteam();

    protected override ZVCPMLocalization MakeLocalizationInstance() => new LocalizationSteam();

    public sealed class ServerInfoSteam : ZVCPMServerInfo
    {
        public override bool GetUseLocalSaveLastServerInfoToGetTags() => false;
    }
}
