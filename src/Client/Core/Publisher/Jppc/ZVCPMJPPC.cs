using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

/// <summary>The desktop edition that the main publisher's launcher starts in Japan.</summary>
public sealed partial class ZVCPMJPPC : ZVCPublisherModule
{
    /// <summary>What both publisher and customer centre call the game.</summary>
    public const string GAME_ID = "STAGE";

    protected override ePublisherType _PublisherType => ePublisherType.JPPC;

    protected override bool _Busy => false;

    /// <summary>Completes a call to a service that this publisher does not have.</summary>
    public static void RunFakeProcess(OnComplete? dOnComplete, string fakeMessage, bool showPopup) => Complete(fakeMessage, dOnComplete);

    /// <summary>The sign-on has ended over there, and the game with it.</summary>
    public static void OnAuthClosedCallback(uint nType) =>
        ZVCPopupOKCancel.OpenOKBox(
            ZVCStringTable.GetString("SI_DP_ERROR"),
            nType switch
            {
                1 => "인증 서비스가 중지 되었습니다.",
                2 => "네트워크 연결에 실패했습니다.",
                20014 => "IP가 변경 되었습니다.",
                20015 => "Morlen 패스포트가 유효하지 않습니다.",
                20018 => "다른 세션에 의해 로그아웃 되었습니다.",
                _ => "인증 서버 접속이 끊겼습니다.",
            },
            App.Quit
        );

    protected override void OnTimeOut() { }

    protected override void _Init(OnComplete dOnComplete)
    {
        if (ZVCDefineManager.DEFINE_MV_PC_TEST || ZVCDefineManager.DEFINE_MV_PC_STAGE || ZVCDefineManager.DEFINE_MV_PC_LIVE)
        {
            InitState = ePublisherInitState.Initialized;
            PublisherServices.SignOn.Closed = OnAuthClosedCallback;
            dOnComplete(NPRC_OK);
            return;
        }

        ZVCPopupOKCancel.OpenOKBox(ZVCStringTable.GetString("SI_DP_ERROR"), "Stage Build인지 Live Build인지 알 수 없습니다.", App.Quit);
    }

    protected override ZVCPMAuthentication MakeAuthInstance() => new AuthJPPC();

    protected override ZVCPMStatistics MakeStatisticsInstance() => new ZVCPMNone.StatisticsNone();

    protected override ZVCPMNotice MakeNoticeInstance() => new NoticeJPPC();

    protected override ZVCPMServerInfo MakeServerInfoInstance() => new ServerInfoJPPC();

    public sealed class ServerInfoJPPC : ZVCPMServerInfo
    {
        public override bool GetUseLocalSaveLastServerInfoToGetTags() => false;
    }
}
