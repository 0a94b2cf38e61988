/*
 * Binds to the skeleton figure of the preview unit and drives its track 0 by animation name.
 * Initialize finds the figure, subscribes to its events and fills the animation list if that is
 * empty; it runs at each activation, and deactivation undoes the binding. CheckEventMode, run in
 * the first frame, finds the unit's effect root and decides whether the unit's own event component
 * is on. The other half of the class uses both results to fire the list of events.
 */
namespace Veltrane.Client;

/// <summary>Plays the movements of a previewed unit, and tries out effects at frames of them before those are written into its skeleton.</summary>
public sealed partial class ZVC_FX_SPINE_EVENT : Component
{
    const string GraphicName = "SPINE_SkeletonGraphic";

    SkeletonFigure? figure;
    TrackEntry? currentTrackEntry;
    SceneObject? VFX;

    /// <summary>The unit's own events are silent: the list plays its effects, and each is logged.</summary>
    public bool DebugMode;
    public SceneObject? m_PreviewUnit;

    /// <summary>Holds the effects that are no part of the unit.</summary>
    public SceneObject? m_ExternalHolder;

    /// <summary>Empty: all that the skeleton has.</summary>
    public AnimationData[] AnimationDatas = [];
    public AnimationEvent[] EventList = [];

    public bool ContainAnimation(string name) => Array.Exists(AnimationDatas, data => data.m_AnimationName == name);

    /// <summary>0 for a name that is not there.</summary>
    public int GetAnimationIndex(string name) => Math.Max(0, Array.FindIndex(AnimationDatas, data => data.m_AnimationName == name));

    /// <summary>
    /// Replaces what plays on the track at once. A name that Find refuses leaves the present
    /// animation running.
    /// </summary>
    public void SetAnimationName(string _animationName)
    {
        if (Find(_animationName) is { } data)
        {
            // Needed for a restart of the same animation: OnStart clears the flags by itself only
            // when the name changes.
            ResetEventsActivation();
            // The figure can't be null here, because Find returns null without one.
            figure!.State.SetAnimation(0, _animationName, data.m_Loop)?.TimeScale = data.m_TimeScale;
        }
    }

    /// <summary>
    /// Queues the animation behind what is on the track. The flags stay as they are, since the
    /// present animation is still playing and would fire its entries a second time.
    /// </summary>
    public void AddAnimationName(string _animationName)
    {
        if (Find(_animationName) is { } data)
        {
            figure!.State.AddAnimation(0, _animationName, data.m_Loop, 0)?.TimeScale = data.m_TimeScale;
        }
    }

    /// <summary>
    /// Makes one entry for each animation of the skeleton, or an empty list without a figure.
    /// Looping is guessed from the name, with case: RUN_FAST would loop, Run would not. Calling it
    /// replaces entries that were edited by hand.
    /// </summary>
    public void InitializeAnimationData() =>
        AnimationDatas = [
            .. (figure?.State.Data.Animations ?? new Dictionary<string, SkeletonClip>()).Select(static pair => new AnimationData
            {
                m_AnimationName = pair.Key,
                m_Duration = pair.Value.Duration,
                m_Loop = ((string[])["ASTAND", "RUN", "IDLE"]).Any(word => pair.Key.Contains(word, StringComparison.Ordinal)),
            }),
        ];

    /// <summary>To be called when the unit was replaced by another.</summary>
    public void Initialize()
    {
        // Drops the handlers from the former figure first; otherwise a second call would subscribe
        // twice, or leave the old unit firing events.
        StopListening();
        var holder = m_PreviewUnit?.Find("SPINE_SkeletonAnimation") ?? m_PreviewUnit?.Find(GraphicName);
        if (m_PreviewUnit != null && holder is null)
        {
            // Warns just where a unit is set but has no skeleton object; without a unit the
            // component stays idle.
            EngineLog.Warning("Can not found SPINE Object.");
        }

        figure = FigureParts.FigureOf(FigureParts.FindBelow(holder));
        figure?.Updated += OnUpdated;
        figure?.State.Start += OnStart;
        figure?.State.Complete += OnComplete;
        // A list that is already filled, by the layout or an earlier call, is kept.
        if (AnimationDatas.Length == 0)
        {
            InitializeAnimationData();
        }
    }

    /// <summary>
    /// Has to be called again after DebugMode or the unit changes, since the unit's component is
    /// switched here and the effect root is found here.
    /// </summary>
    public void CheckEventMode()
    {
        if (m_PreviewUnit != null)
        {
            // The unit's own events and the list take turns: in debug mode the component is off
            // and the list plays the unit's effects, so that they don't play twice.
            LoadSpineAnimationEvent(m_PreviewUnit)?.Enabled = !DebugMode;
            EngineLog.Info(m_PreviewUnit.Name + (DebugMode ? " -> <color=red>DEBUG MODE</color>" : " -> <color=green>GAME MODE</color>"));
        }
    }

    protected override void OnActivated() => Initialize();

    protected override void OnFirstFrame()
    {
        CheckEventMode();
        InitExternal(false);
    }

    protected override void OnDeactivated() => StopListening();

    void StopListening()
    {
        // The figure must still be set while the handlers are removed, so it is cleared last.
        // Clearing the track entry makes the next start count as a new animation.
        figure?.Updated -= OnUpdated;
        figure?.State.Start -= OnStart;
        figure?.State.Complete -= OnComplete;
        (figure, currentTrackEntry) = (null, null);
    }

    /// <summary>
    /// Returns the unit's event component, and as a side effect sets VFX, where the list looks for
    /// effects of the unit. A missing component and a missing effect root both leave VFX null and
    /// are told apart in the warning.
    /// </summary>
    ZVCComSpineSkeletonAnimationEvent? LoadSpineAnimationEvent(SceneObject unit)
    {
        var events = unit.GetComponentBelow<ZVCComSpineSkeletonAnimationEvent>();
        VFX = events?.m_EFFECT_ROOT;
        if (VFX is null)
        {
            EngineLog.Warning(
                unit.Name
                    + (
                        events is null
                            ? " -> <color=red>Event Component can not found.</color>"
                            : " -> <color=red>EFFECT_ROOT is NULL</color>"
                    )
            );
        }

        return events;
    }

    void InitExternal(bool _active)
    {
        // The holder may itself contain a skeleton graphic, which is left as it is; the remaining
        // children start hidden until an event shows them.
        foreach (var child in m_ExternalHolder?.Children.Where(static child => child.Name != GraphicName) ?? [])
        {
            child.SetActive(_active);
        }
    }

    AnimationData? Find(string name)
    {
        if (figure is null || AnimationDatas.Length == 0)
        {
            return null;
        }

        // This check has to precede the index lookup, which answers 0 for an unknown name and
        // would pick the first animation.
        if (!ContainAnimation(name))
        {
            EngineLog.Warning("Not found animation name. : " + name);
            return null;
        }

        return AnimationDatas[GetAnimationIndex(name)];
    }

    [LayoutRecord]
    public sealed class AnimationData
    {
        public string m_AnimationName = "";
        public bool m_Loop;
        public float m_TimeScale = 1;

        /// <summary>Seconds.</summary>
        public float m_Duration;
    }
}
