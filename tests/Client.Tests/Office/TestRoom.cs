/*
 * Plays the building with a floor map that tests fill in and with fixed answers to the questions
 * about space.
 */
using System.Numerics;

namespace Veltrane.Client.Tests;

/// <summary>A floor of 3 by 3 cells, each one unit wide.</summary>
sealed class TestRoom : IOfficeBuilding
{
    public long[,] FloorMap { get; } = new long[3, 3];

    public bool HasSpace { get; set; } = true;

    public bool CanPlayInteraction() => true;

    /// <summary>
    /// The cast cuts off fractions and checks no bounds, so -1 and 3 reach the caller as cells
    /// outside the map.
    /// </summary>
    public OfficeFloorPosition CellAt(Vector3 worldPosition) => new((int)worldPosition.X, (int)worldPosition.Y);

    /// <summary>
    /// Both places are filled in even without space; the caller has to go by the result.
    /// </summary>
    public bool CalcInteractionPos(IOfficeCharacter actor, IOfficeCharacter target, out Vector3 actorPos, out Vector3 targetPos)
    {
        (actorPos, targetPos) = (new Vector3(7, 0, 0), new Vector3(8, 0, 0));
        return HasSpace;
    }
}
