namespace Veltrane.Client;

/// <summary>Listeners that other parts of an effect can set off, and those for its object's coming and going, each with a chance.</summary>
public sealed class ZVC_FX_EVENT : Component
{
    bool executed;
    bool isStarted;

    public bool UseOnEnable;
    public bool UseOnDisable;

    /// <summary>Tries the main event every frame until it has fired, once for each activation.</summary>
    public bool AutoStart;

    /// <summary>Switches its object off when the main event has fired.</summary>
    public bool AutoDisable;

    /// <summary>The events for enabling and disabling fire only after the first frame.</summary>
    public bool WaitForStart;
    public readonly ListenerList m_FX_EVENT = new();
    public readonly ListenerList m_OnEnable = new();
    public readonly ListenerList m_OnDisable = new();
    public float ProbFxEvent = 1;
    public float ProbOnEnable = 1;
    public float ProbOnDisable = 1;

    bool IsReady => !WaitForStart || isStarted;

    public void Execute() => executed = HandleEvent(m_FX_EVENT, ProbFxEvent);

    protected override void OnActivated()
    {
        if (UseOnEnable && IsReady)
        {
            HandleEvent(m_OnEnable, ProbOnEnable);
        }
    }

    protected override void OnFirstFrame() => isStarted = true;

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

    protected override void OnDeactivated()
    {
        executed = false;
        if (UseOnDisable && IsReady)
        {
            HandleEvent(m_OnDisable, ProbOnDisable);
        }
    }

    static bool HandleEvent(ListenerList _evt, float _prob) => EffectWorld.Fire(_evt, _prob);
}
