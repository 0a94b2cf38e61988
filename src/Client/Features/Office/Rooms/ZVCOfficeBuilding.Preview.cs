namespace Veltrane.Client;

public sealed partial class ZVCOfficeBuilding
{
    /// <summary>Shows a preset in place of the room's own furniture. What the player has too few of is red.</summary>
    public void SetTempFurniture(ZVMOfficePreset preset)
    {
        var left = ZVCOfficeManager.MakeRequiredFurnitureHaveCountDic(m_currentRoomData?.ID ?? 0, preset);
        Furnish(preset);
        foreach (var piece in m_dicFuniture.Values)
        {
            var count = left.GetValueOrDefault(piece.m_id);
            left[piece.m_id] = count - 1;
            if (count <= 0)
            {
                piece.SetColor(new Color(1, 0, 0));
            }
        }
    }

    /// <summary>Furnishes the room as the preset has it, with nobody there.</summary>
    public void Furnish(ZVMOfficePreset preset)
    {
        CleanupFunitures();
        CleanupCharacters(bCleanupNPC: false);
        SetDecoration(preset.floorInteriorId, InteriorTarget.Floor);
        SetDecoration(preset.wallInteriorId, InteriorTarget.Wall);
        SetDecoration(preset.backgroundId, InteriorTarget.Background);

        // They have no uids of the server's.
        AddFuniture(
            preset.furnitures.Select(
                static (piece, uid) =>
                    new ZVCOfficeFunitureData(
                        uid,
                        piece.itemId,
                        (BuildingFloor)piece.planeType,
                        piece.positionX,
                        piece.positionY,
                        piece.inverted
                    )
            )
        );
        SortFloorObjects();
    }
}
