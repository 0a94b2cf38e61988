namespace Veltrane.Client;

/// <summary>Advertisements of the service that the edition's publisher has brought along.</summary>
public sealed class ZVCAdService : ZVCAdBase
{
    /// <summary>Seconds. Whoever can ask for another one after that sees none: the first has never come.</summary>
    const double LongestAd = 90;

    double playsUntil;

    public override bool IsAdvertiseEnabled() => PublisherServices.Ads is not null;

    public override void Initialize() { }

    /// <summary>A second one while the first still plays is refused; a service that answers twice is heard once.</summary>
    public override void WatchRewardedAd(AD_TYPE adType, OnUserEarnedReward onUserEarnedReward, OnAdFailedToShowAd onFailedToShowAd)
    {
        if (PublisherServices.Ads is not { } ads || Time.UnscaledNow < playsUntil)
        {
            onFailedToShowAd(ZVC_ADMOB_ERROR_CODE.NARC_FAILED_TO_SHOW, "");
            return;
        }

        playsUntil = Time.UnscaledNow + LongestAd;
        var isAnswered = false;
        ads.Show(end =>
        {
            if (isAnswered)
            {
                return;
            }

            isAnswered = true;
            playsUntil = 0;
            switch (end)
            {
                case AdEnd.Watched:
                    onUserEarnedReward();
                    break;
                case AdEnd.NotLoaded:
                    onFailedToShowAd(ZVC_ADMOB_ERROR_CODE.NARC_FAILED_TO_LOAD, "");
                    break;
                default:
                    onFailedToShowAd(ZVC_ADMOB_ERROR_CODE.NARC_FAILED_TO_SHOW, "");
                    break;
            }
        });
    }
}
