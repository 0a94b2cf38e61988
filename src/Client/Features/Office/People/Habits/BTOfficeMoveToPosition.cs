/*
 * Brings the character in a straight line to TargetLocalPos. Begin queues nothing; OnTick does so
 * whenever the character has no movement left, and succeeds once it stands at the target.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Goes straight to a place of the room, through whatever stands there.</summary>
public sealed class BTOfficeMoveToPosition : BTOfficeActionBase
{
    const float Tolerance = 0.00001f;

    public Vector3 TargetLocalPos;
    public float moveSpeed = 200;
    public string AnimName = "";

    /// <summary>A scene in place of the walk.</summary>
    public string AnimEventName = "";

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room) => true;

    protected override BehaviourStatus OnTick()
    {
        if (!bActionSuccessFlag || m_Character is not { } character)
        {
            return BehaviourStatus.Failure;
        }

        if (character.PlayAnimCompleted)
        {
            // A scene that ends short of the target is followed by another one from the place that
            // was reached.
            if (IsAt(character.Place, TargetLocalPos, Tolerance))
            {
                return BehaviourStatus.Success;
            }

            // Where Find gives null, the ordinary walk with moveSpeed and AnimName takes over.
            var scene = AnimEventName.Length > 0 ? ZVCAnimationEventManager.Find(AnimEventName) : null;
            character.Play(scene ?? OfficeScenes.DefaultWalkEvent(moveSpeed, AnimName), character.Place, TargetLocalPos);
        }

        return BehaviourStatus.Running;
    }
}
