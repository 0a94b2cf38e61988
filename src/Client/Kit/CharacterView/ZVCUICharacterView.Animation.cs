/*
 * Sets the idle pose, the mood and single animations of the illustration, and does nothing visible
 * while there is none. A mood chosen during loading is also stored in the awaited finish, from
 * which PlaceLoaded applies it later. When one mood follows another of equal length, playback goes
 * on from the present time instead of starting over; CheckEmotionToEmotion decides this and
 * TimeToGoOnFrom supplies the time.
 */
using eAnimation = Veltrane.Client.ZVCASUIUnitIllust.eAnimation;

namespace Veltrane.Client;

public sealed partial class ZVCUICharacterView
{
    /// <summary>
    /// Lengths are floating-point numbers, so they are compared with this tolerance and not for
    /// equality.
    /// </summary>
    const float SameLength = 0.00001f;

    public void SetDefaultAnimation(ZVM_UNIT_TYPE unitType)
    {
        // Other unit types keep the animation they have.
        switch (unitType)
        {
            case ZVM_UNIT_TYPE.NUT_NORMAL or ZVM_UNIT_TYPE.NUT_OPERATOR:
                m_ZVCASUIUnitIllust?.SetDefaultAnimation(eAnimation.UNIT_IDLE);
                break;
            case ZVM_UNIT_TYPE.NUT_SHIP:
                m_ZVCASUIUnitIllust?.SetDefaultAnimation(eAnimation.SHIP_IDLE);
                break;
        }
    }

    public void SetDefaultAnimation(ZVMUnitTempletBase? templetBase)
    {
        if (templetBase is null)
        {
            // Characters that are no units have no templet, but they are stored as NUT_NORMAL and
            // so get UNIT_IDLE.
            SetDefaultAnimation(m_eCurrentUnitType);
        }
        else
        {
            m_ZVCASUIUnitIllust?.SetDefaultAnimation(templetBase, bPlay: true, bInitialize: true);
        }
    }

    /// <summary>While the illustration is still on its way, it comes in this mood.</summary>
    public void SetDefaultAnimation(eAnimation eAnimation)
    {
        // Changes an existing finish but does not create one: with nothing awaited it stays null.
        awaited = awaited is { } finish ? finish with { Mood = eAnimation } : null;
        m_ZVCASUIUnitIllust?.SetDefaultAnimation(eAnimation, fStartTime: TimeToGoOnFrom(eAnimation));
    }

    public void SetDefaultAnimation(ZVMLobbyFaceTemplet faceTemplet)
    {
        // TryParse also accepts numbers: the number of a defined member parses, but turns back
        // into that member's name. Comparing the text again refuses it and demands the exact name.
        if (Enum.TryParse<eAnimation>(faceTemplet.AnimationName, out var animation) && animation.ToString() == faceTemplet.AnimationName)
        {
            SetDefaultAnimation(animation);
        }
        else
        {
            Log.Error($"Animation {faceTemplet.AnimationName} not exist!");
        }
    }

    /// <summary>
    /// A single run starts at 0 so that it is seen whole; a loop may join at the present time.
    /// </summary>
    public void SetAnimation(eAnimation Animation, bool loop) =>
        m_ZVCASUIUnitIllust?.SetAnimation(Animation, loop, fStartTime: loop ? TimeToGoOnFrom(Animation) : 0);

    public void SetAnimationTrackTime(float fTrackTime) => m_ZVCASUIUnitIllust?.SetAnimationTrackTime(fTrackTime);

    /// <summary>Moods of the same length: the breath can go on where it is while the face changes.</summary>
    public bool CheckEmotionToEmotion(eAnimation nextAnimation) =>
        m_ZVCASUIUnitIllust is { } illust
        && illust.GetCurrentAnimation() is var current
        && ZVCASUIUnitIllust.IsEmotionAnimation(current)
        && ZVCASUIUnitIllust.IsEmotionAnimation(nextAnimation)
        && MathF.Abs(illust.GetAnimationTime(current) - illust.GetAnimationTime(nextAnimation)) < SameLength;

    /// <summary>
    /// With two moods of length 4 and the current one at 1.5, the next starts at 1.5; with lengths
    /// 4 and 4.2 it starts at 0. The check has already ruled out a null illustration.
    /// </summary>
    float TimeToGoOnFrom(eAnimation next) => CheckEmotionToEmotion(next) ? m_ZVCASUIUnitIllust!.GetCurrentAnimationTime() : 0;
}
