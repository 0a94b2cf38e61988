using System.Numerics;

namespace Veltrane.Engine;

/// <remarks>Scrolling to an entry over some time.</remarks>
public sealed partial class LoopingList
{
    Journey? journey;

    /// <summary>Moves there without filling the cells in view again.</summary>
    public void ScrollTo(int index, float seconds, bool centered = false, Action? done = null)
    {
        StopMovement();
        journey = new Journey(Math.Clamp(index, 0, Math.Max(TotalCount - 1, 0)), Math.Max(seconds, 0), centered, done);
        if (seconds <= 0 || lines.Count == 0 || !IsRunning)
        {
            Travel(1);
        }
    }

    /// <summary>A finger, the wheel or a jump takes over. Whoever waits for the end of the journey must not wait forever.</summary>
    void AbandonJourney()
    {
        var done = journey?.Done;
        journey = null;
        done?.Invoke();
    }

    void Travel(float part)
    {
        var way = journey!;
        if (lines.Count > 0)
        {
            // Of the way that is still left, so that the end is met whatever the lines in between turn out to be.
            var (eased, before) = (Ease(part), way.Covered);
            way.Covered = eased;
            scroll += (PlaceOf(way) - scroll) * (before >= 1 ? 1 : (eased - before) / (1 - before));
            Moved();
        }

        if (part < 1 || !ReferenceEquals(journey, way))
        {
            return;
        }

        scroll = lines.Count > 0 ? PlaceOf(way) : scroll;
        Moved();
        journey = null;
        way.Done?.Invoke();
    }

    float PlaceOf(Journey way)
    {
        var index = way.Entry / builtColumns;
        var line = lines.Find(line => line.Index == index);
        var length = line?.Length ?? LineLength;
        var start = line?.Start ?? (lines[0].Start + ((index - lines[0].Index) * (LineLength + Spacing)));
        var (from, to) = Ends;
        return Math.Clamp(way.IsCentered ? start - ((ViewLength - length) / 2) : start - RestOf(index), from, to);
    }

    static float Ease(float part) => 1 - ((1 - part) * (1 - part));

    sealed class Journey(int entry, float seconds, bool isCentered, Action? done)
    {
        public int Entry => entry;

        public float Seconds => seconds;

        public bool IsCentered => isCentered;

        public Action? Done => done;

        public float Elapsed { get; set; }

        public float Covered { get; set; }
    }
}
