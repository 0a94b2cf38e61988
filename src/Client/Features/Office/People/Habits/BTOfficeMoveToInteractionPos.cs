/*
 * Queues a walk or a run to the interaction position and, once the base class reports success,
 * sets the character exactly on it. Begin fails without an interaction target, and OnEnd gives the
 * interaction up where bActionSuccessFlag is not set.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>To where he does what he has in mind. Without a way there he is simply there.</summary>
public sealed class BTOfficeMoveToInteractionPos : BTOfficeActionBase
{
    const float RunSpeed = 600;

    Vector3 TargetLocalPos;

    public bool m_bRun;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        if (!character.HasInteractionTarget())
        {
            return false;
        }

        TargetLocalPos = character.GetInteractionPosition();
        if (IsAt(character.Place, TargetLocalPos))
        {
            return true;
        }

        if (m_bRun)
        {
            // A run is one straight line without a search for a path, whereas Move below goes
            // around obstacles.
            character.Run(TargetLocalPos, RunSpeed);
        }
        else
        {
            // The result is not needed: without a path nothing is queued, and OnTick still sets
            // the final place.
            character.Move(TargetLocalPos, OfficeMoves.WalkSpeed);
        }

        return true;
    }

    protected override BehaviourStatus OnTick()
    {
        var status = base.OnTick();
        if (status == BehaviourStatus.Success)
        {
            m_Character!.Object.LocalPosition = TargetLocalPos;
        }

        return status;
    }

    protected override void OnEnd()
    {
        if (!bActionSuccessFlag)
        {
            m_Character?.UnregisterInteraction();
        }
    }
}
