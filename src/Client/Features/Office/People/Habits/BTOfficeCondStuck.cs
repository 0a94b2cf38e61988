namespace Veltrane.Client;

/// <summary>Is he shut in by furniture?</summary>
public sealed class BTOfficeCondStuck : BTOfficeConditionBase
{
    /// <summary>With this number of free cells around it, or fewer, a character counts as stuck.</summary>
    public int freeSpaceCount;

    protected override bool Holds(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room) =>
        room.FloorMap.Length > 0 && IsStuck(room, freeSpaceCount, character.Cell);

    /// <summary>Cells that still wait count too, and some of them twice: it is an estimate.</summary>
    static bool IsStuck(ZVCOfficeBuildingBase room, int spaceCount, OfficeFloorPosition origin)
    {
        var (waiting, visited) = (new Queue<OfficeFloorPosition>([origin]), new HashSet<OfficeFloorPosition>());
        while (visited.Count + waiting.Count <= spaceCount)
        {
            if (!waiting.TryDequeue(out var cell))
            {
                return true;
            }

            visited.Add(cell);
            foreach (var next in room.FreeNeighbours(cell))
            {
                if (!visited.Contains(next))
                {
                    waiting.Enqueue(next);
                }
            }
        }

        return false;
    }
}
