/*
 * Holds the character, turned towards its partner, until the partner stands at its interaction
 * position. Begin decides once whether to wait; without a partner, or for a solo action, OnTick
 * succeeds at once. A partner that is lost on the way ends the wait in failure, and the
 * character's own interaction is dropped.
 */
namespace Veltrane.Client;

/// <summary>Looks out for the one he wants to do something with, until both are in their places.</summary>
public sealed class BTOfficeWaitInteractingUnitToArrive : BTOfficeActionBase
{
    bool bWaitRequired;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        var partner = character.CurrentUnitInteractionTarget;
        bWaitRequired = partner is not null && character.CurrentUnitInteractionTemplet is { IsSoloAction: false };
        if (bWaitRequired)
        {
            // The interaction position is local to the room, so it is converted before it is
            // compared with the world position.
            var place = room.trActorRoot.ToWorld(partner!.CurrentUnitInteractionPosition);
            character.Turn(bLeft: place.X <= character.Object.Position.X);
            character.WaitAMoment();
        }

        return true;
    }

    protected override BehaviourStatus OnTick()
    {
        if (!bActionSuccessFlag || !bWaitRequired)
        {
            return bActionSuccessFlag ? BehaviourStatus.Success : BehaviourStatus.Failure;
        }

        if (m_Character!.CurrentUnitInteractionTarget is { } partner && partner.HasInteractionTarget())
        {
            return IsAt(partner.Place, partner.CurrentUnitInteractionPosition) ? BehaviourStatus.Success : BehaviourStatus.Running;
        }

        m_Character.UnregisterInteraction();
        return BehaviourStatus.Failure;
    }

    /// <summary>
    /// The idle scene from Begin may outlast the wait, so it is cut short here.
    /// </summary>
    protected override void OnEnd() => m_Character?.StopAllAnimInstances();
}
