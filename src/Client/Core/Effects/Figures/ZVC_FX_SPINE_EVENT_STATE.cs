namespace Veltrane.Client;

/// <summary>Fires events when named movements of a figure start, end, are interrupted or have played through.</summary>
public sealed class ZVC_FX_SPINE_EVENT_STATE : Component
{
    Component? skeleton;
    AnimationState? listened;

    /// <summary>The figure is on this object or below it.</summary>
    public SceneObject? TargetSpine;

    /// <summary>In each list the first entry for a movement counts.</summary>
    public SpineStateEvent[] StartStateEvents = [];
    public SpineStateEvent[] EndStateEvents = [];
    public SpineStateEvent[] DisposeStateEvents = [];

    /// <summary>A movement that is started over is not interrupted.</summary>
    public SpineStateEvent[] InterruptStateEvents = [];
    public SpineStateEvent[] CompleteStateEvents = [];

    /// <summary>To be called whenever the figure may have been made anew.</summary>
    public void InitEventListener()
    {
        Cleanup();
        listened = FigureParts.FigureOf(skeleton)?.State;
        listened?.Start += OnStart;
        listened?.End += OnEnd;
        listened?.Dispose += OnDispose;
        listened?.Interrupt += OnInterrupt;
        listened?.Complete += OnComplete;
    }

    protected override void OnCreated()
    {
        if (TargetSpine == null)
        {
            Log.Warn("Can not found TargetSpine.", Object);
        }

        skeleton = FigureParts.FindBelow(TargetSpine);
        InitEventListener();
    }

    protected override void OnFirstFrame() => InitEventListener();

    protected override void OnDestroyed() => Cleanup();

    void Cleanup()
    {
        listened?.Start -= OnStart;
        listened?.End -= OnEnd;
        listened?.Dispose -= OnDispose;
        listened?.Interrupt -= OnInterrupt;
        listened?.Complete -= OnComplete;
    }

    void OnStart(TrackEntry entry) => ExecuteEvent(StartStateEvents, entry);

    void OnEnd(TrackEntry entry) => ExecuteEvent(EndStateEvents, entry);

    void OnDispose(TrackEntry entry) => ExecuteEvent(DisposeStateEvents, entry);

    void OnComplete(TrackEntry entry) => ExecuteEvent(CompleteStateEvents, entry);

    void OnInterrupt(TrackEntry entry) =>
        ExecuteEvent(GetCurrent(entry.TrackIndex) == entry.Animation.Name ? [] : InterruptStateEvents, entry);

    string GetCurrent(int _trackIndex) => listened?.GetCurrent(_trackIndex)?.Animation.Name ?? "";

    void ExecuteEvent(SpineStateEvent[] events, TrackEntry entry)
    {
        foreach (var one in events)
        {
            if (!one.m_Enable || one.m_AnimationName != entry.Animation.Name)
            {
                continue;
            }

            if (one.m_CallbackEvent == null)
            {
                Log.Warn("Can not found ZVC_FX_EVENT.", Object);
            }

            one.m_CallbackEvent?.Execute();
            return;
        }
    }

    [LayoutRecord]
    public sealed class SpineStateEvent
    {
        public bool m_Enable = true;
        public string m_AnimationName = "";
        public ZVC_FX_EVENT? m_CallbackEvent;
    }
}
