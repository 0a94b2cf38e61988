namespace Veltrane.Engine;

/// <summary>Calls that wait for their time. Those of a destroyed owner are dropped.</summary>
static class LaterCalls
{
    static readonly List<Entry> Waiting = [];

    public static void Add(EngineObject owner, Action call, float seconds)
    {
        Waiting.Add(new Entry(owner, call, Time.Now + seconds));
    }

    public static void Cancel(EngineObject owner)
    {
        for (var i = 0; i < Waiting.Count; i++)
        {
            if (ReferenceEquals(Waiting[i].Owner, owner))
            {
                Waiting[i] = default;
            }
        }
    }

    public static void Run()
    {
        // What a call adds waits for the next frame: two that call each other would never end.
        var count = Waiting.Count;
        for (var i = 0; i < count; i++)
        {
            if (Waiting[i] is { Owner.IsDestroyed: false } entry && entry.Due <= Time.Now)
            {
                Waiting[i] = default;
                Guard.Run(entry.Call.Method.Name, entry.Call);
            }
        }

        Waiting.RemoveAll(static entry => entry.Owner is not { IsDestroyed: false });
    }

    public static void Reset() => Waiting.Clear();

    readonly record struct Entry(EngineObject? Owner, Action Call, double Due);
}
