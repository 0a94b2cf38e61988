namespace Veltrane.Client;

/// <summary>Strolls about, with a look around now and then.</summary>
public sealed class BTOfficeRandomWalk : BTOfficeActionBase
{
    int randomWalkStepLeft;

    /// <summary>Upper limit for the number of legs, exclusive.</summary>
    public int RandomWalkCount = 10;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        randomWalkStepLeft = ZVMRandom.Range(1, Math.Max(RandomWalkCount, 1));
        return true;
    }

    protected override BehaviourStatus OnTick()
    {
        if (!bActionSuccessFlag || m_Character is not { } character)
        {
            return BehaviourStatus.Failure;
        }

        if (!character.PlayAnimCompleted)
        {
            return BehaviourStatus.Running;
        }

        if (randomWalkStepLeft-- <= 0)
        {
            return BehaviourStatus.Success;
        }

        var goal = character.GetLocalPos(GetRandomWalkCell(character.Cell, ZVMRandom.Range(3, 5)), bRandomize: true);
        // The cells on the way are free, the straight line between its ends may cut a corner.
        if (!character.Move(goal, OfficeMoves.WalkSpeed))
        {
            character.Walk(character.Place, goal);
        }

        if (ZVMRandom.Range(0, 3) == 0)
        {
            character.Wait(ZVMRandom.Range(1f, 3f), goal);
        }

        return BehaviourStatus.Running;
    }

    /// <summary>Cells that were passed by stay in the draw, so he does not get far.</summary>
    OfficeFloorPosition GetRandomWalkCell(OfficeFloorPosition origin, int step)
    {
        var near = new List<OfficeFloorPosition>();
        for (; step > 0; step--)
        {
            near.AddRange(m_OfficeBuilding!.FreeNeighbours(origin));
            if (near.Count == 0)
            {
                break;
            }

            origin = near[ZVMRandom.Range(0, near.Count)];
        }

        return origin;
    }
}
