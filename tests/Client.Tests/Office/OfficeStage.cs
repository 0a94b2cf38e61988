using Veltrane.Model;

namespace Veltrane.Client.Tests;

/// <summary>The game's own room of 4 by 4 cells, and furniture of any size that looks like kegs.</summary>
sealed class OfficeStage : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so the stage exists by the time the room
    /// is created on UiStage.Common.
    /// </summary>
    readonly UiStage ui = new();
    /// <summary>
    /// Carries the ID of the single row in the room table below.
    /// </summary>
    readonly ZVCOfficeRoomData data = new(new() { id = 1 });
    /// <summary>
    /// Static, so it counts on from stage to stage and each row put into the shared container gets
    /// an ID of its own, from 910001 on.
    /// </summary>
    static int lastID = 910_000;

    public OfficeStage()
    {
        ZVMLua.Source = new ScriptTexts
        {
            ["LUA_OFFICE_ROOM_TEMPLET"] =
                "m_OfficeRoom = { { ID = 1, SectionID = 101, Name = 'R', CellX = 4, CellY = 4, CellZ = 3, UnitLimit = 6 } }",
            ["LUA_OFFICE_SECTION_TEMPLET"] = "m_OfficeSection = { { SectionID = 101, Order = 1, SectionName = 'S' } }",
            ["LUA_OFFICE_THEMA_PRESET_TEMPLET"] = "OFFICE_THEMA_PRESET_TEMPLET = {}",
            ["LUA_ANIMATION_EVENT_TEMPLET"] = """
                local function act(id, seconds) return { m_AniEventStrID = id, m_AniEventType = "NO_EVENT", m_StartTime = seconds } end
                ANIMATION_EVENT_TEMPLET = { act("short", 1), act("long", 3) }
                """,
            ["LUA_INTERACTION_INTERIOR_TEMPLET"] = """
                local function use(id, type) return { IDX = id, InteractionGroupID = "SEAT", ActType = type, ActProbability = 1, ActTargetType = "Group", UnitAni = "long" } end
                INTERACTION_INTERIOR_TEMPLET = { use(1, "Common"), use(2, "Reaction") }
                """,
            ["LUA_INTERACTION_UNIT_TEMPLET"] = """
                INTERACTION_UNIT_TEMPLET = { { UnitActID = 1, UnitActStrID = "short", UnitActStrID2 = "long", AlignUnit = true,
                    UnitType1 = "Unit", UnitID1 = { "1" }, UnitType2 = "Unit", UnitID2 = { "1" } } }
                """,
        };
        // Both loads read the source set above, and the building is initialised after them.
        ZVCOfficeManager.LoadBuilding();
        ZVCAnimationEventManager.LoadFromLua();
        var room = AssetSource.Load<Layout>("ab_office_room", "ROOM")!.Create(UiStage.Common);
        Building = room.GetComponent<ZVCOfficeBuilding>()!;
        Building.Init(null);
    }

    public ZVCOfficeBuilding Building { get; }

    public ZVCOfficeRoomData Data => data;

    public void Dispose()
    {
        ZVCTempletUtility.CleanupAllTemplets();
        GameTables.Drop();
        ZVMLua.Source = new ScriptTexts { Form = ScriptForm.Packed };
        ui.Dispose();
    }

    /// <summary>Adds a record to the room; it is shown by the next <see cref="Show"/>.</summary>
    public ZVCOfficeFunitureData Put(long uid, int x, int y, int sizeX = 1, int sizeY = 1, BuildingFloor plane = BuildingFloor.Floor)
    {
        // The target follows the plane: Floor gives a floor piece, anything else a tile. The size
        // is free because the row is made here and not read from a table.
        var row = new ZVMOfficeInteriorTemplet
        {
            m_ItemMiscID = ++lastID,
            m_ItemMiscSubType = ZVM_ITEM_MISC_SUBTYPE.IMST_INTERIOR_FURNITURE,
            Target = plane == BuildingFloor.Floor ? InteriorTarget.Floor : InteriorTarget.Tile,
            CellX = sizeX,
            CellY = sizeY,
            PrefabName = "FNC_KEG_SEAT",
        };
        ZVMTempletContainer<ZVMOfficeInteriorTemplet>.Add(row);
        var piece = new ZVCOfficeFunitureData(uid, row.Id, plane, x, y, bInvert: false);
        data.AddFuniture(piece);
        return piece;
    }

    /// <summary>Somebody with the usual habits and without a figure, in the middle of a cell.</summary>
    public ZVCOfficeCharacter Invite(int x, int y)
    {
        var guest = AssetSource
            .Load<Layout>("ab_unit_office_sd", "UNIT_OFFICE_SD")!
            .Create(UiStage.Common)
            .GetComponent<ZVCOfficeCharacter>()!;
        guest.Init(Building, 0, 0);
        // Placed after Init and before StartAI, so that the habits begin from the asked cell.
        guest.Object.LocalPosition = Building.m_Floor.GetLocalPos(x, y);
        guest.StartAI();
        return guest;
    }

    /// <summary>
    /// Fails the test at once if the building refuses the data. Pieces put in later are in the data
    /// but not yet in the building.
    /// </summary>
    public void Show() => Assert.True(Building.SetRoomData(data, []));
}
