using System.Numerics;

namespace Veltrane.Client;

/// <summary>The view of a room, as the rules of interaction see it.</summary>
public interface IOfficeBuilding
{
    /// <summary>For each cell of the floor the uid of the piece that covers it; 0 where one can walk, -1 on the place of somebody of the house.</summary>
    long[,] FloorMap { get; }

    /// <summary>False while the office screen is busy with something else, such as furnishing.</summary>
    bool CanPlayInteraction();

    /// <summary>The cell below a point of the world; it may lie outside the floor.</summary>
    OfficeFloorPosition CellAt(Vector3 worldPosition);

    /// <summary>Where two characters stand to face each other. False where there is no room for it.</summary>
    bool CalcInteractionPos(IOfficeCharacter actor, IOfficeCharacter target, out Vector3 actorPos, out Vector3 targetPos);
}
