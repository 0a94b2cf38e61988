using System.Numerics;

namespace Veltrane.Client;

/// <summary>A scripted scene while one actor plays it. Its owner updates it until it is finished, and then closes it.</summary>
/// <param name="actor">Null: only the time passes.</param>
/// <param name="effectParentTr">Holds the effects that stay where they were made.</param>
/// <param name="lstEventTempletSet">Shared with others, and never changed.</param>
/// <param name="startPos">The start of the actor's way, in the coordinates of its parent.</param>
/// <param name="endPos">Its end.</param>
public sealed partial class ZVCAnimationInstance(
    IZVCAnimationActor? actor,
    SceneObject? effectParentTr,
    List<ZVCAnimationEventTemplet>? lstEventTempletSet,
    Vector3 startPos,
    Vector3 endPos
)
{
    readonly List<ZVCAnimationEventTemplet> m_lstAniEvent = lstEventTempletSet ?? [];
    readonly bool[] m_lstActivated = new bool[lstEventTempletSet?.Count ?? 0];
    readonly bool m_bIsMoveAnimtion =
        lstEventTempletSet?.Exists(static row =>
            row.m_AniEventType
                is AnimationEventType.SET_MOVE_SPEED
                    or AnimationEventType.SET_POSITION
                    or AnimationEventType.SET_ABSOLUTE_MOVE_SPEED
        ) == true;

    /// <summary>Share of the way covered per second.</summary>
    float m_fSpeed;
    float m_NormalizedPos;
    float m_Time;
    bool m_bForceFinished;
    ZVCAnimationEventTemplet? m_LastAnimationTemplet;

    public static int CompByStartTime(ZVCAnimationEventTemplet left, ZVCAnimationEventTemplet right) =>
        left.m_StartTime.CompareTo(right.m_StartTime);

    /// <summary>Of rows that fall due together the last fires first, so that the first one has the last word.</summary>
    public void Update(float deltaTime)
    {
        if (IsFinished())
        {
            return;
        }

        m_Time += deltaTime;
        RemoveExpiredEffect();
        for (var i = m_lstAniEvent.Count - 1; i >= 0; i--)
        {
            if (!m_lstActivated[i] && m_Time >= m_lstAniEvent[i].m_StartTime)
            {
                m_lstActivated[i] = true;
                Fire(m_lstAniEvent[i]);
            }
        }

        if (m_bIsMoveAnimtion && actor is not null)
        {
            m_NormalizedPos = Math.Min(1, m_NormalizedPos + (m_fSpeed * deltaTime));
            actor.Transform.LocalPosition = Vector3.Lerp(startPos, endPos, m_NormalizedPos);
        }
    }

    public bool IsFinished() =>
        m_bForceFinished
        || (Array.IndexOf(m_lstActivated, false) < 0 && (m_bIsMoveAnimtion ? m_NormalizedPos >= 1 : HasLastAnimationEnded()));

    /// <summary>Seconds until the end of the way, going by the speed rows alone; 0 without any.</summary>
    public float GetTotalEventAnimationTime()
    {
        var rows = m_lstAniEvent.FindAll(static row => row.m_AniEventType == AnimationEventType.SET_MOVE_SPEED);
        rows.Sort(CompByStartTime);
        var (time, speed, covered) = (0f, m_fSpeed, 0f);
        foreach (var row in rows)
        {
            covered += (row.m_StartTime - time) * speed;
            (time, speed) = (row.m_StartTime, row.m_FloatValue);
        }

        return rows.Count == 0 ? 0 : time + ((1 - covered) / speed);
    }

    public void Close() => RemoveEffect();

    bool HasLastAnimationEnded() =>
        actor is null
        || m_LastAnimationTemplet is not { m_BoolValue: false } last
        || last.m_AniEventType switch
        {
            AnimationEventType.ANIMATION_SPINE => actor.IsSpineAnimationFinished(
                ZVCAnimationEventManager.GetAnimationType(last.m_StrValue)
            ),
            AnimationEventType.ANIMATION_NAME_SPINE => actor.IsSpineAnimationFinished(last.m_StrValue),
            _ => actor.Animator is not { IsDestroyed: false } animator || animator.Current.HasEnded,
        };
}
