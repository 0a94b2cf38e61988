using System.Numerics;

namespace Veltrane.Client;

/// <summary>
/// One of the four planes of a room. It knows where its cells are, in its own coordinates, in the world and under the pointer, and
/// holds what stands on it.
/// </summary>
public abstract partial class ZVCOfficeFloorBase : Component, IBeginDrag, IDrag, IEndDrag
{
    public ZVCOfficeSelectableTile? m_SelectableTile;
    public Image? m_imgFloor;
    public SceneObject? m_rtDecorationRoot;

    /// <summary>Furniture, and on the floor the people too: what is drawn in the order of its depth.</summary>
    public SceneObject m_rtFunitureRoot = null!;

    /// <summary>What the player holds lies before all of them.</summary>
    public SceneObject m_rtSelectedFunitureRoot = null!;

    public float m_fTileSize = ZVCOfficeBuildingBase.BASE_TILE_SIZE;

    /// <summary>In cells.</summary>
    public int m_sizeX = 1;
    public int m_sizeY = 1;

    Action<PointerEventData>? dOnBeginDrag;
    Action<PointerEventData>? dOnDrag;
    Action<PointerEventData>? dOnEndDrag;

    public BuildingFloor m_eTarget { get; private set; }

    /// <summary>Whether such a piece is shown turned here.</summary>
    public abstract bool GetFunitureInvert(ZVCOfficeFunitureData funitureData);

    /// <summary>The same for the plane's own finish.</summary>
    public abstract bool GetFunitureInvert();

    /// <summary>Drags on the plane go to the room, which moves its camera.</summary>
    public void Init(
        BuildingFloor target,
        in SelectionColors colors,
        Action<PointerEventData>? onBeginDrag,
        Action<PointerEventData>? onDrag,
        Action<PointerEventData>? onEndDrag
    )
    {
        m_eTarget = target;
        m_SelectableTile?.Init(target, colors);
        (dOnBeginDrag, dOnDrag, dOnEndDrag) = (onBeginDrag, onDrag, onEndDrag);
    }

    public void SetSize(int x, int y, float tileSize, BuildingFloor target)
    {
        (m_sizeX, m_sizeY, m_fTileSize, m_eTarget) = (x, y, tileSize, target);
        Object.SetSize(new Vector2(x, y) * tileSize);
        m_SelectableTile?.SetSize(x, y, tileSize);
    }

    /// <summary>The middle of a cell.</summary>
    public Vector3 GetLocalPos(int x, int y) => GetLocalPos(x, y, 1, 1);

    /// <summary>The middle of something of that size whose lower corner is the cell.</summary>
    public Vector3 GetLocalPos(int x, int y, int sizeX, int sizeY) =>
        new(((new Vector2(x, y) + (new Vector2(sizeX, sizeY) / 2)) * m_fTileSize) - (Object.Pivot * Object.Size), 0);

    public Vector3 GetLocalPos(OfficeFloorPosition pos) => GetLocalPos(pos.x, pos.y);

    public Vector3 GetLocalPos((int X, int Y) pos) => GetLocalPos(pos.X, pos.Y);

    public Vector3 GetLocalPos(ZVCOfficeFunitureData funitureData) =>
        GetLocalPos(funitureData.PosX, funitureData.PosY, funitureData.SizeX, funitureData.SizeY);

    public Vector3 GetWorldPos(int x, int y) => Object.ToWorld(GetLocalPos(x, y));

    public Vector3 GetWorldPos(OfficeFloorPosition pos) => GetWorldPos(pos.x, pos.y);

    public Vector3 GetWorldPos(int x, int y, int sizeX, int sizeY) => Object.ToWorld(GetLocalPos(x, y, sizeX, sizeY));

    public Vector3 GetLocalPosFromScreenPos(Vector2 inputScreenPos) =>
        ScreenPoints.TryToLocal(Object, inputScreenPos, ZVCCamera.GetCamera(), out var local) ? new Vector3(local, 0) : Vector3.Zero;

    /// <summary>Where a piece of that size has its lower corner when the pointer holds it by its middle. It stays on the plane.</summary>
    public OfficeFloorPosition GetCellPosFromScreenPos(Vector2 inputScreenPos, int funitureSizeX, int funitureSizeY)
    {
        var local = GetLocalPosFromScreenPos(inputScreenPos);
        var cells = (new Vector2(local.X, local.Y) + (Object.Pivot * Object.Size)) / m_fTileSize;
        return new(
            Math.Min(Math.Max((int)(cells.X - (funitureSizeX * 0.5f)), 0), m_sizeX - funitureSizeX),
            Math.Min(Math.Max((int)(cells.Y - (funitureSizeY * 0.5f)), 0), m_sizeY - funitureSizeY)
        );
    }

    public bool IsContainsScreenPoint(Vector2 inputScreenPos) => ScreenPoints.Contains(Object, inputScreenPos, ZVCCamera.GetCamera());

    public bool IsInBound(OfficeFloorPosition pos) => pos.x >= 0 && pos.y >= 0 && pos.x < m_sizeX && pos.y < m_sizeY;

    public void ShowSelectionTile(bool value) => m_SelectableTile?.Object.SetActive(value);

    /// <returns>Whether the selected piece may stand where it is, as far as this plane is concerned.</returns>
    public bool UpdateSelectionTile(ZVCOfficeFunitureData? selectionData, ZVCOfficeRoomData roomData) =>
        m_SelectableTile?.UpdateSelectionTile(selectionData, roomData) ?? true;

    public void OnBeginDrag(PointerEventData eventData) => dOnBeginDrag?.Invoke(eventData);

    public void OnDrag(PointerEventData eventData) => dOnDrag?.Invoke(eventData);

    public void OnEndDrag(PointerEventData eventData) => dOnEndDrag?.Invoke(eventData);
}
