namespace Veltrane.Client;

/// <summary>Out of the furniture, for whoever was put into it.</summary>
public sealed class BTOfficeMoveToEmptyCell : BTOfficeActionBase
{
    /// <summary>At once.</summary>
    public bool bWarp;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        var free = room.FindNearestEmptyCell(room.CalculateFloorPosition(character.Place, bClamp: true));
        if (free == character.Cell)
        {
            return true;
        }

        var place = room.m_Floor.GetLocalPos(free);
        if (bWarp)
        {
            character.Object.LocalPosition = place;
        }
        else
        {
            character.Walk(character.Place, place);
        }

        return true;
    }
}
