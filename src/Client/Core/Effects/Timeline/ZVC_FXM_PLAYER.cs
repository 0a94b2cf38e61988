namespace Veltrane.Client;

/// <summary>Plays the timeline of an effect: the modules on its object and below it, each within its own span of time.</summary>
public sealed partial class ZVC_FXM_PLAYER : Component
{
    ZVC_FXM_EVALUATER[] evaluater = [];
    Action? methodRestart;
    float lastUpdateTime;
    float waitTime;
    bool wait;
    bool init;

    /// <summary>Seconds.</summary>
    public float Duration = 1;
    public float TimeScale = 1;

    /// <summary>Starts over in the frame after each activation.</summary>
    public bool AutoStart;

    /// <summary>Switches its object off when it stops.</summary>
    public bool AutoDisable;
    public bool Loop;

    /// <summary>Leaves the modules of objects below alone.</summary>
    public bool SingleGO;
    public UpdateMode TimeMode;
    public RandomState RandomMode;

    /// <summary>World: while it plays, the effect stays where it began, wherever its parent goes.</summary>
    public Space SimulationSpace = Space.Self;

    /// <summary>An owner calls <see cref="UpdateInternal"/> by its own clock, and frames do not.</summary>
    [NotInLayout]
    public bool m_bUseGameUpdate;

    public enum EvaluaterState
    {
        Init,
        Restart,
        Loop,
        Reset,
    }

    [NotInLayout]
    public float PlaybackTime { get; set; }

    /// <summary>Time advances.</summary>
    [NotInLayout]
    public bool OnUpdate { get; set; }

    /// <summary>Also while it is paused.</summary>
    public bool IsPlaying { get; private set; }
    public bool IsStopped { get; private set; }

    public void Restart()
    {
        SetEvaluaterState(EvaluaterState.Restart);
        (lastUpdateTime, waitTime, PlaybackTime) = (0, 0, 0);
        Play();
    }

    public void Restart(bool _b)
    {
        if (_b)
        {
            RestartOnNotPlayed();
        }
    }

    public void RestartOnNotPlayed()
    {
        if (!OnUpdate)
        {
            Restart();
        }
    }

    public void RestartAndActive()
    {
        Object.Show();
        Restart();
    }

    /// <summary>Goes on from where it stands.</summary>
    public void Play() => (IsStopped, OnUpdate, IsPlaying, wait) = (false, true, true, false);

    public void Pause() => OnUpdate = false;

    public void Stop()
    {
        if (IsStopped)
        {
            return;
        }

        (lastUpdateTime, waitTime, PlaybackTime) = (0, 0, 0);
        (IsStopped, OnUpdate, IsPlaying) = (true, false, false);
        SetEvaluaterState(EvaluaterState.Reset);
        if (AutoDisable)
        {
            Object.Hide();
        }
    }

    public void Stop(bool _b)
    {
        if (_b && OnUpdate)
        {
            Stop();
        }
    }

    public void OnComplete() => Stop();

    public void SetTimeScale(float _TimeScale) => TimeScale = _TimeScale;

    public void SetUseGameUpdate(bool bUseGameUpdate) => m_bUseGameUpdate = bUseGameUpdate;

    public void Update(float _dt)
    {
        if (!m_bUseGameUpdate)
        {
            UpdateInternal(_dt);
        }
    }

    protected override void OnCreated() => Init();

    protected override void OnActivated()
    {
        if (AutoStart)
        {
            CallLater(methodRestart ??= Restart);
        }
    }

    protected override void OnDeactivated()
    {
        Stop();
        CancelCalls();
    }

    protected override void OnFrame() => Update(EffectWorld.Delta(TimeMode));

    protected override void OnLateFrame()
    {
        if (SimulationSpace == Space.World && !IsLocal && IsStopped && !OnUpdate)
        {
            ResetTransform();
        }

        if (IsPlaying)
        {
            CalculateWaitState();
        }
    }

    void Init()
    {
        // One that was started before its object was ever active goes on to play.
        (IsPlaying, IsStopped) = (OnUpdate, !OnUpdate);
        if (SimulationSpace == Space.World)
        {
            CaptureTransform();
            world = EffectWorld.FindHolder();
        }

        SetEvaluater(SingleGO);
        SetEvaluaterState(EvaluaterState.Init);
        init = true;
    }
}
