/*
 * Opens the layouts and music that the player's rooms need and holds them until Close. Load
 * gathers furniture, residents and visitors from the user's office data, asks for each name once,
 * and records what was opened in two lists. Close gives back what those lists hold and empties
 * them, so a second Close does nothing. Load adds to the lists, so a Close belongs between two
 * loads.
 */
namespace Veltrane.Client;

/// <summary>
/// What the player's rooms consist of, and who lives or calls there: made once behind the loading screen and kept asleep, so that one
/// walks in without waiting.
/// </summary>
sealed class RoomAssets
{
    readonly List<ZVCAssetInstanceData> made = [];
    readonly List<ZVCAssetResourceData> music = [];

    public void Load(ZVMUserData user)
    {
        var rooms = user.OfficeData.Rooms;
        // A list, because it is gone through twice, for layouts and for music. Item ids that no
        // table knows drop out here.
        List<ZVMOfficeInteriorTemplet> pieces =
        [
            .. rooms
                .SelectMany(static room => room.furnitures)
                .Select(static piece => ZVMItemMiscTemplet.FindInterior(piece.itemId))
                .OfType<ZVMOfficeInteriorTemplet>(),
        ];
        var people = rooms
            .SelectMany(static room => room.unitUids)
            .Select(user.m_ArmyData.GetUnitOrTrophyFromUID)
            .OfType<ZVMUnitData>()
            .Select(static unit => ZVCOfficeCharacter.FigureOf(unit.m_UnitID, unit.m_SkinID));
        var guests = user.OfficeData.RandomVisitors.Select(static guest =>
            ZVCOfficeCharacter.FigureOf(guest.commonProfile.mainUnitId, guest.commonProfile.mainUnitSkinId)
        );
        foreach (var name in pieces.Select(ZVCOfficeFuniture.AssetOf).Concat(people).Concat(guests).Distinct())
        {
            // Names without a bundle are passed over, and whatever cannot be opened is left out,
            // so Close meets no null.
            if (name.m_BundleName.Length > 0 && ZVCAssetResourceManager.OpenInstance<Layout>(name, bAsync: true) is { } instance)
            {
                made.Add(instance);
            }
        }

        LoadMusic(
            rooms
                .Select(static room => ZVMOfficeRoomTemplet.Find(room.id)?.DefaultBGM)
                .Concat(pieces.Select(static piece => piece.PlayBGM))
                .OfType<string>()
        );
    }

    public void Close()
    {
        made.ForEach(ZVCAssetResourceManager.CloseInstance);
        made.Clear();
        music.ForEach(static clip => ZVCAssetResourceManager.CloseResource(clip));
        music.Clear();
    }

    void LoadMusic(IEnumerable<string> names)
    {
        // Rooms and pieces may name the same music; it is opened once and therefore closed once.
        foreach (var name in names.Where(static name => name.Length > 0).Distinct())
        {
            if (ZVCSoundManager.OpenMusic(name) is { } clip)
            {
                music.Add(clip);
            }
        }
    }
}
