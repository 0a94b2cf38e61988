/*
 * Looks up the notice address in the string table and passes it on to OpenURL, which shows it in
 * ZVCPopupNoticeWeb and leaves the callback to that window. The customer center and the community
 * go through OpenPage instead, which picks an address, hands it to WebBrowser and runs the
 * callback itself. Both paths close the wait box before a page opens.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMSteamPC
{
    /// <summary>Notices in a window of the game's own; everything else in the system's browser.</summary>
    public sealed class NoticeSteam : ZVCPMNotice
    {
        const string NoticeKey = "SI_SYSTEM_WEB_NOTICE_URL";

        /// <summary>
        /// The first login asks for the notice only after a run in safe mode, while the first lobby
        /// visit asks for it regardless.
        /// </summary>
        public override bool CheckOpenNoticeWhenFirstLoginSuccess() => ZVCMain.m_ranAsSafeMode;

        public override bool CheckOpenNoticeWhenFirstLobbyVisit() => true;

        public override void OpenNotice(OnComplete? onComplete)
        {
            var url = ZVCStringTable.GetString(NoticeKey);
            // An empty text, or the key itself coming back, counts as no notice: nothing opens,
            // and NPRC_OK lets the caller go on.
            if (url is "" or NoticeKey)
            {
                onComplete?.Invoke(NPRC_OK);
            }
            else
            {
                Notice.OpenURL(url, onComplete);
            }
        }

        public override void NotifyMainenance(OnComplete? dOnComplete) => dOnComplete?.Invoke(NPRC_OK);

        public override void OpenCustomerCenter(OnComplete? dOnComplete) =>
            OpenPage("OpenCustomerCenter", "SI_STEAM_URL_CUSTOMER_CENTER", PublisherAddresses.Current.CustomerCenter, dOnComplete);

        public override bool IsActiveCustomerCenter() => true;

        public override void OpenQnA(OnComplete? dOnComplete) { }

        public override void OpenCommunity(OnComplete? dOnComplete) =>
            OpenPage("OpenCommunity", "SI_STEAM_URL_COMMUNITY", PublisherAddresses.Current.Community, dOnComplete);

        public override void OpenURL(string url, OnComplete? dOnComplete)
        {
            Log.Debug($"[STEAM] OpenURL : {url}");
            ZVMPopUpBox.CloseWaitBox();
            // The callback travels with the address and is not run here, unlike in OpenPage.
            ZVCPopupNoticeWeb.Instance!.Open(url, dOnComplete);
        }

        public override void OpenPromotionalBanner(eOptionalBannerPlaces placeType, OnComplete? dOnComplete) =>
            RunFakeProcess(dOnComplete, $"OptionalBanner : {placeType}", true);

        /// <summary>Opens a page. The texts of a language may name one of their own in place of the built-in one.</summary>
        static void OpenPage(string what, string key, string builtIn, OnComplete? onComplete)
        {
            // The key is checked first, so a language without its own text gets the built-in
            // address.
            var url = ZVCStringTable.CheckExistString(key) ? ZVCStringTable.GetString(key) : builtIn;
            Log.Debug($"[STEAM] {what} : {url}");
            ZVMPopUpBox.CloseWaitBox();
            WebBrowser.Open(url);
            onComplete?.Invoke(NPRC_OK);
        }
    }
}
