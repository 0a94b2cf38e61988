/*
 * Opens notices, banners and web pages for the player, with defaults that an edition can override.
 * The community page depends on the country tags: CommunityAddress picks an address, HasCommunity
 * tells whether there is one, and OpenCommunity opens it or falls back to the notice. Several
 * defaults open nothing and complete at once with NPRC_OK, so that a caller's flow goes on.
 */
using static Veltrane.Client.ZVC_PUBLISHER_RESULT_CODE;

namespace Veltrane.Client;

public abstract partial class ZVCPublisherModule
{
    /// <summary>Notices, banners and the publisher's pages.</summary>
    public abstract class ZVCPMNotice
    {
        public enum eOptionalBannerPlaces
        {
            AppLaunch,
            EnterLobby,
            EP1Start,
            EP2Act2Clear,
            EP2Clear,
            maintenance,
            ep1act4clear,
        }

        public virtual bool CheckOpenNoticeWhenFirstLoginSuccess() => false;

        /// <summary>
        /// With the default above, the notice waits for the first visit to the lobby instead of
        /// opening right after the login.
        /// </summary>
        public virtual bool CheckOpenNoticeWhenFirstLobbyVisit() => true;

        public abstract void OpenNotice(OnComplete? dOnComplete);

        public abstract void NotifyMainenance(OnComplete? dOnComplete);

        public virtual void OpenCustomerCenter(OnComplete? dOnComplete) => dOnComplete?.Invoke(NPRC_OK);

        public virtual bool IsActiveCustomerCenter() => true;

        public virtual void OpenQnA(OnComplete? dOnComplete) { }

        public virtual bool HasCommunity => !string.IsNullOrEmpty(CommunityAddress());

        public virtual void OpenCommunity(OnComplete? dOnComplete)
        {
            if (CommunityAddress() is { } address)
            {
                WebBrowser.Open(address);
            }
            else
            {
                // Goes through the module's static Notice, so the edition's own OpenNotice
                // answers.
                Notice.OpenNotice(null);
            }
        }

        public virtual void OpenSurvey(long surveyID, OnComplete? onComplete) { }

        public virtual void OpenURL(string url, OnComplete? dOnComplete)
        {
            Log.Debug($"OpenURL : {url}");
            WebBrowser.Open(url);
            // Completes as soon as the address has been handed to the browser; NPRC_OK does not
            // say that the page was loaded.
            dOnComplete?.Invoke(NPRC_OK);
        }

        public virtual void OpenPromotionalBanner(eOptionalBannerPlaces placeType, OnComplete? dOnComplete) =>
            Complete($"OpenPromotionalBanner {placeType}", dOnComplete);

        public virtual void OpenInfoWindow(OnComplete? dOnComplete) => Complete("OpenInfoWindow", dOnComplete);

        public virtual void OpenAgreement(OnComplete? dOnComplete) => Complete("OpenAgreement", dOnComplete);

        public virtual void OpenPrivacyPolicy(OnComplete? dOnComplete) => Complete("OpenPrivacyPolicy", dOnComplete);

        /// <summary>None: the region's players are sent to the notice.</summary>
        static string? CommunityAddress()
        {
            // The first matching tag wins: with both TWN and SEA set, the regional page is opened.
            if (ZVMContentsVersionManager.HasCountryTag(CountryTagType.TWN))
            {
                return PublisherAddresses.Current.RegionalSocialPage;
            }

            if (ZVMContentsVersionManager.HasCountryTag(CountryTagType.SEA))
            {
                return PublisherAddresses.Current.GameSocialPage;
            }

            // The KOR tag counts only in a build for which IsMorlenPCBuild is true. In any other
            // case the result is null, which OpenCommunity turns into the notice.
            return IsMorlenPCBuild() && ZVMContentsVersionManager.HasCountryTag(CountryTagType.KOR)
                ? PublisherAddresses.Current.Forum
                : null;
        }
    }
}
