/*
 * Keeps the character idle while its partner still plays the interaction, then releases its own.
 * Begin notes whether the partner was playing; if not, OnTick succeeds at once.
 */
namespace Veltrane.Client;

/// <summary>Nobody leaves while the other one is still at it. Then it is over for him.</summary>
public sealed class BTOfficeWaitInteractingUnitToFinish : BTOfficeActionBase
{
    bool bWaitRequired;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        bWaitRequired = character.CurrentUnitInteractionTarget is { PlayingInteractionAnimation: true };
        if (bWaitRequired)
        {
            character.WaitAMoment();
        }

        return true;
    }

    protected override BehaviourStatus OnTick()
    {
        if (!bActionSuccessFlag)
        {
            return BehaviourStatus.Failure;
        }

        // The partner is read anew on each tick, and a null one counts as finished.
        var partner = bWaitRequired ? m_Character!.CurrentUnitInteractionTarget : null;
        // A partner that has lost its interaction target no longer holds the character up, even if
        // it still counts as playing.
        return partner is { PlayingInteractionAnimation: true } && partner.HasInteractionTarget()
            ? BehaviourStatus.Running
            : BehaviourStatus.Success;
    }

    protected override void OnEnd()
    {
        m_Character?.StopAllAnimInstances();
        m_Character?.UnregisterInteraction();
    }
}
