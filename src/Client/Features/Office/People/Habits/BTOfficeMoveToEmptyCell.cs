namespace Veltrane.Client;

/// <summary>Moves a character out of the furniture into which it was put.</summary>
public sealed class BTOfficeMoveToEmptyCell : BTOfficeActionBase
{
    /// <summary>Puts the character there at once, without a walk.</summary>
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
