namespace Veltrane.Client;

/// <summary>
/// Stands beside a skeleton and answers to the moments that are marked in its movements: effects below the effect root switch on, at a bone
/// if one is named, copies of them stay behind in the world, and sounds play.
/// </summary>
public sealed partial class ZVCComSpineSkeletonAnimationEvent : Component
{
    const string EffectRootName = "VFX";

    readonly List<ZVC_FX_LIFETIME> m_FX_Lifetime = [];
    SkeletonFigure? listened;
    TrackEntry? currentEntry;
    float current;

    /// <summary>The effects, as children by name. It stands as the skeleton does: bones place them in skeleton space.</summary>
    public SceneObject? m_EFFECT_ROOT;

    /// <summary>Off: the events of movements have no effect.</summary>
    public bool m_bActiveEvent = true;

    SkeletonFigure? Figure => GetComponent<SkeletonAnimation>()?.Figure ?? GetComponent<SkeletonGraphic>()?.Figure;

    public void SetActiveEvent(bool bActiveEvent) => m_bActiveEvent = bActiveEvent;

    /// <summary>To be called when the skeleton may have been made anew.</summary>
    public void AddEvent()
    {
        var figure = Figure;
        if (ReferenceEquals(figure, listened))
        {
            return;
        }

        StopListening();
        listened = figure;
        figure?.State.Event += OnSkeletonAnimationEvent;
        if (GetComponent<SkeletonAnimation>() is not null)
        {
            figure?.State.Start += OnStart;
            figure?.Updated += OnUpdate;
        }
    }

    protected override void OnCreated()
    {
        m_EFFECT_ROOT ??= Object.Find(EffectRootName) ?? Object.Parent?.Find(EffectRootName);
        if (m_EFFECT_ROOT is null)
        {
            EngineLog.Warning("VFX 오브젝트가 없습니다. " + Object.Parent?.Name);
        }
    }

    protected override void OnActivated() => AddEvent();

    protected override void OnFirstFrame()
    {
        m_EFFECT_ROOT?.CollectComponents(m_FX_Lifetime, withInactive: true);
        foreach (var lifetime in m_FX_Lifetime)
        {
            lifetime.Init = true;
        }
    }

    protected override void OnDeactivated()
    {
        foreach (var effect in switchedOn)
        {
            effect.Hide();
        }

        switchedOn.Clear();
    }

    protected override void OnDestroyed()
    {
        StopListening();
        foreach (var copy in m_dicGlobalEffect.Values.SelectMany(static copies => copies))
        {
            copy.Destroy();
        }
    }

    void StopListening()
    {
        listened?.State.Event -= OnSkeletonAnimationEvent;
        listened?.State.Start -= OnStart;
        listened?.Updated -= OnUpdate;
        (listened, currentEntry) = (null, null);
    }

    void OnStart(TrackEntry entry) => (currentEntry, current) = (entry, entry.TrackTime);

    /// <summary>Lifetimes run by the figure's clock, and never further than a frame at once.</summary>
    void OnUpdate()
    {
        if (currentEntry is not { } entry)
        {
            return;
        }

        var passed = Math.Clamp(entry.TrackTime - current, 0, Time.MaxDelta);
        current = entry.TrackTime;
        foreach (var lifetime in m_FX_Lifetime)
        {
            if (lifetime is { IsDestroyed: false, Object.IsActive: true })
            {
                lifetime.UpdateLifeTime(passed * entry.TimeScale);
            }
        }
    }
}
