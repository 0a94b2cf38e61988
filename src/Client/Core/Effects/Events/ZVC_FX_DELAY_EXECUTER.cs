namespace Veltrane.Client;

/// <summary>Switches, starts and stops parts of an effect at given moments: a timeline without curves.</summary>
public sealed partial class ZVC_FX_DELAY_EXECUTER : Component
{
    /// <summary>The entries that take part, in order of time.</summary>
    SequenceInfo[] sorted = [];
    int next;

    /// <summary>Seconds. Later entries never run.</summary>
    public float Duration = 1;
    public float TimeScale = 1;
    public UpdateMode TimeMode;
    public bool AutoStart;

    /// <summary>Switches its object off at the end of a run.</summary>
    public bool AutoDisable;
    public bool Loop;
    public SequenceInfo[] Sequence = [];

    /// <summary>An owner calls <see cref="UpdateInternal"/> by its own clock, and frames do not.</summary>
    [NotInLayout]
    public bool m_bUseGameUpdate;

    [NotInLayout]
    public bool OnUpdate { get; set; }
    public bool IsPlaying { get; private set; }
    public bool IsStopped { get; private set; } = true;
    public float PlaybackTime { get; private set; }

    /// <summary>Starts over, and leaves shown what it has shown.</summary>
    public void Restart()
    {
        (next, PlaybackTime) = (0, 0);
        Play();
    }

    public void Restart(bool _b)
    {
        if (_b && !OnUpdate)
        {
            Restart();
        }
    }

    public void Play() => (IsStopped, OnUpdate, IsPlaying) = (false, true, true);

    public void Pause() => OnUpdate = false;

    /// <summary>Also hides what its entries have shown.</summary>
    public void Stop()
    {
        if (!IsStopped)
        {
            (IsStopped, OnUpdate, IsPlaying, next, PlaybackTime) = (true, false, false, 0, 0);
            ResetSequence();
        }
    }

    public void Stop(bool _b)
    {
        if (_b && OnUpdate)
        {
            Stop();
        }
    }

    public void SetUseGameUpdate(bool bUseGameUpdate) => m_bUseGameUpdate = bUseGameUpdate;

    public void Update(float delta)
    {
        if (!m_bUseGameUpdate)
        {
            UpdateInternal(delta);
        }
    }

    public void UpdateInternal(float _deltatime)
    {
        if (!OnUpdate || sorted.Length == 0)
        {
            return;
        }

        if (PlaybackTime > Duration)
        {
            Complete();
            return;
        }

        PlaybackTime += TimeScale * _deltatime;
        Execute();
    }

    protected override void OnCreated() => Init();

    protected override void OnActivated()
    {
        if (AutoStart && sorted.Length > 0)
        {
            ResetSequence();
            Restart();
        }
    }

    protected override void OnDeactivated() => Stop();

    protected override void OnFrame() => Update(EffectWorld.Delta(TimeMode));

    /// <summary>An entry without an object is left out, and the others still run.</summary>
    void Init()
    {
        for (var i = 0; i < Sequence.Length; i++)
        {
            if (Sequence[i].enabled && Sequence[i].m_Obj == null)
            {
                EngineLog.Error($"Null Object Sequence ({i}) -> {EffectWorld.RootOf(Object).Name} -> {Name}");
                Sequence[i].enabled = false;
            }
        }

        sorted = [.. Sequence.Where(static entry => entry.enabled).OrderBy(static entry => entry.m_StartTime)];
    }

    void ResetSequence()
    {
        foreach (var entry in sorted)
        {
            if (entry is { enabled: true, m_Type: ExecuteType.Enable })
            {
                entry.m_Obj.Hide();
            }
        }
    }

    void Complete()
    {
        if (Loop)
        {
            (next, PlaybackTime) = (0, Math.Max(0, Math.Min(PlaybackTime - Duration, Duration)));
            Execute();
            return;
        }

        PlaybackTime = Duration;
        Execute();
        Stop();
        if (AutoDisable)
        {
            Object.Hide();
        }
    }

    [LayoutRecord]
    public sealed class SequenceInfo
    {
        public bool enabled = true;
        public ExecuteType m_Type;

        /// <summary>Seconds.</summary>
        public float m_StartTime;
        public SceneObject m_Obj = null!;
    }
}
