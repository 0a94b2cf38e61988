/*
 * Stands in for a real publisher by reporting whichever edition a test has put into the static
 * Type, finishing its start at once and borrowing the authentication, statistics and notices of
 * ZVCPMNone.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client.Tests;

/// <summary>An edition with a publisher at which everybody is signed in.</summary>
sealed class SignedInPublisher : ZVCPublisherModule
{
    public static ePublisherType Type { get; set; }

    protected override ePublisherType _PublisherType => Type;

    protected override bool _Busy => false;

    protected override void _Init(OnComplete onComplete)
    {
        // The state is set before the callback, so whoever is called back already finds the
        // publisher initialized.
        InitState = ePublisherInitState.Initialized;
        onComplete(NPRC_OK);
    }

    protected override void OnTimeOut() { }

    protected override ZVCPMAuthentication MakeAuthInstance() => new ZVCPMNone.AuthNone();

    protected override ZVCPMStatistics MakeStatisticsInstance() => new ZVCPMNone.StatisticsNone();

    protected override ZVCPMNotice MakeNoticeInstance() => new ZVCPMNone.NoticeNone();
}
