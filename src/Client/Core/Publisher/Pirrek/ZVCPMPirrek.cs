/*
 * Starts the regional publisher's program and supplies the edition's own parts, such as sign-in
 * and statistics, through the Make methods. _Init leaves its callback with s_dOnCompleteInit and
 * starts GQSDK; the answer comes back through OnInitSuccess or OnInitFailed, which set InitState
 * and then end the wait.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

/// <summary>The regional publisher's edition. Its program on the player's device signs in, shows pages and shares pictures.</summary>
public sealed partial class ZVCPMPirrek : ZVCPublisherModule
{
    /// <summary>Seconds for which a page may keep the game from hearing its server.</summary>
    public const float TIME_OUT_LONG_TIME = 300;

    const float InitPatience = 30;

    /// <summary>
    /// Its failure code is the one that OnInitFailed reports too, so a caller handles both alike.
    /// </summary>
    static readonly Awaited s_dOnCompleteInit = new(NPRC_MODULE_INIT_FAILED, InitPatience);
    /// <summary>
    /// Any number but 0 selects the review server; it stays 0 until a successful start reports
    /// otherwise.
    /// </summary>
    static int s_isReview;

    protected override ePublisherType _PublisherType => ePublisherType.Pirrek;

    protected override bool _Busy => false;

    protected override bool IsReviewServer => s_isReview != 0;

    public static void OnInitSuccess(JsonObject msg)
    {
        Log.Debug("pirrek.initSuces start");
        // A message without isReview, or with one that is not a whole number, leaves the earlier
        // value standing instead of failing the start.
        if (msg["isReview"] is JsonValue value && value.TryGetValue(out int isReview))
        {
            s_isReview = isReview;
        }

        // The state is set before the wait ends, so that whatever continues from there already
        // finds the module initialized.
        InitState = ePublisherInitState.Initialized;
        s_dOnCompleteInit.End(NPRC_OK);
        Log.Debug("pirrek.initSuces finished");
    }

    public static void OnInitFailed()
    {
        InitState = ePublisherInitState.NotInitialized;
        s_dOnCompleteInit.End(NPRC_MODULE_INIT_FAILED);
    }

    protected override void OnTimeOut() { }

    protected override void _Init(OnComplete onComplete)
    {
        Log.Debug("ZVCPMPirrek Init");

        // Its calendar counts the years from another beginning, which the game's dates do not expect.
        if (
            ZVCDefineManager.DEFINE_PIRREK_SEA
            && ZVCDefineManager.DEFINE_ENGINE_STANDALONE_WIN
            && CultureInfo.CurrentCulture.Name == "th-TH"
        )
        {
            // The Thai culture would write the Gregorian year 2000 as 2543. The change reaches the
            // format of numbers and texts too, not just dates.
            CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        }

        // Reset before the program is started; set afterwards, it could wipe out the result of an
        // answer that had already come.
        InitState = ePublisherInitState.NotInitialized;
        s_dOnCompleteInit.For(onComplete, GQSDK.Instance.Init);
    }

    protected override ZVCPMAuthentication MakeAuthInstance() => new AuthPirrek();

    protected override ZVCPMStatistics MakeStatisticsInstance() => new StatisticsPirrek();

    protected override ZVCPMNotice MakeNoticeInstance() => new NoticePirrek();

    protected override ZVCPMPush MakePushInstance() => new PushPirrek();

    protected override ZVCPMPermission MakePermissionInstance() => new PermissionPirrek();

    protected override ZVCPMServerInfo MakeServerInfoInstance() => new ServerInfoPirrek();

    protected override ZVCPMLocalization MakeLocalizationInstance() => new LocalizationPirrek();

    protected override ZVCPMMarketing MakeMarketingInstance() => new MarketingPirrek();

    static bool IsIn(CountryTagType country) => ZVMContentsVersionManager.HasCountryTag(country);
}
