namespace Veltrane.Engine;

/// <summary>
/// Which movements a skeleton plays. Notifications wait until the state is settled: a listener may set other movements.
/// </summary>
public sealed class AnimationState(SkeletonData data)
{
    readonly List<TrackEntry?> tracks = [];
    readonly Queue<(Notice Kind, TrackEntry Entry, SkeletonEvent? Event)> notices = new();
    bool isTelling;

    enum Notice
    {
        Start,
        Interrupt,
        End,
        Dispose,
        Complete,
        Event,
    }

    public event Action<TrackEntry>? Start;

    /// <summary>Another movement took its place; comes before that one's <see cref="Start"/>.</summary>
    public event Action<TrackEntry>? Interrupt;

    public event Action<TrackEntry>? End;

    public event Action<TrackEntry>? Dispose;

    /// <summary>At the end of each pass.</summary>
    public event Action<TrackEntry>? Complete;

    public event Action<TrackEntry, SkeletonEvent>? Event;

    public SkeletonData Data { get; } = data;

    public float TimeScale { get; set; } = 1;

    /// <summary>Grows when a movement begins: the pose before then flows into it.</summary>
    internal int Changes { get; private set; }

    public TrackEntry? GetCurrent(int track) => track >= 0 && track < tracks.Count ? tracks[track] : null;

    /// <summary>Plays it at once. Null, with a line in the log, where the skeleton lacks it; the one before then goes on.</summary>
    public TrackEntry? SetAnimation(int track, string name, bool loop)
    {
        if (MakeEntry(track, name, loop) is not { } entry)
        {
            return null;
        }

        Begin(entry);
        Tell();
        return entry;
    }

    /// <summary>
    /// Plays it after what the track plays or waits for. Without a delay that is at its end, for a loop at the end of the present pass;
    /// else so many seconds after its start.
    /// </summary>
    public TrackEntry? AddAnimation(int track, string name, bool loop, float delay)
    {
        if (MakeEntry(track, name, loop) is not { } entry)
        {
            return null;
        }

        if (GetCurrent(track) is not { } last)
        {
            Begin(entry);
            Tell();
            return entry;
        }

        while (last.Next is { } next)
        {
            last = next;
        }

        entry.Delay = delay > 0 ? delay : EndOfPass(last) + delay;
        last.Next = entry;
        return entry;
    }

    internal void Advance(float seconds)
    {
        for (var i = 0; i < tracks.Count; i++)
        {
            if (tracks[i] is not { } entry)
            {
                continue;
            }

            entry.TrackTime += seconds * TimeScale * entry.TimeScale;
            while (entry.Next is { } next && entry.TrackTime >= next.Delay)
            {
                // What lies before the change still counts, such as a shot in its last moment.
                var rest = entry.TrackTime - next.Delay;
                entry.TrackTime = next.Delay;
                Pass(entry);
                next.TrackTime = rest;
                Begin(next);
                entry = next;
            }
        }
    }

    /// <summary>Writes the tracks' movements into the pose, upper ones over lower ones.</summary>
    internal void Apply(Skeleton skeleton)
    {
        skeleton.SetToSetupPose();
        for (var i = 0; i < tracks.Count; i++)
        {
            if (tracks[i] is not { } entry)
            {
                continue;
            }

            var time = entry.AnimationTime;
            var pose = skeleton.Pose;
            foreach (var track in entry.Animation.Bones)
            {
                track.Apply(pose, time);
            }

            skeleton.ApplySlots(entry.Animation, time);
            Pass(entry);
        }
    }

    /// <summary>Calls the listeners. One that starts a movement in here is told in the same row.</summary>
    internal void Tell()
    {
        if (isTelling)
        {
            return;
        }

        isTelling = true;
        while (notices.TryDequeue(out var notice))
        {
            try
            {
                Tell(notice.Kind, notice.Entry, notice.Event);
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, $"Skeleton {Data.Name}, {notice.Entry.Animation.Name}");
            }
        }

        isTelling = false;
    }

    static float EndOfPass(TrackEntry entry) =>
        entry.Loop && entry.AnimationEnd > 0
            ? entry.AnimationEnd * (1 + MathF.Floor(entry.TrackTime / entry.AnimationEnd))
            : Math.Max(entry.AnimationEnd, entry.TrackTime);

    TrackEntry? MakeEntry(int track, string name, bool loop)
    {
        if (Data.FindAnimation(name) is { } clip && track >= 0)
        {
            return new TrackEntry(clip, track, loop);
        }

        LogOnce.Warning($"Skeleton {Data.Name} has no animation {name}");
        return null;
    }

    void Begin(TrackEntry entry)
    {
        while (tracks.Count <= entry.TrackIndex)
        {
            tracks.Add(null);
        }

        var before = tracks[entry.TrackIndex];
        tracks[entry.TrackIndex] = entry;
        Changes++;
        if (before is not null)
        {
            Note(Notice.Interrupt, before);
        }

        Note(Notice.Start, entry);
        if (before is not null)
        {
            Note(Notice.End, before);
            Note(Notice.Dispose, before);
        }
    }

    void Pass(TrackEntry entry)
    {
        foreach (var key in entry.Animation.Events)
        {
            if (entry.Passes(key.Time))
            {
                notices.Enqueue((Notice.Event, entry, key));
            }
        }

        if (entry.Passes(entry.AnimationEnd))
        {
            Note(Notice.Complete, entry);
        }

        entry.LastTime = entry.TrackTime;
    }

    void Note(Notice kind, TrackEntry entry) => notices.Enqueue((kind, entry, null));

    void Tell(Notice kind, TrackEntry entry, SkeletonEvent? key)
    {
        switch (kind)
        {
            case Notice.Start:
                Start?.Invoke(entry);
                break;
            case Notice.Interrupt:
                Interrupt?.Invoke(entry);
                break;
            case Notice.End:
                End?.Invoke(entry);
                break;
            case Notice.Dispose:
                Dispose?.Invoke(entry);
                break;
            case Notice.Complete:
                Complete?.Invoke(entry);
                break;
            default:
                Event?.Invoke(entry, key!);
                break;
        }
    }
}
