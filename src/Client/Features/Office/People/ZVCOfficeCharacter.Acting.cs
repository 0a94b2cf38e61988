using System.Numerics;

namespace Veltrane.Client;

// What tells the figure how to move.
public partial class ZVCOfficeCharacter
{
    public Animator? Animator => null;

    public SceneObject? SDParent => m_trSDParent;

    public SceneObject Transform => Object;

    public void StopAllAnimInstances() { }

    public void EnqueueAnimation(List<ZVCAnimationEventTemplet> lstAnimEvent) { }

    public virtual void PlaySpineAnimation(string name, bool loop, float timeScale) => m_SDIllust?.SetAnimation(name, loop);

    public virtual void PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim, bool loop, float timeScale, bool bDefaultAnim) =>
        m_SDIllust?.SetAnimation(eAnim, loop);

    public virtual bool IsSpineAnimationFinished(ZVCASUIUnitIllust.eAnimation eAnim) => true;

    public virtual bool IsSpineAnimationFinished(string name) => true;

    public virtual Vector3 GetBonePosition(string name) => m_SDIllust?.GetBoneWorldPosition(name) ?? Vector3.Zero;

    public virtual void PlayEmotion(string animName, float speed) { }

    public virtual bool CanPlaySpineAnimation(string name) => m_SDIllust?.HasAnimation(name) ?? false;

    public virtual bool CanPlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim) => m_SDIllust?.HasAnimation(eAnim) ?? false;
}
