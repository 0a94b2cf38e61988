/*
 * Keeps one advertisement component for the whole client and defines what it must offer. Callers
 * go through Instance, which makes the component on first use and again once the old one is
 * destroyed; its scene object outlives scene changes.
 */
namespace Veltrane.Client;

/// <summary>Advertisements that earn a reward.</summary>
public abstract class ZVCAdBase : Component
{
    static ZVCAdBase? adInstance;

    public delegate void OnUserEarnedReward();

    public delegate void OnAdFailedToShowAd(ZVC_ADMOB_ERROR_CODE resultCode, string message);

    public enum AD_TYPE
    {
        CREDIT,
        ZERODUZE,
        UNIT_INV,
        EQUIP_INV,
        SHIP_INV,
        OPERATOR_INV,
    }

    public enum ZVC_ADMOB_ERROR_CODE
    {
        NARC_FAILED_TO_LOAD,
        NARC_FAILED_TO_SHOW,
    }

    public static ZVCAdBase Instance => adInstance is { IsDestroyed: false } instance ? instance : CreateInstance();

    public static ZVCAdBase CreateInstance()
    {
        var owner = new SceneObject("ZVCAdvertise") { SurvivesSceneLoad = true };
        // The kind is chosen only here. If PublisherServices.Ads is set after a ZVCAdNone was
        // made, that one stays in use until it is destroyed or CreateInstance is called again.
        return adInstance = PublisherServices.Ads is null ? owner.AddComponent<ZVCAdNone>() : owner.AddComponent<ZVCAdService>();
    }

    public static void InitInstance() => Instance.Initialize();

    public virtual bool IsAdvertiseEnabled() => false;

    public abstract void Initialize();

    /// <summary>Exactly one of the two is called when it ends.</summary>
    public abstract void WatchRewardedAd(AD_TYPE adType, OnUserEarnedReward onUserEarnedReward, OnAdFailedToShowAd onFailedToShowAd);
}
