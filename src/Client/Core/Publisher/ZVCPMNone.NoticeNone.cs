using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public sealed partial class ZVCPMNone
{
    /// <summary>The game's own news stand in for a publisher's notices.</summary>
    public sealed class NoticeNone : ZVCPMNotice
    {
        public override void OpenNotice(OnComplete? dOnComplete)
        {
            if (ZVCDefineManager.DEFINE_WEBVIEW_TEST)
            {
                ZVMPopUpBox.CloseWaitBox();
                ZVCPopupNoticeWeb.Instance?.Open(PublisherAddresses.Current.Banners, dOnComplete);
                return;
            }

            // The news follow the attendance calendar when it is closed: they may have been shown already, or are still being read.
            if (ZVCUINews.OpenedInstance is { } news)
            {
                news.SetCloseCallback(() => dOnComplete?.Invoke(NPRC_OK));
            }
            else if (ZVCScenManager.GetScenManager()?.GetNowScenID() == ZVM_SCEN_ID.NSI_HOME && ZVC_SCEN_HOME.m_bNeedNewsPopup)
            {
                ZVCUINews.OpenIfDue(() => dOnComplete?.Invoke(NPRC_OK));
            }
            else
            {
                dOnComplete?.Invoke(NPRC_OK);
            }
        }

        public override void NotifyMainenance(OnComplete? dOnComplete) => RunFakeProcess(dOnComplete, "Maintanance");

        public override void OpenCustomerCenter(OnComplete? dOnComplete)
        {
            WebBrowser.Open(PublisherAddresses.Current.Forum);
            dOnComplete?.Invoke(NPRC_OK);
        }

        public override void OpenPromotionalBanner(eOptionalBannerPlaces placeType, OnComplete? dOnComplete) =>
            RunFakeProcess(dOnComplete, $"OptionalBanner : {placeType}");
    }
}
