using System.Numerics;

namespace Veltrane.Client;

/// <summary>Something that somebody in the office does. What it queues for him is played by <see cref="ZVCOfficeCharacter"/>.</summary>
public abstract class BTOfficeActionBase : BehaviourTask
{
    /// <summary>Set by the start: false where there is nothing to be done.</summary>
    protected bool bActionSuccessFlag { get; set; }

    protected ZVCOfficeCharacter? m_Character { get; private set; }

    protected ZVCOfficeBuildingBase? m_OfficeBuilding => m_Character?.m_OfficeBuilding;

    protected override void OnSetUp() => m_Character = Object.GetComponent<ZVCOfficeCharacter>();

    protected sealed override void OnStart()
    {
        bActionSuccessFlag = false;
        if (m_Character is { } character && m_OfficeBuilding is { } room)
        {
            bActionSuccessFlag = Begin(character, room);
        }
    }

    /// <returns>Whether there is something to be done.</returns>
    protected abstract bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room);

    /// <summary>It lasts as long as what has been queued.</summary>
    protected override BehaviourStatus OnTick() =>
        !bActionSuccessFlag ? BehaviourStatus.Failure
        : m_Character!.PlayAnimCompleted ? BehaviourStatus.Success
        : BehaviourStatus.Running;

    protected static bool IsAt(Vector3 place, Vector3 goal, float tolerance = 0.0001f)
    {
        var (x, y, z) = (place.X - goal.X, place.Y - goal.Y, place.Z - goal.Z);
        return Math.Max(Math.Abs(x), Math.Max(Math.Abs(y), Math.Abs(z))) <= tolerance;
    }
}
