namespace Veltrane.Client;

/// <summary>No advertisements; nothing offers them either.</summary>
public sealed class ZVCAdNone : ZVCAdBase
{
    public override void Initialize() { }

    public override void WatchRewardedAd(AD_TYPE adType, OnUserEarnedReward onUserEarnedReward, OnAdFailedToShowAd onFailedToShowAd) { }
}
