namespace Veltrane.Client;

/// <summary>Calls its listeners whenever another movement takes a figure over: to end an effect that belonged to the one before.</summary>
public sealed class ZVC_FX_SPINE_EVENT_INTERRUPTER : Component
{
    AnimationState? listened;
    string sameAnimationName = "";
    bool isOfWorld;

    /// <summary>The object that carries the figure.</summary>
    public SceneObject? TargetSpine;
    public List<string> IgnoreAnimationName = [];
    public readonly ListenerList Event = new();

    protected override void OnFirstFrame()
    {
        listened = TargetSpine?.GetComponent<SkeletonAnimation>()?.State;
        isOfWorld = listened is not null;
        listened ??= TargetSpine?.GetComponent<SkeletonGraphic>()?.State;
        listened?.Interrupt += OnAnimationInterrupt;
        listened?.Start += OnAnimationStart;
    }

    protected override void OnDestroyed()
    {
        listened?.Interrupt -= OnAnimationInterrupt;
        listened?.Start -= OnAnimationStart;
    }

    void OnAnimationInterrupt(TrackEntry entry) => sameAnimationName = entry.Animation.Name;

    /// <summary>Figures of the world loop by starting their movement over, which does not count.</summary>
    void OnAnimationStart(TrackEntry entry)
    {
        var name = entry.Animation.Name;
        if (!IgnoreAnimationName.Contains(name) && !(isOfWorld && name == sameAnimationName))
        {
            Event.Invoke();
        }
    }
}
