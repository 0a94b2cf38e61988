namespace Veltrane.Client;

/// <summary>Fires one of several events, picked by weight.</summary>
public sealed class ZVC_FX_EVENT_RANDOM_EXECUTER : Component
{
    bool executed;

    /// <summary>Fires once for each activation.</summary>
    public bool AutoStart;
    public bool AutoDisable;
    public EventProbability[] EventProbs = [];

    public void Execute()
    {
        if (EventProbs.Length == 0)
        {
            return;
        }

        if (GetRandomData(EventProbs) is { IsDestroyed: false } target)
        {
            target.Execute();
            executed = true;
        }
        else
        {
            EffectWorld.Warn(this, "Target Event is Null.");
        }
    }

    public float GetTotalProbability() => EventProbs.Sum(static candidate => candidate.Weight);

    protected override void OnFrame()
    {
        if (AutoStart && !executed)
        {
            Execute();
        }
    }

    protected override void OnLateFrame()
    {
        if (executed && AutoDisable)
        {
            Object.Hide();
        }
    }

    protected override void OnDeactivated() => executed = false;

    static ZVC_FX_EVENT? GetRandomData(EventProbability[] _randomGroup) => EffectWorld.Choose(_randomGroup, static one => one.Weight).Event;

    [LayoutRecord]
    public sealed class EventProbability
    {
        public bool Enable = true;
        public float Probability = 1;
        public ZVC_FX_EVENT? Event;

        internal float Weight => Enable ? Math.Max(0, Probability) : 0;
    }
}
