/*
 * Holds a ready-made room layout together with the interiors that it uses. LoadFromLUA reads the
 * row and decodes its layout text, and Join turns the floor, wall and background ids into
 * interiors, which must be loaded by then. Furniture ids are looked up whenever AllInteriors is
 * enumerated. A layout that can't be decoded leaves the theme without furniture and with the
 * default surfaces.
 */
namespace Veltrane.Model;

/// <summary>A furnished room that the player can copy.</summary>
public sealed class ZVMOfficeThemePresetTemplet : IZVMTemplet
{
    public const string THEMA_PRESET_BUNDLE = "AB_INVEN_ICON_FNC_THEME";

    public int IDX;
    public string ThemaPresetID = "";
    public string ThemaPresetStringID = "";
    public string ThemaPresetDescID = "";
    public string ThemaPresetIMG = "";

    /// <summary>Whether the preset is listed for everybody, and not only for players who own a piece of it.</summary>
    public bool AlwaysAppearOnList;

    public string OpenTag = "";

    public int Key => IDX;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(OpenTag);

    /// <summary>None when the table's text is no layout.</summary>
    public ZVMOfficePreset? OfficePreset { get; private set; }

    /// <summary>
    /// The default is taken when the row is created, so the office constants must be set before the
    /// themes are loaded. Join replaces it only with an interior that it finds.
    /// </summary>
    public ZVMOfficeInteriorTemplet? FloorInterior { get; private set; } = ZVMCommonConst.Office.DefaultFloorItem;
    public ZVMOfficeInteriorTemplet? WallInterior { get; private set; } = ZVMCommonConst.Office.DefaultWallItem;
    public ZVMOfficeInteriorTemplet? BackgroundInterior { get; private set; } = ZVMCommonConst.Office.DefaultBackgroundItem;

    public IReadOnlyList<ZVMOfficeFurniture> Furnitures => OfficePreset?.furnitures ?? [];

    /// <summary>
    /// Ids that find no interior drop out in OfType. A layout with two pieces of one item yields
    /// that interior once for its furniture.
    /// </summary>
    public IEnumerable<ZVMOfficeInteriorTemplet> AllInteriors =>
        new[] { FloorInterior, WallInterior, BackgroundInterior }
            .Concat(FurnitureIds.Select(ZVMOfficeInteriorTemplet.Find))
            .OfType<ZVMOfficeInteriorTemplet>();

    /// <summary>
    /// OfType also drops null entries of the decoded list.
    /// </summary>
    IEnumerable<int> FurnitureIds => Furnitures.OfType<ZVMOfficeFurniture>().Select(static piece => piece.itemId).Distinct();

    public static ZVMOfficeThemePresetTemplet? Find(int index) => ZVMTempletContainer<ZVMOfficeThemePresetTemplet>.Find(index);

    public static ZVMOfficeThemePresetTemplet? Find(string stringId) => ZVMTempletContainer<ZVMOfficeThemePresetTemplet>.Find(stringId);

    public static ZVMOfficeThemePresetTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVMOfficeThemePresetTemplet
        {
            AlwaysAppearOnList = lua.GetBoolean("AlwaysAppearOnList", true),
            OpenTag = lua.GetText("OpenTag"),
        };
        var layout = "";
        // The single & reads each column even after one has failed; && would stop at the first and
        // leave the later fields at their defaults.
        var isComplete =
            lua.GetData("IDX", ref row.IDX)
            & lua.GetData("ThemaPresetID", ref row.ThemaPresetID)
            & lua.GetData("ThemaPresetStringID", ref row.ThemaPresetStringID)
            & lua.GetData("ThemaPresetDescID", ref row.ThemaPresetDescID)
            & lua.GetData("ThemaPresetIMG", ref row.ThemaPresetIMG)
            & lua.GetData("ThemaPresetExportID", ref layout);
        // The text is decoded only for a complete row, as both the layout and the index are
        // needed.
        row.OfficePreset = isComplete ? Decode(layout, row.IDX) : null;
        return lua.Whole(isComplete, row);
    }

    public void Join()
    {
        if (OfficePreset is { } preset)
        {
            // FindOrLog gives null for an unknown id, and the default then stays.
            FloorInterior = FindOrLog(preset.floorInteriorId, "바닥 가구", "floorInteriorId") ?? FloorInterior;
            WallInterior = FindOrLog(preset.wallInteriorId, "벽지 가구", "wallInteriorId") ?? WallInterior;
            BackgroundInterior = FindOrLog(preset.backgroundId, "배경 가구", "backgroundId") ?? BackgroundInterior;
        }
    }

    public void Validate()
    {
        // The lookup is made only for its log message. The surface ids have had theirs in Join, so
        // the furniture is left to check here.
        foreach (var itemId in FurnitureIds)
        {
            FindOrLog(itemId, "가구", "itemId");
        }
    }

    static ZVMOfficePreset? Decode(string layout, int index)
    {
        try
        {
            var preset = new ZVMOfficePreset();
            preset.FromBase64(layout);
            // Set after decoding, so that the table's index holds whatever the layout text may
            // carry.
            preset.presetId = index;
            return preset;
        }
        catch (Exception exception) when (exception is not OutOfMemoryException)
        {
            // Failures in reading the text end here, and the caller gets null for the layout.
            // Running out of memory is passed on, as it says nothing about the text.
            Log.Error($"[ZVMOfficeThemePresetTemplet] OfficePreset Decoding failed. preset = {layout}");
            return null;
        }
    }

    ZVMOfficeInteriorTemplet? FindOrLog(int itemId, string use, string field)
    {
        var interior = ZVMOfficeInteriorTemplet.Find(itemId);
        if (interior is null)
        {
            Log.Error($"[OfficeThema.{IDX}] {use} Id 값이 잘못됨. {field}:{itemId}");
        }

        return interior;
    }
}
