/*
 * Draws a random cell, takes the empty cell nearest to it and queues one straight run there. No
 * path is searched, so only the end of the run is sure to be free.
 */
namespace Veltrane.Client;

/// <summary>Runs straight to anywhere, through whatever stands there.</summary>
public sealed class BTOfficeRandomRush : BTOfficeActionBase
{
    public SharedString RushAnimName = "";
    public SharedFloat RunSpeed = 600;

    protected override bool Begin(ZVCOfficeCharacter character, ZVCOfficeBuildingBase room)
    {
        var anywhere = new OfficeFloorPosition(ZVMRandom.Range(0, room.m_SizeX), ZVMRandom.Range(0, room.m_SizeY));
        character.Run(room.m_Floor.GetLocalPos(room.FindNearestEmptyCell(anywhere)), RunSpeed.Value, RushAnimName.Value);
        return true;
    }
}
