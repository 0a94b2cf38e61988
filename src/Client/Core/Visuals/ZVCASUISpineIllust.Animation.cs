/*
 * Plays, queues and queries the animations of the figure's main skeleton. The overloads that take
 * an eAnimation turn it into a name and pass it on to those that take a string, which ask the
 * skeleton's data or its animation state. Both are read through the graphic on each call, so that
 * before loading and after Unload queries answer with false, 0 or an empty name and setters do
 * nothing.
 */
namespace Veltrane.Client;

public sealed partial class ZVCASUISpineIllust
{
    /// <summary>
    /// Leaves out NONE. The rest is in ascending order, which decides between equal names: "TOUCH"
    /// is found as UNIT_TOUCH and not SD_TOUCH, "ASTAND" as SD_IDLE and not SHIP_IDLE.
    /// </summary>
    static readonly eAnimation[] KnownAnimations = [.. Enum.GetValues<eAnimation>().Where(static animation => animation >= 0)];

    SkeletonData? Data => m_SpineIllustInstant_SkeletonGraphic?.Data;

    AnimationState? State => m_SpineIllustInstant_SkeletonGraphic?.State;

    public override bool HasAnimation(eAnimation eAnim) => HasAnimation(GetAnimationName(eAnim));

    public override bool HasAnimation(string name) => Data?.FindAnimation(name) is not null;

    public override float GetAnimationTime(eAnimation eAnim) => GetAnimationTime(GetAnimationName(eAnim));

    public override float GetAnimationTime(string animName) => Data?.FindAnimation(animName)?.Duration ?? 0;

    /// <summary>Of several with the same name, the first.</summary>
    public override eAnimation GetCurrentAnimation(int trackIndex = 0)
    {
        var name = GetCurrentAnimationName(trackIndex);
        // An idle track has an empty name, and so have markers such as UNIT_ENUM_START. Without
        // the length check the idle track would be reported as that marker.
        var found = name.Length == 0 ? -1 : Array.FindIndex(KnownAnimations, animation => GetAnimationName(animation) == name);
        return found < 0 ? eAnimation.NONE : KnownAnimations[found];
    }

    public override string GetCurrentAnimationName(int trackIndex = 0) => State?.GetCurrent(trackIndex)?.Animation.Name ?? "";

    public override float GetCurrentAnimationTime(int trackIndex = 0) => State?.GetCurrent(trackIndex)?.AnimationTime ?? 0;

    public override void SetAnimationTrackTime(float fTrackTime)
    {
        if (State?.GetCurrent(0) is { } entry)
        {
            entry.TrackTime = fTrackTime;
            ForceUpdateAnimation();
        }
    }

    /// <summary>A touch is answered at the full rate, whatever the player has chosen for the rest.</summary>
    public override void SetAnimation(
        eAnimation eAnim,
        bool loop,
        int trackIndex = 0,
        bool bForceRestart = true,
        float fStartTime = 0,
        bool bReturnDefault = true
    )
    {
        // Must come before the rates are set, because the overload by name puts the main graphic
        // back to the full rate.
        SetAnimation(GetAnimationName(eAnim), loop, trackIndex, bForceRestart, fStartTime, bReturnDefault);
        var isHalf = eAnim != eAnimation.UNIT_TOUCH;
        m_SpineIllustInstant_SkeletonGraphic?.HalfRate = isHalf;
        m_SpineIllustBG?.HalfRate = isHalf;
    }

    public override void SetAnimation(
        string AnimationName,
        bool loop,
        int trackIndex = 0,
        bool bForceRestart = true,
        float fStartTime = 0,
        bool bReturnDefault = true
    )
    {
        if (m_SpineIllustInstant_SkeletonGraphic is not { State: { } state } graphic)
        {
            return;
        }

        // An unknown name is logged and leaves the current animation playing.
        if (!HasAnimation(AnimationName))
        {
            Log.Error($"Animation name {AnimationName} does not exist!");
            return;
        }

        m_ZVCComSpineSkeletonAnimationEvent?.AddEvent();
        graphic.HalfRate = false;
        // Without bForceRestart, an animation that already plays on this track runs on, and
        // fStartTime and loop have no effect on it.
        if (bForceRestart || GetCurrentAnimationName(trackIndex) != AnimationName)
        {
            var entry = state.SetAnimation(trackIndex, AnimationName, loop);
            if (entry is not null && fStartTime > 0)
            {
                entry.TrackTime = fStartTime;
            }
        }

        // A step of no time applies the new pose now and not with the next frame.
        ForceUpdateAnimation();
        // A movement that plays once is followed by the looping default, unless the caller wants
        // to decide what comes next.
        if (!loop && bReturnDefault)
        {
            AddAnimation(m_eDefaultAnimation, loop: true, delay: 0);
        }
    }

    /// <param name="delay">Seconds.</param>
    public void AddAnimation(eAnimation eAnim, bool loop, float delay, int trackIndex = 0) =>
        AddAnimation(GetAnimationName(eAnim), loop, delay, trackIndex);

    public void AddAnimation(string AnimationName, bool loop, float delay, int trackIndex = 0) =>
        State?.AddAnimation(trackIndex, AnimationName, loop, delay);

    public override void ForceUpdateAnimation() => m_SpineIllustInstant_SkeletonGraphic?.Step(0);

    public override void InitializeAnimation()
    {
        m_SpineIllustInstant_SkeletonGraphic?.Initialize();
        // Comes after Initialize, which may have replaced the state that the listeners were
        // attached to.
        ListenAnew();
        m_ZVCComSpineSkeletonAnimationEvent?.AddEvent();
        // Followers are tied to bones of the skeleton, so they are set up again after it, the
        // inactive ones too.
        foreach (var follower in Instance?.GetComponentsBelow<BoneFollower>(withInactive: true) ?? [])
        {
            follower.Initialize();
        }
    }

    public override void SetTimeScale(float value)
    {
        State?.TimeScale = value;
        m_SpineIllustBG?.State?.TimeScale = value;
    }
}
