/*
 * Plays the character's scenes: movements one at a time from a queue, and an emotion in a slot of
 * its own beside them. StepAnimations advances both slots, puts ended instances on the finished
 * list and takes the next movement from the queue once its slot is free. Finished instances stay
 * listed until StopAllAnimInstances or CleanupAnimInstances removes their effects.
 */
using System.Numerics;

namespace Veltrane.Client;

// What tells the figure how to move, and the scenes that it plays one after the other.
public partial class ZVCOfficeCharacter
{
    readonly Queue<ZVCAnimationInstance> m_qAnimInstances = [];
    readonly List<ZVCAnimationInstance> m_lstFinishedInstances = [];
    ZVCAnimationInstance? m_animInstance;
    ZVCAnimationInstance? m_emotionAnimInstance;

    /// <summary>The character has finished its movements. A badge over its head does not count as one.</summary>
    public bool PlayAnimCompleted => m_animInstance is null && m_qAnimInstances.Count == 0;

    public void EnqueueAnimation(List<ZVCAnimationEventTemplet> lstAnimEvent) => EnqueueAnimation(OnTheSpot(lstAnimEvent));

    public void EnqueueAnimation(ZVCAnimationInstance instance) => m_qAnimInstances.Enqueue(instance);

    public void PlayEmotionAnimation(List<ZVCAnimationEventTemplet> lstAnim) => PlayEmotionAnimation(OnTheSpot(lstAnim));

    public void PlayEmotionAnimation(ZVCAnimationInstance instance)
    {
        // An emotion does not queue but replaces the current one, which goes to the finished list
        // so that its effect can still be removed.
        Finish(ref m_emotionAnimInstance);
        m_emotionAnimInstance = instance;
    }

    /// <param name="bNow">Replaces all that the character is about to do.</param>
    public void EnqueueSimpleAni(ZVCASUIUnitIllust.eAnimation animation, bool bNow) =>
        EnqueueOnce(AnimationEventType.ANIMATION_SPINE, animation.ToString(), GetAnimTime(animation), bNow);

    public void EnqueueSimpleAni(string animName, bool bNow, bool bInvert)
    {
        EnqueueOnce(AnimationEventType.ANIMATION_NAME_SPINE, animName, GetAnimTime(animName), bNow, OfficeScenes.Turn(bInvert));
    }

    /// <summary>
    /// Unlike CleanupAnimInstances, this also calls SetShadow(true).
    /// </summary>
    public void StopAllAnimInstances()
    {
        m_qAnimInstances.Clear();
        Finish(ref m_animInstance);
        Finish(ref m_emotionAnimInstance);
        SetShadow(true);
        // Comes after both calls of Finish, so that the effects of scenes cut short are removed
        // too.
        CleanupFinishedInstances();
    }

    public void CleanupAnimInstances()
    {
        m_qAnimInstances.Clear();
        Finish(ref m_animInstance);
        Finish(ref m_emotionAnimInstance);
        CleanupFinishedInstances();
    }

    void CleanupFinishedInstances()
    {
        m_lstFinishedInstances.ForEach(static instance => instance.RemoveEffect());
        m_lstFinishedInstances.Clear();
    }

    void StepAnimations(float seconds)
    {
        Step(ref m_animInstance);
        Step(ref m_emotionAnimInstance);
        if (m_animInstance is null)
        {
            // The new instance gets its first Update on the next step. PlayAnimCompleted stays
            // false in between, as the slot is already filled.
            m_qAnimInstances.TryDequeue(out m_animInstance);
        }

        void Step(ref ZVCAnimationInstance? instance)
        {
            // The end is tested before the update, so a scene that ends during an update is
            // cleared on the following step.
            if (instance?.IsFinished() == true)
            {
                Finish(ref instance);
            }

            instance?.Update(seconds);
        }
    }

    void Finish(ref ZVCAnimationInstance? instance)
    {
        if (instance is not null)
        {
            m_lstFinishedInstances.Add(instance);
        }

        instance = null;
    }

    void EnqueueOnce(AnimationEventType type, string name, float length, bool bNow, params ReadOnlySpan<ZVCAnimationEventTemplet> first)
    {
        if (bNow)
        {
            // Must come before the new scene is queued, as it empties the queue.
            StopAllAnimInstances();
        }

        // Stay holds the scene for the length of the animation. Without a figure GetAnimTime gives
        // 0, and the scene has no length.
        EnqueueAnimation([
            .. first,
            new()
            {
                m_AniEventType = type,
                m_StrValue = name,
                m_FloatValue = 1,
            },
            .. OfficeScenes.Stay(length),
        ]);
    }

    /// <summary>
    /// Start and end are where the character stands at the call, not where it will be when the
    /// scene's turn comes.
    /// </summary>
    ZVCAnimationInstance OnTheSpot(List<ZVCAnimationEventTemplet> events) =>
        new(this, m_OfficeBuilding.Object, events, Object.LocalPosition, Object.LocalPosition);
}
