namespace Veltrane.Client;

/// <summary>Plays advertisements that earn a reward.</summary>
public interface IRewardedAds
{
    /// <summary>Answers once, through <see cref="ServiceReports"/>: whether it was watched to the end, and if not, whether it ever began.</summary>
    void Show(Action<AdEnd> onEnd);
}

public enum AdEnd
{
    Watched,
    NotLoaded,
    NotShown,
}
