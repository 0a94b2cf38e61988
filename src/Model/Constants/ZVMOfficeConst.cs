/*
 * Gathers the office settings from the "Office" table and its nested tables, and resolves the item
 * ids among them to templets. Load must run first, because it stores the ids that Join looks up;
 * Validate then checks what the nested name card and preset objects hold. Those nested objects are
 * created once and refilled in place, each reading its own subtable while this class keeps it
 * open. Failed lookups go to ZVMTempletError and leave a null.
 */
namespace Veltrane.Model;

/// <summary>The game-wide numbers of the office. One object for the whole run; every load refills it.</summary>
public sealed partial class ZVMOfficeConst
{
    public const int NAMECARD_SEND_DAILY_LIMIT = 5;

    /// <summary>In seconds.</summary>
    public const float OFFICE_INTERACTION_CHECK_TIME = 1.0f;

    public const int OFFICE_START_INTERACTION_PROBABILITY = 100;

    /// <summary>
    /// Raw ids kept between Load and Join. After another Load the templet properties still show the
    /// earlier ids until Join runs again.
    /// </summary>
    int backgroundItemId;
    int wallItemId;
    int floorItemId;
    int officeNamingLimit;
    int partyUseResourceId;
    int partyMaxRefillCount;

    public int MaxPostCountPerPage => 50;

    public int OfficeNamingLimit => officeNamingLimit;

    public int PartyUseItemMaxRefillCount => partyMaxRefillCount;

    /// <summary>Null after the join when the interior does not exist.</summary>
    public ZVMOfficeInteriorTemplet? DefaultBackgroundItem { get; private set; } = ZVMOfficeInteriorTemplet.Invalid;

    /// <summary>
    /// Holds the Invalid placeholder before the first Join, and null after a Join that found
    /// nothing, so a null check alone does not tell whether it is usable.
    /// </summary>
    public ZVMOfficeInteriorTemplet? DefaultWallItem { get; private set; } = ZVMOfficeInteriorTemplet.Invalid;

    public ZVMOfficeInteriorTemplet? DefaultFloorItem { get; private set; } = ZVMOfficeInteriorTemplet.Invalid;

    public ZVMItemMiscTemplet? PartyUseItem { get; private set; }

    public NameCardConst NameCard { get; } = new();

    public OfficePresetConst PresetConst { get; } = new();

    public OfficeInteractionConst OfficeInteraction { get; } = new();

    /// <summary>Reads the office's table of the common constants.</summary>
    public void Load(ZVMLua lua)
    {
        // Stays open to the end of the method, since the subtables below are opened inside it.
        using var office = lua.OpenTable("Office", "[OfficeConst] loading Office table failed.");
        backgroundItemId = lua.GetInt32("OfficeDefaultBackground");
        wallItemId = lua.GetInt32("OfficeDefaultWall");
        floorItemId = lua.GetInt32("OfficeDefaultFloor");
        officeNamingLimit = lua.GetInt32("OfficeNamingLimit");
        // The block closes this subtable before the next one is opened; otherwise the following
        // names would be looked up at the wrong level.
        using (lua.OpenTable("OfficeHostNameCard", "[OfficeConst] loading OfficeHostNameCard table failed."))
        {
            NameCard.Load(lua);
        }

        using (lua.OpenTable("OfficeInteraction", "[OfficeConst] loading OfficeInteraction table failed."))
        {
            OfficeInteraction.Load(lua);
        }

        using (lua.OpenTable("OfficeUserPreset", "[OfficeConst] open subTable 'OfficeUserPreset' failed."))
        {
            PresetConst.Load(lua);
        }

        using (lua.OpenTable("OfficeParty", "[OfficeConst] open subTable 'OfficeParty' failed."))
        {
            partyUseResourceId = lua.GetInt32("UseResourceId");
            partyMaxRefillCount = lua.GetInt32("MaxCount");
        }
    }

    public void Join()
    {
        // Needs the interior and item templets to be findable already, as each id is looked up
        // right here.
        DefaultBackgroundItem = FindInterior(backgroundItemId, "기본 배경 아이템");
        DefaultWallItem = FindInterior(wallItemId, "기본 벽지 아이템");
        DefaultFloorItem = FindInterior(floorItemId, "기본 바닥 아이템");
        NameCard.Join();
        PartyUseItem = FindItem(partyUseResourceId, "회식 사용 아이템");
        PresetConst.Join();
    }

    public void Validate()
    {
        NameCard.Validate();
        PresetConst.Validate();
    }

    static ZVMOfficeInteriorTemplet? FindInterior(int itemId, string name) => Found(ZVMOfficeInteriorTemplet.Find(itemId), itemId, name);

    static ZVMItemMiscTemplet? FindItem(int itemId, string name) => Found(ZVMItemMiscTemplet.Find(itemId), itemId, name);

    /// <summary>
    /// Passes the lookup result through unchanged and only adds the report, so callers can assign
    /// it in one expression; the name serves just for the message.
    /// </summary>
    static T? Found<T>(T? templet, int itemId, string name)
    {
        if (templet is null)
        {
            ZVMTempletError.Add($"[Office] {name} 아이디가 유효하지 않음: {itemId}");
        }

        return templet;
    }
}
