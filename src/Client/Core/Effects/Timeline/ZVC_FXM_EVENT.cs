namespace Veltrane.Client;

/// <summary>Calls its listeners once a run, or once a pass, at its start time.</summary>
public sealed class ZVC_FXM_EVENT : ZVC_FXM_EVALUATER
{
    bool executed;

    public readonly ListenerList Evt = new();

    /// <summary>The chance that the event fires, from 0 to 1.</summary>
    public float ProbFxEvent = 1;

    public override void Init() => (Duration, init) = (0, true);

    public void ExecuteEvent() => HandleEvent(Evt, ProbFxEvent);

    protected override void OnStart()
    {
        if (IsRunning && !executed)
        {
            ExecuteEvent();
        }
    }

    protected override void OnComplete() => (playbackTime, executed) = (0, false);

    void HandleEvent(ListenerList _evt, float _prob) => executed |= EffectWorld.Fire(_evt, _prob);
}
