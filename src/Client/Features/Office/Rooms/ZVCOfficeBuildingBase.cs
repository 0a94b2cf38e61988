using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// A room of the headquarters, as one looks into it: a floor and two walls, the people there, and the camera above them. In the world
/// a larger z is farther away, on the screen what is farther stands higher.
/// </summary>
public abstract partial class ZVCOfficeBuildingBase : Component, IOfficeBuilding, IBeginDrag, IDrag, IEndDrag, IScroll
{
    /// <summary>Units of the layout for a cell.</summary>
    public const float BASE_TILE_SIZE = 100;

    public ZVCOfficeFloor m_Floor = null!;

    /// <summary>Rugs lie here, and furniture may stand on them.</summary>
    public ZVCOfficeFloor m_FloorTile = null!;

    public ZVCOfficeWall m_LeftWall = null!;
    public ZVCOfficeWall m_RightWall = null!;

    /// <summary>Paints the floor map, for whoever looks into why nobody passes.</summary>
    public ZVCOfficeSelectableTile? m_SelectionForAIDebug;

    /// <summary>In cells.</summary>
    public int m_SizeX = 16;
    public int m_SizeY = 16;
    public int m_wallHeight = 6;

    public float m_fTileSize = BASE_TILE_SIZE;

    Rect m_rectWorld;

    /// <summary>For each cell 0 where one can walk. The derived room fills it anew after every change.</summary>
    public long[,] FloorMap { get; protected set; } = new long[0, 0];

    public float TileSize => m_fTileSize;

    public SceneObject trFloorFunitureRoot => m_Floor.m_rtFunitureRoot;

    public SceneObject trActorRoot => m_Floor.m_rtFunitureRoot;

    public IEnumerable<ZVCOfficeFloorBase> OfficeFloors =>
        new ZVCOfficeFloorBase?[] { m_Floor, m_FloorTile, m_LeftWall, m_RightWall }.OfType<ZVCOfficeFloorBase>();

    public bool AIMapEnable
    {
        get => m_SelectionForAIDebug?.Object.ActiveSelf ?? false;
        set
        {
            m_SelectionForAIDebug?.Object.SetActive(value);
            if (value)
            {
                m_SelectionForAIDebug?.SetSize(m_SizeX, m_SizeY, m_fTileSize);
                m_SelectionForAIDebug?.UpdateSelectionTileForAI(FloorMap);
            }
        }
    }

    public virtual void Init(Action<int, long>? onSelectFuniture)
    {
        if (m_SelectionForAIDebug is { } overlay)
        {
            var free = new Color(0.4f, 0.4f, 0.4f, 0.4f);
            overlay.Init(BuildingFloor.Floor, new(free, free, new Color(0.4f, 0.36862745f, 0.0062745f, 0.4f), new Color(0.4f, 0, 0, 0.4f)));
            overlay.Object.Hide();
        }
    }

    public void SetRoomSize(int x, int y, int wallheight, float tilesize)
    {
        (m_SizeX, m_SizeY, m_wallHeight, m_fTileSize) = (x, y, wallheight, tilesize);
        m_Floor.SetSize(x, y, tilesize, BuildingFloor.Floor);
        m_FloorTile.SetSize(x, y, tilesize, BuildingFloor.Tile);
        m_LeftWall.SetSize(x, wallheight, tilesize, BuildingFloor.LeftWall);
        m_RightWall.SetSize(y, wallheight, tilesize, BuildingFloor.RightWall);
        if (ZVCCamera.GetCamera() is not null)
        {
            CalculateRoomSize();
        }
    }

    public void CalculateRoomSize()
    {
        var (floor, wall) = (m_Floor.Object.GetWorldRect(), m_LeftWall.Object.GetWorldRect());
        m_rectWorld = new Rect(floor.Left, floor.Bottom, floor.Width, wall.Top - floor.Bottom);
        CalcuateCamMoveRange();
    }

    /// <summary>Everybody leaves, and the room is ready for another one.</summary>
    public virtual void CleanUp()
    {
        CleanupCharacters(bCleanupNPC: true);
        CleanupBackground();
    }

    public abstract void UpdateFloorMap();

    public virtual void OnCharacterBeginDrag(ZVCOfficeCharacter character) { }

    public virtual void OnCharacterEndDrag(ZVCOfficeCharacter character) { }

    public virtual ZVCOfficeFuniture? FindInteractableInterior(ZVCOfficeCharacter character) => null;

    public virtual ZVCOfficeCharacter? FindInteractableCharacter(ZVCOfficeCharacter character) => null;

    /// <summary>On the place of one who belongs to the room. Ways cut its corners, but nobody may stop there.</summary>
    public virtual bool IsInTheWay(ZVCOfficeCharacter character) => false;

    protected override void OnFrame()
    {
        ProcessCameraUpdate();
        SortFloorObjects();
    }
}
