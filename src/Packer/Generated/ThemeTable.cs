/*
 * Builds the script table of room themes, one row for each theme with a positive id, in order of
 * id. A row carries the whole room as a Base64 preset: three finishes and the furniture, found by
 * name among the game's items and set down piece by piece under the game's own rules for rooms. A
 * mistake costs only that theme its row; the ArtFolder keeps it until Write hands the mistakes to
 * the findings.
 */
using System.Globalization;
using System.Text;
using System.Xml.Linq;
using ClientPacket.Office;

namespace Veltrane.Packer;

/// <summary>The game reads its themes as messages in Base64, which nobody could edit: they are made of the rooms in places/furniture/themes.</summary>
static class ThemeTable
{
    public const string Name = "LUA_OFFICE_THEMA_PRESET_TEMPLET";

    const int WallHeight = 5;

    /// <summary>To be called while the game's tables are loaded and joined.</summary>
    public static string Write(CheckedContent content, Findings findings)
    {
        var art = new ArtFolder(content.Tree.Root);
        var table = new StringBuilder("OFFICE_THEMA_PRESET_TEMPLET = {\n");
        foreach (var theme in Theme.ReadAll(art).Where(static theme => theme.Id > 0).OrderBy(static theme => theme.Id))
        {
            // The row is complete before Append runs, so a theme that fails halfway leaves nothing
            // in the table.
            art.Try(() => table.Append(Write(theme)));
        }

        foreach (var mistake in art.Mistakes)
        {
            findings.Add(mistake.ToString());
        }

        return table.Append("}\n").ToString();
    }

    static string Write(Theme theme)
    {
        var preset = new ZVMOfficePreset
        {
            presetId = theme.Id,
            floorInteriorId = FindFinish(theme, "floor"),
            wallInteriorId = FindFinish(theme, "wall"),
            backgroundId = FindFinish(theme, "view"),
        };
        List<ZVCOfficeFunitureData> placed = [];
        foreach (var piece in theme.Pieces)
        {
            // The pieces placed so far go along: their count numbers the new piece, 0 for the
            // first and 2 for the third, and it is checked against them for overlaps.
            placed.Add(Place(piece, theme, placed));
        }

        preset.furnitures = [.. placed.Select(static piece => piece.ToZVMOfficeFurniture())];
        return string.Create(
            CultureInfo.InvariantCulture,
            $"{{ IDX = {theme.Id}, ThemaPresetID = \"{theme.Name}\", ThemaPresetStringID = \"SI_ROOM_{theme.Name}\", ThemaPresetDescID = \"SI_ROOM_{theme.Name}_DESC\", ThemaPresetIMG = \"THEME_{theme.Name}\", ThemaPresetExportID = \"{preset.ToBase64()}\" }},\n"
        );
    }

    static ZVCOfficeFunitureData Place(PlacedPiece piece, Theme theme, List<ZVCOfficeFunitureData> others)
    {
        var row = Find(piece.Element, piece.Name);
        var plane = row.Target == InteriorTarget.Tile ? BuildingFloor.Tile : piece.Wall;
        var placed = new ZVCOfficeFunitureData(others.Count, row.Id, plane, piece.X, piece.Y, piece.IsTurned);
        // A wall is as long as one side of the floor: with 8 by 6 cells, the left wall is 8 by 5,
        // the right wall 6 by 5, floor and tiles 8 by 6.
        var (x, y) = plane switch
        {
            BuildingFloor.LeftWall => (theme.CellsX, WallHeight),
            BuildingFloor.RightWall => (theme.CellsY, WallHeight),
            _ => (theme.CellsX, theme.CellsY),
        };
        // Only the first broken rule is reported. Overlaps count within one plane, so a tile may
        // lie under a piece that stands on the floor.
        return !ZVCOfficeRoomData.TypeMatch(row.Target, plane) ? throw new ArtMistakeException(piece.Element, "It does not go there")
            : !ZVCOfficeManager.FunitureBoundaryCheck(x, y, placed)
                ? throw new ArtMistakeException(piece.Element, "It reaches out of the room")
            : others.Exists(other => other.eTarget == plane && ZVCOfficeManager.IsFunitureOverlaps(other, placed))
                ? throw new ArtMistakeException(piece.Element, "Something stands there already")
            : placed;
    }

    static int FindFinish(Theme theme, string part) => Find(theme.Root, theme.Root.Text(part) ?? "").Id;

    /// <summary>
    /// An item that exists but is no interior piece counts as missing too, since the cast gives
    /// null.
    /// </summary>
    static ZVMOfficeInteriorTemplet Find(XElement element, string key) =>
        ZVMItemMiscTemplet.Find($"ITEM_{key}") as ZVMOfficeInteriorTemplet
        ?? throw new ArtMistakeException(element, $"There is no furniture {key}");
}
