using System.Numerics;

namespace Veltrane.Client;

// Whoever uses the piece, and what it does meanwhile.
public partial class ZVCOfficeFuniture : IZVCAnimationActor
{
    ZVCAnimationInstance? m_animEventInstance;
    SceneObject? liftedBefore;

    /// <summary>What lies before whoever sits there, such as an arm rest or a blanket; and that of the turned piece.</summary>
    public SceneObject? m_objBefore;
    public SceneObject? m_objInverseBefore;

    public ZVCOfficeCharacter? InteractingCharacter
    {
        get => field is { IsDestroyed: false } ? field : null;
        set;
    }

    public bool IsInteractionOngoing => InteractingCharacter is not null;

    /// <summary>Still pieces have effects and sounds too.</summary>
    IZVCAnimationActor IOfficeFurniture.Actor => this;

    Animator? IZVCAnimationActor.Animator => null;

    SceneObject IZVCAnimationActor.SDParent => m_rtFloor;

    SceneObject IZVCAnimationActor.Transform => Object;

    public bool HasInteractionTarget() => InteractingCharacter is not null;

    /// <summary>Set while it is drawn apart from the piece.</summary>
    public SceneObject? LiftedBefore => liftedBefore;

    public void RegisterInteractionCharacter(ZVCOfficeCharacter character) => InteractingCharacter = character;

    public void CleanupInteraction()
    {
        InteractingCharacter = null;
        CleanupAnimEvent();
        InvalidateWorldRect();
    }

    public SceneObject? GetInteractionPoint() => (m_bInvert ? m_objInteractionInvertPos : null) ?? m_objInteractionPos;

    /// <summary>Brings the places from which it is used down to the floor, also those of a piece on a wall.</summary>
    public void UpdateInteractionPos(SceneObject floorRect)
    {
        ProjectPointToPlane(m_objInteractionPos, floorRect);
        ProjectPointToPlane(m_objInteractionInvertPos, floorRect);
    }

    public void PlayAnimationEvent(string animEventName)
    {
        if (ZVCAnimationEventManager.Find(animEventName) is { } events)
        {
            CleanupAnimEvent();
            m_animEventInstance = new(this, Object, events, Object.LocalPosition, Object.LocalPosition);
        }
    }

    public virtual void CleanupAnimEvent()
    {
        m_animEventInstance?.RemoveEffect();
        m_animEventInstance = null;
    }

    public virtual Vector3 GetBonePosition(string name) => Object.Position;

    public virtual void PlaySpineAnimation(string name, bool loop, float timeScale) { }

    public virtual void PlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim, bool loop, float timeScale, bool bDefaultAnim) { }

    public virtual bool IsSpineAnimationFinished(ZVCASUIUnitIllust.eAnimation eAnim) => true;

    public virtual bool IsSpineAnimationFinished(string name) => true;

    public virtual bool CanPlaySpineAnimation(string name) => false;

    public virtual bool CanPlaySpineAnimation(ZVCASUIUnitIllust.eAnimation eAnim) => false;

    public void PlayEmotion(string animName, float speed) { }

    protected override void OnFrame()
    {
        if (m_animEventInstance?.IsFinished() == true)
        {
            CleanupAnimEvent();
        }

        m_animEventInstance?.Update(Time.Delta);
        if (InteractingCharacter is not { PlayingInteractionAnimation: true })
        {
            PutBack();
        }
        else if (liftedBefore is null && (m_bInvert ? m_objInverseBefore : m_objBefore) is { } before)
        {
            liftedBefore = before;
            before.SetParent(Object.Parent);
        }
    }

    /// <summary>While somebody sits there it stands among the people, and the room draws it right after the piece that he is part of.</summary>
    void PutBack()
    {
        liftedBefore?.SetParent(ReferenceEquals(liftedBefore, m_objBefore) ? m_rtFuniture : m_rtInverse);
        liftedBefore = null;
    }

    /// <summary>Moves the point onto the plane, at a right angle to it.</summary>
    static void ProjectPointToPlane(SceneObject? point, SceneObject plane)
    {
        if (point is not null)
        {
            point.Position = plane.ToWorld(plane.ToLocal(point.Position) * new Vector3(1, 1, 0));
        }
    }
}
