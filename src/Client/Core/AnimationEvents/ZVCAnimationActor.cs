using System.Numerics;

namespace Veltrane.Client;

/// <summary>Plays scripted scenes with a pooled figure.</summary>
public sealed class ZVCAnimationActor : Component, IZVCAnimationActor
{
    ZVCASUIUnitIllust? m_UnitIllust;

    public ZVCUIComCharacterEmotion? m_comEmotion;
    public Animator? m_Ani;
    public SceneObject? m_trSDParent;

    public Animator? Animator => m_Ani;

    public SceneObject? SDParent => m_trSDParent;

    public SceneObject Transform => Object;

    public ZVCASUIUnitIllust? GetSpineIllust() => m_UnitIllust;

    public void SetSpineIllust(ZVCASUIUnitIllust? illust, bool bSetParent)
    {
        m_UnitIllust = illust;
        if (bSetParent)
        {
            illust?.SetParent(m_trSDParent, worldPositionStays: false);
        }
    }

    public void PlaySpineAnimation(string name, bool loop, float timeScale)
    {
        m_UnitIllust?.SetAnimation(name, loop, bReturnDefault: false);
        m_UnitIllust?.SetTimeScale(timeScale);
    }

    public void PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim, bool loop, float timeScale, bool bDefaultAnim)
    {
        if (bDefaultAnim)
        {
            m_UnitIllust?.SetDefaultAnimation(eAnim);
        }
        else
        {
            m_UnitIllust?.SetAnimation(eAnim, loop, bReturnDefault: false);
        }

        m_UnitIllust?.SetTimeScale(timeScale);
    }

    public bool IsSpineAnimationFinished(ZVCASUIUnitIllust.eAnimation eAnim) =>
        IsSpineAnimationFinished(ZVCASUIUnitIllust.GetAnimationName(eAnim));

    public bool IsSpineAnimationFinished(string name) =>
        m_UnitIllust is not { } illust
        || illust.GetCurrentAnimationName() != name
        || illust.GetAnimationTime(name) <= illust.GetCurrentAnimationTime();

    public Vector3 GetBonePosition(string name) =>
        name.Length == 0 ? Object.Position : m_UnitIllust?.GetBoneWorldPosition(name) ?? (Object.Find(name) ?? Object).Position;

    public void PlayEmotion(string animName, float speed) => m_comEmotion?.Play(animName, speed);

    public bool CanPlaySpineAnimation(string name) => m_UnitIllust?.HasAnimation(name) == true;

    public bool CanPlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim) => m_UnitIllust?.HasAnimation(eAnim) == true;
}
