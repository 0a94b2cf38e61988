namespace Veltrane.LocalServer;

/// <summary>
/// Lets happen what features have announced with <see cref="Feature.NextDue"/>: the earliest first, and after a pause of the server or a
/// move of its clock all that was missed. As the dates follow from saved state, nothing needs to be entered or crossed out here.
/// </summary>
sealed class Timetable(GameServer server)
{
    static readonly TimeSpan longestSleep = TimeSpan.FromDays(1);
    static readonly TimeSpan afterFault = TimeSpan.FromMinutes(1);

    /// <summary>What has failed is tried again, but not at once.</summary>
    readonly Dictionary<Feature, DateTime> putOff = [];

    /// <summary>How many due events have been handled so far.</summary>
    public int Count { get; private set; }

    /// <returns>For how long nothing else will fall due.</returns>
    public TimeSpan CatchUp()
    {
        while (true)
        {
            var next = server.Features.MinBy(DueTime)!;
            var left = DueTime(next) - ServiceTime.UtcNow;
            if (left > TimeSpan.Zero)
            {
                return server.Clock.IsStanding ? Timeout.InfiniteTimeSpan
                    : left < longestSleep ? left
                    : longestSleep;
            }

            LetHappen(next, next.NextDue);
        }
    }

    void LetHappen(Feature feature, DateTime due)
    {
        putOff.Remove(feature);
        Count++;
        try
        {
            server.Changes.Make(() =>
            {
                server.Changes.WhenSaved(null, failed: () => PutOff(feature));
                feature.OnDue(due);
                if (feature.NextDue <= due)
                {
                    throw new InvalidOperationException($"after {due:O} the next must come later");
                }
            });
        }
        catch (Exception exception)
        {
            Log.Error($"{feature.GetType().Name} failed by itself. {exception}");
            PutOff(feature);
        }
    }

    void PutOff(Feature feature) => putOff[feature] = ServiceTime.UtcNow + afterFault;

    DateTime DueTime(Feature feature) => putOff.TryGetValue(feature, out var until) && until > feature.NextDue ? until : feature.NextDue;
}
