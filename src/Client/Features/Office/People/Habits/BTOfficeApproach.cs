namespace Veltrane.Client;

/// <summary>
/// Up to the piece that he is about to use, around all others: from there <see cref="BTOfficeMoveToInteractionPos"/> takes him onto it,
/// which alone would go straight through the room. Where there is no way it does.
/// </summary>
public sealed class BTOfficeApproach : BTOfficeActionBase
{
    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        if (room.FloorMap.Length == 0)
        {
            return true;
        }

        var goal = room.CalculateFloorPosition(character.GetInteractionPosition(), bClamp: true);
        var here = room.CalculateFloorPosition(character.Place, bClamp: true);
        var (piece, own) = (room.FloorMap[goal.x, goal.y], room.FloorMap[here.x, here.y]);
        if (piece == 0 || piece == own)
        {
            return true;
        }

        var (start, end) = (room.FindNearestEmptyCell(here), room.FindNearestEmptyCell(goal));
        var hasRoom = room.IsPositionUnblocked(start) && room.IsPositionUnblocked(end);
        if (hasRoom && new ZVCAStar(room.FloorMap, start, end).GetPath(smoothen: true) is { } path)
        {
            var at = character.Place;
            foreach (var cell in own == 0 ? path : path.Prepend(start))
            {
                var next = room.m_Floor.GetLocalPos(cell);
                character.Walk(at, next);
                at = next;
            }
        }

        return true;
    }
}
