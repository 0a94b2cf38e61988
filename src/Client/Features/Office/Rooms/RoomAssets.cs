namespace Veltrane.Client;

/// <summary>
/// What the player's rooms consist of, and who lives there: made once behind the loading screen and kept asleep, so that one walks in
/// without waiting.
/// </summary>
sealed class RoomAssets
{
    readonly List<ZVCAssetInstanceData> made = [];

    public void Load(ZVMUserData user)
    {
        var rooms = user.OfficeData.Rooms;
        var furniture = rooms
            .SelectMany(static room => room.furnitures)
            .Select(static piece => ZVMItemMiscTemplet.FindInterior(piece.itemId))
            .OfType<ZVMOfficeInteriorTemplet>()
            .Select(ZVCOfficeFuniture.AssetOf);
        var people = rooms
            .SelectMany(static room => room.unitUids)
            .Select(user.m_ArmyData.GetUnitOrTrophyFromUID)
            .OfType<ZVMUnitData>()
            .Select(static unit => ZVCOfficeCharacter.FigureOf(unit.m_UnitID, unit.m_SkinID));
        foreach (var name in furniture.Concat(people).Distinct().Where(static name => name.m_BundleName.Length > 0))
        {
            if (ZVCAssetResourceManager.OpenInstance<Layout>(name, bAsync: true) is { } instance)
            {
                made.Add(instance);
            }
        }
    }

    public void Close()
    {
        made.ForEach(ZVCAssetResourceManager.CloseInstance);
        made.Clear();
    }
}
