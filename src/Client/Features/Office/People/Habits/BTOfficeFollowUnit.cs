/*
 * Walks a character after a target that may itself be moving. Begin only checks that there is a
 * target; OnTick then compares places on each tick, keeps or replaces the current walk, and ends
 * with success once he is close. It fails when the target is gone or Move returns false.
 */
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Goes after somebody until he is close.</summary>
public sealed class BTOfficeFollowUnit : BTOfficeActionBase
{
    bool m_bFollowing;
    Vector3 m_vMoveTargetPosition;

    public BTSharedOfficeCharacter FollowTarget = new();

    /// <summary>Close enough, in units of the room.</summary>
    public float FollowTargetRange = 200;
    public SharedString MoveAnimName = "";
    public SharedFloat MoveSpeed = 450;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room) => FollowTarget.Value is not null;

    protected override BehaviourStatus OnTick()
    {
        if (!bActionSuccessFlag || m_Character is not { } character || FollowTarget.Value is not { } target)
        {
            return BehaviourStatus.Failure;
        }

        // Turned from world into room coordinates, which Place and Move use.
        var place = m_OfficeBuilding!.trActorRoot.ToLocal(target.Object.Position);
        // Ways cut the corners of the receptionist's place: he goes on until he is past it.
        var isPassing = !character.PlayAnimCompleted && m_OfficeBuilding!.IsInTheWay(character);
        if (m_bFollowing && IsClose(character.Place, place) && !isPassing)
        {
            character.StopAllAnimInstances();
            m_bFollowing = false;
            return BehaviourStatus.Success;
        }

        if (!character.PlayAnimCompleted)
        {
            // The walk is kept while the target stays within FollowTargetRange of its goal: at
            // 200, a target that has strayed 150 changes nothing, one at 250 stops the walk and
            // starts another.
            if (!m_bFollowing || IsClose(place, m_vMoveTargetPosition))
            {
                m_bFollowing = true;
                return BehaviourStatus.Running;
            }

            character.StopAllAnimInstances();
        }

        (m_bFollowing, m_vMoveTargetPosition) = (true, place);
        return character.Move(place, MoveSpeed.Value, MoveAnimName.Value) ? BehaviourStatus.Running : BehaviourStatus.Failure;
    }

    bool IsClose(Vector3 one, Vector3 other) => Vector3.DistanceSquared(one, other) <= FollowTargetRange * FollowTargetRange;
}
