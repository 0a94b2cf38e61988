/*
 * Opens the publisher's pages: the user center through GQSDK, the others through WebviewPirrek,
 * which takes the callback along. Where there is no page to wait for, the callback gets NPRC_OK at
 * once, so the caller can go on.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMPirrek
{
    /// <summary>Notices and all other pages are the publisher's.</summary>
    public sealed class NoticePirrek : ZVCPMNotice
    {
        public override bool CheckOpenNoticeWhenFirstLoginSuccess() => true;

        public override bool CheckOpenNoticeWhenFirstLobbyVisit() => false;

        public override void OpenNotice(OnComplete? dOnComplete)
        {
            WebviewPirrek.CallWebView("", 2, 2, WebviewPirrek.NOTICE_PIRREK, "", dOnComplete);
            // A player who reads a page may be away from the game for long, so the connection gets
            // the long timeout as soon as the page has been asked for.
            ZVCScenManager.GetScenManager()?.GetConnectGame().ResetHeartbitTimeout(TIME_OUT_LONG_TIME);
        }

        public override void NotifyMainenance(OnComplete? dOnComplete) => dOnComplete?.Invoke(NPRC_OK);

        public override void OpenCustomerCenter(OnComplete? dOnComplete)
        {
            GQSDK.Instance.userCenter();
            // GQSDK handles no report for the user center, so the callback is told right after the
            // call and not when the page closes.
            dOnComplete?.Invoke(NPRC_OK);
        }

        /// <summary>
        /// Also false while nobody is logged in, because the channel is then empty.
        /// </summary>
        public override bool IsActiveCustomerCenter() => AuthPirrek.s_ChannelId == AuthPirrek.OwnChannel;

        public override void OpenQnA(OnComplete? dOnComplete) => OpenPage(WebviewPirrek.FAQ_PIRREK, dOnComplete);

        public override void OpenSurvey(long surveyID, OnComplete? onComplete)
        {
            Log.Debug("OpenSurvey");
            WebviewPirrek.OpenSurvey(surveyID, onComplete);
        }

        public override void OpenPromotionalBanner(eOptionalBannerPlaces placeType, OnComplete? dOnComplete) =>
            dOnComplete?.Invoke(NPRC_OK);

        public override void OpenInfoWindow(OnComplete? dOnComplete)
        {
            Log.Debug("OpenInfoWindow");
            OpenPage(WebviewPirrek.INFO_PIRREK, dOnComplete);
        }

        public override void OpenAgreement(OnComplete? dOnComplete)
        {
            Log.Debug("OpenAgreementPirrek");
            OpenPage(WebviewPirrek.AGREEMENT_PIRREK, dOnComplete);
        }

        public override void OpenPrivacyPolicy(OnComplete? dOnComplete)
        {
            Log.Debug("OpenPrivacyPolicyPirrek");
            OpenPage(WebviewPirrek.PRIVACY_PIRREK, dOnComplete);
        }

        /// <summary>
        /// Passes 1 for both numbers, where OpenNotice passes 2; the FAQ, info, agreement and
        /// privacy pages share this.
        /// </summary>
        static void OpenPage(string action, OnComplete? onComplete) => WebviewPirrek.CallWebView("", 1, 1, action, "", onComplete);
    }
}
