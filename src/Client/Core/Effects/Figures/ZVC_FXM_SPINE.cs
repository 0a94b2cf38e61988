namespace Veltrane.Client;

/// <summary>Plays movements of a figure of the world at given moments, and steps the figure by the timeline's clock.</summary>
public class ZVC_FXM_SPINE : ZVC_FXM_EVALUATER
{
    SkeletonAnimation? skeletonAnimation;
    TrackEntry? m_TrackEntry;
    float currentTime;

    /// <summary>The object that carries the figure; none: the own one.</summary>
    public SceneObject? Target;

    /// <summary>The figure is shown only during the module's time.</summary>
    public bool SyncRenderer;
    public SpineCueSheet[] CueSheet = [];

    protected virtual AnimationState? State => skeletonAnimation?.State;

    public sealed override void Init()
    {
        Target ??= Object;
        init = Target == null ? Refuse("Null Target.") : TakeOver(Target) && (State is not null || Refuse("Null SkeletonDataAsset."));
    }

    /// <summary>Stops the figure's own steps; false where the object has none.</summary>
    protected virtual bool TakeOver(SceneObject target)
    {
        skeletonAnimation = target.GetComponent<SkeletonAnimation>();
        skeletonAnimation?.Enabled = false;
        return skeletonAnimation is not null;
    }

    protected virtual void Show(bool shown)
    {
        if (SyncRenderer)
        {
            FigureParts.Show(skeletonAnimation!, Target!.GetComponent<SkeletonSeparator>(), shown);
        }
    }

    protected virtual void Step(float seconds) => skeletonAnimation!.Step(seconds);

    protected sealed override void OnStart()
    {
        currentTime = 0;
        Array.ForEach(CueSheet, static cue => cue.activated = false);
        if (CueSheet.Length == 0)
        {
            EngineLog.Warning("Cue Sheet is empty. -> " + EffectWorld.Whereabouts(this));
        }
    }

    protected sealed override void OnExecute(bool _render)
    {
        Show(_render);
        if (!_render)
        {
            m_TrackEntry?.TrackTime = 0;
        }

        if (!IsRunning)
        {
            return;
        }

        // A reset takes no time: it would replay the last frame's, and could set off a cue of the run that is over.
        var step = _render ? deltaTime : 0;
        currentTime += step;
        foreach (var cue in CueSheet)
        {
            if (cue is { m_Enable: true, activated: false } && cue.m_StartTime < currentTime && currentTime < Duration)
            {
                cue.activated = true;
                ExecuteSpine(cue.m_Method, cue.m_AnimationName, cue.m_Loop, cue.m_TimeScale);
            }
        }

        Step(step);
    }

    void ExecuteSpine(SpineCueSheet.SpineAnimationMethod _method, string _animationName, bool _loop, float _timeScale)
    {
        var entry =
            _method == SpineCueSheet.SpineAnimationMethod.Add
                ? State?.AddAnimation(0, _animationName, _loop, 0)
                : State?.SetAnimation(0, _animationName, _loop);
        entry?.TimeScale = _timeScale;
        m_TrackEntry = State?.GetCurrent(0);
    }

    [LayoutRecord]
    public sealed class SpineCueSheet
    {
        public bool m_Enable = true;

        /// <summary>Seconds after the module's start.</summary>
        public float m_StartTime;
        public SpineAnimationMethod m_Method;
        public string m_AnimationName = "";
        public float m_TimeScale = 1;
        public bool m_Loop;
        internal bool activated;

        public enum SpineAnimationMethod
        {
            Set,

            /// <summary>Plays after the current movement.</summary>
            Add,
        }
    }
}
