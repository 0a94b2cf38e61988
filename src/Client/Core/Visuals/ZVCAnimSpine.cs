/*
 * Drives a Spine skeleton, on a canvas or in the world, by hand together with the animators,
 * effect players and particle systems around it. SetAnimObj binds the object and collects these
 * parts, Play starts a movement on track 0, and Update must be called each frame with the time to
 * pass. Update notes the time reached, then either handles the end or steps the figure, and
 * finally moves the effects on. Particles are not stepped; only their simulation speed is scaled
 * when the battle's speed changes.
 */
namespace Veltrane.Client;

/// <summary>Steps a skeleton with the animators and effect timelines below it, and keeps its particles at the battle's pace.</summary>
public sealed class ZVCAnimSpine : ZVCAnimDriver
{
    /// <summary>Seconds to step at once, so that a new movement shows.</summary>
    const float FirstStep = 0.001f;

    readonly List<Animator> m_Animators = [];
    readonly List<ZVC_FXM_PLAYER> m_ZVC_FXM_PLAYERs = [];
    readonly List<ZVC_FX_DELAY_EXECUTER> m_ZVC_FX_DELAY_EXECUTERs = [];
    /// <summary>
    /// Each system with the speed it had when collected. Scaling starts from that, so factors do
    /// not multiply: 0.5 becomes 1 at factor 2 and 0.5 again at factor 1.
    /// </summary>
    readonly List<(ParticleSystem System, float Speed)> m_ParticleSystems = [];
    SkeletonAnimation? m_SkeletonAnimation;
    SkeletonGraphic? m_SkeletonGraphic;
    Animator? m_Animator;
    ZVM_GAME_SPEED_TYPE m_ZVM_GAME_SPEED_TYPE;

    /// <summary>
    /// The bound component, the canvas one first. A destroyed one counts as none, which makes Play
    /// and Update return early.
    /// </summary>
    Component? Skeleton =>
        m_SkeletonGraphic is { IsDestroyed: false } graphic ? graphic
        : m_SkeletonAnimation is { IsDestroyed: false } figure ? figure
        : null;

    AnimationState? State => m_SkeletonGraphic?.State ?? m_SkeletonAnimation?.State;

    TrackEntry? Entry => State?.GetCurrent(0);

    public void Init()
    {
        Forget();
        (m_SkeletonAnimation, m_SkeletonGraphic, m_Animator, m_ZVM_GAME_SPEED_TYPE) = (null, null, null, default);
        m_Animators.Clear();
        m_ZVC_FXM_PLAYERs.Clear();
        m_ZVC_FX_DELAY_EXECUTERs.Clear();
        m_ParticleSystems.Clear();
    }

    /// <param name="animatorObject">Where the animators and particles are; null: below the same object.</param>
    /// <param name="bPreload">Draws it once out of sight, so that its pictures are ready.</param>
    public void SetAnimObj(SceneObject spineObject, SceneObject? animatorObject = null, bool bPreload = false)
    {
        Init();
        m_SkeletonAnimation = spineObject.GetComponentBelow<SkeletonAnimation>(withInactive: true);
        m_SkeletonGraphic = spineObject.GetComponentBelow<SkeletonGraphic>(withInactive: true);
        if (Skeleton is not { } skeleton)
        {
            return;
        }

        if (bPreload)
        {
            ZVCScenManager.GetScenManager()?.ForceRender(skeleton.Object.GetComponent<Drawable>());
        }

        Root = spineObject;
        // Switched off so that the engine does not advance the skeleton in addition to Update. A
        // canvas graphic stays on and moves by itself.
        m_SkeletonAnimation?.Enabled = false;
        Collect(animatorObject ?? spineObject);
        // Comes after Collect, which has to read the particles' own speeds before they are scaled.
        // Outside a battle they keep those speeds.
        ScaleParticles(BattleStage.IsRunning ? BattleStage.EffectPace(m_ZVM_GAME_SPEED_TYPE) : 1);
        HasWoken(skeleton.Object);
    }

    public bool HasAnim(string animName) => State?.Data.FindAnimation(animName) is not null;

    public float GetAnimTimeNow() => Entry?.AnimationTime ?? 0;

    public bool IsAnimationEnd() => Entry is { HasEnded: true };

    public override void SetPlaySpeed(float fSpeed)
    {
        base.SetPlaySpeed(fSpeed);
        State?.TimeScale = fSpeed;
        // Reaches the animator on the owner itself; the others in m_Animators keep their speed.
        m_Animator?.Speed = fSpeed;
    }

    /// <summary>A movement that the skeleton lacks changes nothing.</summary>
    public void Play(string animName, bool bLoop, float fStartTime = 0)
    {
        if (Skeleton is not { } skeleton || State is not { } state)
        {
            return;
        }

        // Noting the wake here keeps Update from seeing it again and restarting the movement just
        // begun. It has to run before the return below, so that inactivity is recorded as well.
        HasWoken(skeleton.Object);
        if (!skeleton.Object.IsActive)
        {
            return;
        }

        if (!HasAnim(animName))
        {
            Log.Error($"ZVCAnimSpine NoExistAnim {state.Data.Name}, {animName}");
            return;
        }

        // EventTimer's times begin at the start time, so moments before it are not met. A negative
        // start is noted as 0.
        NoteStart(animName, bLoop, Math.Max(fStartTime, 0));
        state.TimeScale = m_fPlaySpeed;

        // The driver repeats loops itself: the end has to be seen.
        if (state.SetAnimation(0, animName, loop: false) is { } entry)
        {
            (entry.TrackTime, entry.LastTime) = (fStartTime, fStartTime > 0 ? fStartTime : -1);
        }

        m_SkeletonGraphic?.Step(FirstStep);
        m_SkeletonAnimation?.Step(FirstStep);
        // The animator plays along only if it has a state of the same name.
        if (m_Animator is { IsDestroyed: false } animator && animator.HasState(animName))
        {
            // The animator wants its position as a share of the length: starting at 1.5 seconds in
            // a movement of 3 gives about 0.5. A length of 0 would divide by zero, so it starts at
            // 0.
            animator.Play(animName, -1, Entry is { AnimationEnd: > 0 } now && fStartTime > 0 ? now.AnimationTime / now.AnimationEnd : 0);
            animator.Step(FirstStep);
        }
    }

    public void Update(float deltaTime)
    {
        if (Skeleton is not { } skeleton)
        {
            return;
        }

        if (HasWoken(skeleton.Object) && m_AnimName.Length > 0)
        {
            // After a wake the movement starts from its beginning, whatever start time it was
            // first given.
            Play(m_AnimName, m_bLoop);
        }

        if (!skeleton.Object.IsActive)
        {
            return;
        }

        // Reads the time before stepping, so EventTimer covers what passed since the last Update.
        // Going from 0.48 to 0.5, it meets a moment at 0.5 but not one at 0.48.
        NoteStep(GetAnimTimeNow());
        if (IsAnimationEnd())
        {
            // The first end of a loop only sets the flag below, so that the owner can see it; the
            // restart follows in the next Update.
            if (m_bLoop && m_bAnimationEnd)
            {
                Play(m_AnimName, true);
            }

            m_bAnimationEnd = true;
        }
        else
        {
            ReadQuality();
            // With half updates and frames of 0.016 seconds, the first frame after binding steps
            // 0.016, the second is held back, and the third steps 0.032. No time is lost.
            if (TakeStep(deltaTime, out var step))
            {
                StepAll(step);
            }
        }

        // Effects get each frame's own time, even when the figure's step is held back or its
        // movement has ended.
        UpdateEffect(deltaTime);
    }

    /// <summary>Gives the particles their own speed back, before the visual returns to its pool.</summary>
    public void ResetParticleSimulSpeedOrg()
    {
        m_ZVM_GAME_SPEED_TYPE = default;
        ScaleParticles(1);
    }

    void Collect(SceneObject owner)
    {
        // This one follows the movements by name and takes the play speed; those in the list are
        // merely stepped.
        m_Animator = owner.GetComponent<Animator>();
        owner.CollectComponents(m_Animators, withInactive: true);
        foreach (var animator in m_Animators)
        {
            // Otherwise the engine would advance them as well as StepAll.
            animator.Enabled = false;
        }

        owner.CollectComponents(m_ZVC_FXM_PLAYERs, withInactive: true);
        m_ZVC_FXM_PLAYERs.ForEach(static player => player.SetUseGameUpdate(true));
        owner.CollectComponents(m_ZVC_FX_DELAY_EXECUTERs, withInactive: true);
        m_ZVC_FX_DELAY_EXECUTERs.ForEach(static executer => executer.SetUseGameUpdate(true));
        foreach (var system in owner.GetComponentsBelow<ParticleSystem>(withInactive: true))
        {
            // Must see unscaled speeds. If the visual is bound again while still at factor 2, a
            // speed of 1 is stored as 2 and later scaled to 4, so ResetParticleSimulSpeedOrg has
            // to come before.
            m_ParticleSystems.Add((system, system.SimulationSpeed));
        }
    }

    /// <summary>Steps the figures of the world; one on a canvas moves by itself.</summary>
    void StepAll(float seconds)
    {
        if (m_SkeletonGraphic is null)
        {
            m_SkeletonAnimation?.Step(seconds);
        }

        foreach (var animator in m_Animators)
        {
            if (animator is { IsDestroyed: false, Object.IsActive: true })
            {
                animator.Step(seconds);
            }
        }
    }

    /// <summary>Normal quality leaves out every second step, except at thirty frames a second.</summary>
    void ReadQuality()
    {
        // Read before each step, so a changed option takes effect at once. Without options the
        // last choice stays.
        if (ZVCScenManager.GetScenManager()?.GetGameOptionData() is { } options)
        {
            m_bHalfUpdate =
                options.AnimationQuality == GraphicOptionAnimationQuality.Normal
                && options.GameFrameLimit != GraphicOptionGameFrameLimit.Thirty;
        }
    }

    void UpdateEffect(float deltaTime)
    {
        // A fault in one timeline skips the remaining ones for this frame, but it is logged and
        // does not reach the caller, and the particles still follow the battle's speed.
        try
        {
            StepTimelines(deltaTime);
        }
        catch (Exception fault)
        {
            Log.Error($"Effect update failed. m_SpineObject: {Root?.Name}");
            EngineLog.Exception(fault);
        }

        FollowBattleSpeed();
    }

    void StepTimelines(float deltaTime)
    {
        foreach (var player in m_ZVC_FXM_PLAYERs)
        {
            if (player is { IsDestroyed: false, Object.IsActive: true })
            {
                player.UpdateInternal(deltaTime);
            }
        }

        foreach (var executer in m_ZVC_FX_DELAY_EXECUTERs)
        {
            if (executer is { IsDestroyed: false, Object.IsActive: true })
            {
                executer.UpdateInternal(deltaTime);
            }
        }
    }

    void FollowBattleSpeed()
    {
        // Writes to the particles only when the speed differs from the one last applied; outside a
        // battle, where there is no speed, they are left as they are.
        if (m_ParticleSystems.Count > 0 && BattleStage.Speed is { } speed && speed != m_ZVM_GAME_SPEED_TYPE)
        {
            m_ZVM_GAME_SPEED_TYPE = speed;
            ScaleParticles(BattleStage.EffectPace(speed));
        }
    }

    void ScaleParticles(float factor)
    {
        foreach (var (system, speed) in m_ParticleSystems)
        {
            system.SimulationSpeed = speed * factor;
        }
    }
}
