namespace Veltrane.Client;

/// <summary>Advertisements of the service that the edition's publisher has brought along.</summary>
public sealed class ZVCAdService : ZVCAdBase
{
    bool isPlaying;

    public override bool IsAdvertiseEnabled() => PublisherServices.Ads is not null;

    public override void Initialize() { }

    /// <summary>A second one while the first still plays is refused; a service that answers twice is heard once.</summary>
    public override void WatchRewardedAd(AD_TYPE adType, OnUserEarnedReward onUserEarnedReward, OnAdFailedToShowAd onFailedToShowAd)
    {
        if (PublisherServices.Ads is not { } ads || isPlaying)
        {
            onFailedToShowAd(ZVC_ADMOB_ERROR_CODE.NARC_FAILED_TO_SHOW, "");
            return;
        }

        isPlaying = true;
        var isAnswered = false;
        ads.Show(end =>
        {
            if (isAnswered)
            {
                return;
            }

            isAnswered = true;
            isPlaying = false;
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
