namespace Veltrane.Model;

/// <summary>A piece of furniture in a room. One that the server has not placed yet has the uid -1.</summary>
public sealed class ZVCOfficeFunitureData(long uid, int itemID, BuildingFloor target, int posX, int posY, bool bInvert)
{
    public ZVCOfficeFunitureData(ZVMOfficeFurniture piece)
        : this(piece.uid, piece.itemId, (BuildingFloor)piece.planeType, piece.positionX, piece.positionY, piece.inverted) { }

    public ZVCOfficeFunitureData(ZVCOfficeFunitureData other)
        : this(other.ToZVMOfficeFurniture()) { }

    public long uid { get; } = uid;
    public int itemID { get; } = itemID;
    public BuildingFloor eTarget { get; private set; } = target;
    public int PosX { get; private set; } = posX;
    public int PosY { get; private set; } = posY;

    /// <summary>Turned by a quarter. What hangs on a wall keeps its size.</summary>
    public bool bInvert { get; private set; } = bInvert;

    public ZVMOfficeInteriorTemplet? Templet => field ??= ZVMItemMiscTemplet.FindInterior(itemID);

    public int SizeX => (IsTurned ? Templet?.CellY : Templet?.CellX) ?? 0;
    public int SizeY => (IsTurned ? Templet?.CellX : Templet?.CellY) ?? 0;

    bool IsTurned => bInvert && Templet?.Target != InteriorTarget.Wall;

    public void SetPosition(int x, int y) => (PosX, PosY) = (x, y);

    public void SetPosition(BuildingFloor plane, int x, int y) => (eTarget, PosX, PosY) = (plane, x, y);

    public void SetPosition(BuildingFloor plane, int x, int y, bool invert) => (eTarget, PosX, PosY, bInvert) = (plane, x, y, invert);

    /// <summary>Its cells on a plane of that size. A room may have shrunk since the piece was placed, which then stands outside in part.</summary>
    public IEnumerable<(int X, int Y)> CellsWithin(int sizeX, int sizeY)
    {
        for (var x = Math.Max(PosX, 0); x < Math.Min(PosX + SizeX, sizeX); x++)
        {
            for (var y = Math.Max(PosY, 0); y < Math.Min(PosY + SizeY, sizeY); y++)
            {
                yield return (x, y);
            }
        }
    }

    public ZVMOfficeFurniture ToZVMOfficeFurniture() =>
        new()
        {
            uid = uid,
            itemId = itemID,
            planeType = (OfficePlaneType)eTarget,
            positionX = PosX,
            positionY = PosY,
            inverted = bInvert,
        };
}
