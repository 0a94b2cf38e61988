/*
 * Furnishes a room from a small text table, one piece to a line, with item ids looked up by key.
 * Furnish sets the three finishes and then appends to the furniture that the room already has.
 */
using System.Globalization;

namespace Veltrane.LocalServer;

/// <summary>A furnished room for players that roads are played with.</summary>
// TODO(ZVMOfficeThemePresetTemplet): one of the themes, once the table has any
static class SampleRoom
{
    const string Floor = "DECK_PLANKS";
    const string Wall = "TARRED_PLANKS";
    const string View = "HARBOUR_VIEW";

    /// <summary>Piece, plane, cell; "turned" where it is.</summary>
    const string Pieces = """
        COMPASS_RUG Tile 3 3
        PORTHOLE LeftWall 0 2
        NEON_FISH LeftWall 3 3
        PORTHOLE LeftWall 6 2
        PORTHOLE RightWall 2 2
        BOTTLE_SHELF RightWall 6 2
        DIVING_SUIT Floor 0 9
        BOOTH Floor 1 8
        AQUARIUM Floor 5 9
        JUKEBOX Floor 8 9
        MIRAS_STAGE Floor 8 6 turned
        BAR Floor 8 1 turned
        KEG_SEAT Floor 7 3 turned
        KEG_SEAT Floor 7 1 turned
        BARREL_TABLE Floor 4 4
        KEG_SEAT Floor 3 5
        KEG_SEAT Floor 5 3
        BARREL_TABLE Floor 1 5
        KEG_SEAT Floor 1 4
        """;

    /// <summary>
    /// The pieces are added without the test for free space that RoomFurnisher makes, so whoever
    /// edits the table has to keep them from overlapping.
    /// </summary>
    public static void Furnish(ZVMOfficeRoom room, Func<long> newUid)
    {
        (room.floorInteriorId, room.wallInteriorId, room.backgroundId) = (IdOf(Floor), IdOf(Wall), IdOf(View));
        // The number of words tells whether a piece is turned: "BAR Floor 8 1 turned" has five and
        // is inverted, "BOOTH Floor 1 8" has four and is not.
        foreach (var words in Pieces.Split('\n').Select(static line => line.Split(' ')))
        {
            room.furnitures.Add(
                new()
                {
                    uid = newUid(),
                    itemId = IdOf(words[0]),
                    planeType = Enum.Parse<OfficePlaneType>(words[1]),
                    positionX = int.Parse(words[2], CultureInfo.InvariantCulture),
                    positionY = int.Parse(words[3], CultureInfo.InvariantCulture),
                    inverted = words.Length > 4,
                }
            );
        }
    }

    /// <summary>
    /// A key that the item table does not know gives 0 instead of an exception.
    /// </summary>
    static int IdOf(string key) => ZVMItemMiscTemplet.Find($"ITEM_{key}")?.m_ItemMiscID ?? 0;
}
