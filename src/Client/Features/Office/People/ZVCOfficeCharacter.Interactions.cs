using System.Numerics;

namespace Veltrane.Client;

// What he does with furniture, with others or by himself. It is registered first; his habits then take him there and play it.
public partial class ZVCOfficeCharacter
{
    List<ZVCOfficeUnitInteractionTemplet>? m_lstUnitInteractionCache;
    List<ZVCOfficeUnitInteractionTemplet>? m_lstSoloInteractionCache;

    /// <summary>The character uses the furniture now, and is no longer on the way to it.</summary>
    public bool PlayingInteractionAnimation { get; private set; }

    public ZVCOfficeFuniture? CurrentInteractionTargetFurniture
    {
        get => field is { IsDestroyed: false } ? field : null;
        private set;
    }

    public ZVCOfficeFurnitureInteractionTemplet? CurrentFurnitureInteractionTemplet { get; private set; }

    public ZVCOfficeUnitInteractionTemplet? CurrentUnitInteractionTemplet { get; private set; }

    public ZVCOfficeCharacter? CurrentUnitInteractionTarget
    {
        get => field is { IsDestroyed: false } ? field : null;
        private set;
    }

    /// <summary>Where he stands for the interaction, in the room.</summary>
    public Vector3 CurrentUnitInteractionPosition { get; private set; }

    /// <summary>Whether he is the one of the two who began.</summary>
    public bool CurrentUnitInteractionIsMainActor { get; private set; }

    /// <summary>What he may begin with others.</summary>
    public IReadOnlyList<ZVCOfficeUnitInteractionTemplet> UnitInteractionCache => Cache(ref m_lstUnitInteractionCache);

    /// <summary>What he does by himself.</summary>
    public IReadOnlyList<ZVCOfficeUnitInteractionTemplet> SoloInteractionCache => Cache(ref m_lstSoloInteractionCache);

    public bool HasInteractionTarget() =>
        CurrentUnitInteractionTemplet is not null
        || (CurrentFurnitureInteractionTemplet is not null && CurrentInteractionTargetFurniture is not null);

    /// <summary>Where he goes for the interaction, in the room.</summary>
    public Vector3 GetInteractionPosition()
    {
        if (CurrentInteractionTargetFurniture is { } piece && CurrentFurnitureInteractionTemplet is { } row)
        {
            return row.eActType == ZVCOfficeFurnitureInteractionTemplet.ActType.Common && piece.GetInteractionPoint() is { } point
                ? m_OfficeBuilding.trActorRoot.ToLocal(point.Position)
                : Object.LocalPosition;
        }

        return CurrentUnitInteractionTemplet is { IsSoloAction: false } ? CurrentUnitInteractionPosition : Object.LocalPosition;
    }

    /// <summary>Whoever uses a piece is part of it meanwhile, so that he lies where it lies.</summary>
    public void SetPlayingInteractionAnimation(bool value)
    {
        PlayingInteractionAnimation = value;
        if (
            value
            && CurrentFurnitureInteractionTemplet?.eActType == ZVCOfficeFurnitureInteractionTemplet.ActType.Common
            && CurrentInteractionTargetFurniture is { } piece
            && piece.GetInteractionPoint() is { } point
        )
        {
            Object.SetParent(point);
            piece.InvalidateWorldRect();
        }
    }

    public void RegisterInteraction(IOfficeFurniture furniture, ZVCOfficeFurnitureInteractionTemplet templet)
    {
        var isActing = Begin(templet.UnitAni, isNeeded: false);
        if (isActing)
        {
            (CurrentInteractionTargetFurniture, CurrentFurnitureInteractionTemplet) = (furniture as ZVCOfficeFuniture, templet);
            SetState(State.AI, bForce: true);
        }

        if (templet.eActType == ZVCOfficeFurnitureInteractionTemplet.ActType.Common)
        {
            // Whoever only shows a sign takes nobody's place.
            if (isActing)
            {
                CurrentInteractionTargetFurniture?.RegisterInteractionCharacter(this);
            }

            SetFurnitureInteractionCooltime();
        }
    }

    public void RegisterInteraction(ZVCOfficeUnitInteractionTemplet soloTemplet)
    {
        if (!soloTemplet.IsSoloAction)
        {
            Log.Error("Logic Error!");
            return;
        }

        if (Begin(soloTemplet.ActorAni, isNeeded: false))
        {
            CurrentUnitInteractionTemplet = soloTemplet;
            SetState(State.AI, bForce: true);
        }

        SetSoloInteractionCooltime();
    }

    public void RegisterInteraction(
        ZVCOfficeUnitInteractionTemplet templet,
        IOfficeCharacter targetCharacter,
        bool IsMainActor,
        Vector3 actionPosition
    )
    {
        if (Begin(IsMainActor ? templet.ActorAni : templet.TargetAni, isNeeded: templet.AlignUnit))
        {
            (CurrentUnitInteractionTemplet, CurrentUnitInteractionTarget) = (templet, targetCharacter as ZVCOfficeCharacter);
            (CurrentUnitInteractionIsMainActor, CurrentUnitInteractionPosition) = (IsMainActor, actionPosition);
            SetState(State.AI, bForce: true);
        }

        SetUnitInteractionCooltime();
    }

    public void UnregisterInteraction()
    {
        if (PlayingInteractionAnimation)
        {
            StopAllAnimInstances();
        }

        if (CurrentInteractionTargetFurniture is { } piece)
        {
            // A sofa that somebody only looked at may have another one sitting on it.
            if (piece.InteractingCharacter is not { } user || user == this)
            {
                piece.CleanupInteraction();
            }

            SetFurnitureInteractionCooltime();
        }

        if (CurrentUnitInteractionTemplet is { } row)
        {
            if (row.IsSoloAction)
            {
                SetSoloInteractionCooltime();
            }
            else
            {
                SetUnitInteractionCooltime();
            }
        }

        (CurrentInteractionTargetFurniture, CurrentFurnitureInteractionTemplet) = (null, null);
        (CurrentUnitInteractionTemplet, CurrentUnitInteractionTarget) = (null, null);
        PlayingInteractionAnimation = false;
        StandOnFloor();
        SetShadow(true);
    }

    void StandOnFloor()
    {
        const float Thickness = 0.1f;
        if (m_OfficeBuilding is { } room)
        {
            Object.SetParent(room.trActorRoot);
            Object.LocalScale = Vector3.One;
            Object.Rotation = Quaternion.Identity;
            if (Math.Abs(Object.LocalPosition.Z) > Thickness)
            {
                Object.LocalPosition = room.trFloorFunitureRoot.ProjectPointToPlane(Object.Position);
            }
        }
    }

    /// <summary>Stops whatever he does, unless the scene consists of signs alone: these he shows meanwhile.</summary>
    /// <param name="isNeeded">He has to go there for it, whatever it is.</param>
    /// <returns>Whether he is free now to do it.</returns>
    bool Begin(string scene, bool isNeeded)
    {
        var events = ZVCAnimationEventManager.Find(scene);
        if (!isNeeded && events is not null && ZVCAnimationEventManager.IsEmotionOnly(events))
        {
            PlayEmotionAnimation(events);
            return false;
        }

        // Tasks that are stopped may end the interaction they served: first them, then the new one.
        BT?.Stop();
        StopAllAnimInstances();
        return true;
    }

    IReadOnlyList<ZVCOfficeUnitInteractionTemplet> Cache(ref List<ZVCOfficeUnitInteractionTemplet>? wanted)
    {
        if (wanted is null)
        {
            var all = ZVCOfficeUnitInteractionTemplet.GetInteractionTempletList(this).ToLookup(static row => row.IsSoloAction);
            (m_lstUnitInteractionCache, m_lstSoloInteractionCache) = ([.. all[false]], [.. all[true]]);
        }

        return wanted!;
    }
}
