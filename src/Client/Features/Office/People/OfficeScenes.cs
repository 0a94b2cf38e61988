namespace Veltrane.Client;

/// <summary>
/// The small scenes of which a stroll consists. Of steps that fall due together the first has the last word, so the end of a stay
/// comes before its beginning: one without length would otherwise never be over.
/// </summary>
static class OfficeScenes
{
    public static List<ZVCAnimationEventTemplet> DefaultWalkEvent(float speed, string animName) =>
        Go(speed, animName, ZVCASUIUnitIllust.eAnimation.SD_WALK, pace: 1);

    public static List<ZVCAnimationEventTemplet> DefaultRunEvent(float speed, string animName) =>
        Go(speed, animName, ZVCASUIUnitIllust.eAnimation.SD_RUN, pace: 1.2f);

    public static List<ZVCAnimationEventTemplet> DefaultIdleEvent(float time, string idleAnimName) =>
        [Move(idleAnimName, ZVCASUIUnitIllust.eAnimation.SD_IDLE, pace: 1), .. Stay(time)];

    /// <summary>A scene in which nothing happens for a while.</summary>
    public static List<ZVCAnimationEventTemplet> Stay(float time) =>
        [
            new()
            {
                m_AniEventType = AnimationEventType.SET_POSITION,
                m_StartTime = time,
                m_FloatValue = 1,
            },
            new() { m_AniEventType = AnimationEventType.SET_MOVE_SPEED },
            new() { m_AniEventType = AnimationEventType.SET_POSITION },
        ];

    public static ZVCAnimationEventTemplet Turn(bool bLeft) =>
        new() { m_AniEventType = AnimationEventType.INVERT_MODEL_X, m_BoolValue = bLeft };

    static List<ZVCAnimationEventTemplet> Go(float speed, string animName, ZVCASUIUnitIllust.eAnimation usual, float pace) =>
        [
            Move(animName, usual, pace),
            new() { m_AniEventType = AnimationEventType.SET_ABSOLUTE_MOVE_SPEED, m_FloatValue = speed },
            new() { m_AniEventType = AnimationEventType.INVERT_MODEL_X_BY_DIRECTION, m_BoolValue = true },
        ];

    static ZVCAnimationEventTemplet Move(string animName, ZVCASUIUnitIllust.eAnimation usual, float pace) =>
        new()
        {
            m_AniEventType = animName.Length > 0 ? AnimationEventType.ANIMATION_NAME_SPINE : AnimationEventType.ANIMATION_SPINE,
            m_StrValue = animName.Length > 0 ? animName : usual.ToString(),
            m_FloatValue = pace,
            m_BoolValue = true,
        };
}
