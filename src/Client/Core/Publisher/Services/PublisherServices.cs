namespace Veltrane.Client;

/// <summary>
/// The programs of publishers that the editions' modules talk to. They are not part of the game: whoever starts the program puts them
/// here. Until then nobody answers, and every call reports its failure in the next frame.
/// </summary>
public static class PublisherServices
{
    /// <summary>The regional publisher's.</summary>
    public static IRegionalSdk Regional { get; set; } = new NoRegionalSdk();

    /// <summary>The desktop store's.</summary>
    public static IStoreClient Store { get; set; } = new NoStoreClient();

    /// <summary>The launcher's single sign-on.</summary>
    public static ISignOn SignOn { get; set; } = new NoSignOn();

    /// <summary>Counts how far players get. None: nothing is tracked.</summary>
    public static IMilestoneTracker? Tracker { get; set; }

    /// <summary>None: no screen offers any.</summary>
    public static IRewardedAds? Ads { get; set; }
}
