/*
 * Opens the publisher's news and customer center pages through Notice.OpenURL, with addresses read
 * from PublisherAddresses.Current at each call. Maintenance notices and promotional banners open
 * no page: they go to RunFakeProcess, which passes just the message and the callback on to
 * Complete.
 */
using System.Globalization;

namespace Veltrane.Client;

public sealed partial class ZVCPMJPPC
{
    /// <summary>The publisher's pages, in the system's browser.</summary>
    public sealed class NoticeJPPC : ZVCPMNotice
    {
        /// <summary>
        /// OpenCustomerCenter fills {0} with the service id and {1} with an empty text, so the
        /// finished address ends in "npp=".
        /// </summary>
        const string URL_CUSTOMER_CENTER = "/cc/jppc/auth/sso?clientId={0}&npp={1}";

        public override bool CheckOpenNoticeWhenFirstLobbyVisit() => false;

        public override void OpenNotice(OnComplete? onComplete) => Notice.OpenURL(PublisherAddresses.Current.News, onComplete);

        public override void NotifyMainenance(OnComplete? dOnComplete) => RunFakeProcess(dOnComplete, "Maintanance", true);

        public override void OpenCustomerCenter(OnComplete? dOnComplete)
        {
            Log.Debug("[OpenCustomerCenter] START");
            var addresses = PublisherAddresses.Current;
            var page = string.Format(CultureInfo.InvariantCulture, URL_CUSTOMER_CENTER, addresses.ServiceId, "");
            // Without a base address the url stays empty instead of becoming a bare path, and
            // OpenURL still gets it together with the callback.
            var url = addresses.CustomerCenter.Length == 0 ? "" : addresses.CustomerCenter + page;
            Log.Debug($"[OpenCustomerCenter] {url}");
            var user = ZVCScenManager.CurrentUserData();
            // Without user data its fields come out empty, since a null prints as nothing.
            Log.Debug(
                $"[OpenCustomerCenter] RequestHeader [{{GameID:{GAME_ID},CharacterName:{user?.m_UserNickName},ClientVersion:{AppVersion.Text},UID:{user?.m_UserUID},WDE_Code:{Auth.GetPublisherAccountCode()},BusinessLicenseCode:{user?.m_FriendCode}}}]"
            );
            Notice.OpenURL(url.Trim(), dOnComplete);
        }

        public override bool IsActiveCustomerCenter() => true;

        public override void OpenQnA(OnComplete? dOnComplete) { }

        public override void OpenPromotionalBanner(eOptionalBannerPlaces placeType, OnComplete? dOnComplete) =>
            RunFakeProcess(dOnComplete, $"OptionalBanner : {placeType}", true);
    }
}
