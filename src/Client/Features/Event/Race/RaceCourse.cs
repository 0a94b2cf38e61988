using static Veltrane.Client.ZVCEventRaceAnimationManager;

namespace Veltrane.Client;

/// <summary>What happens to one runner, from the start to the goal.</summary>
public sealed record RaceCourse(List<RaceEventType> Events, float Seconds)
{
    /// <summary>Tables may know only courses of one length; then the second is as long as the first.</summary>
    const int MostTries = 100;

    /// <summary>In seconds: more than the runners' steps can cost the winner.</summary>
    const float SmallestLead = 0.1f;

    /// <param name="length">The parts of the track.</param>
    public static (RaceCourse Faster, RaceCourse Slower) MakeTwo(int length)
    {
        var (first, second) = (Make(length), Make(length));
        for (var tries = 0; Math.Abs(first.Seconds - second.Seconds) < SmallestLead && tries < MostTries; tries++)
        {
            second = Make(length);
        }

        return first.Seconds <= second.Seconds ? (first, second) : (second, first);
    }

    public static RaceCourse Make(int length)
    {
        var (events, seconds, start) = (new List<RaceEventType>(), 0f, 0);
        while (start < length)
        {
            var usable = GetUsableRaceType(events, start, length - start);
            if (usable.Count == 0)
            {
                Log.Error($"UsableType is null!! - StartIdx : {start}, remainCapacity : {length - start}");
                break;
            }

            var next = usable[Random.Shared.Next(usable.Count)];
            events.Add(next);
            seconds += GetTotalTime(next);
            start += GetCapacity(next);
        }

        return new(events, seconds);
    }

    /// <summary>An event that takes no part of the track would never lead to the goal.</summary>
    static List<RaceEventType> GetUsableRaceType(List<RaceEventType> events, int start, int left) =>
        [
            .. Enum.GetValues<RaceEventType>()
                .Where(type =>
                    Find(type) is not null
                    && events.Count(happened => happened == type) < GetMaxCount(type)
                    && GetMinIndex(type) <= start
                    && start <= GetMaxIndex(type)
                    && GetCapacity(type) is > 0 and var capacity
                    && capacity <= left
                ),
        ];
}
