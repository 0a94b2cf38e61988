using System.Numerics;

namespace Veltrane.Client;

// The cells of the floor, and the way from places to cells. The way back is the floor's GetLocalPos.
public abstract partial class ZVCOfficeBuildingBase
{
    /// <summary>The lower corner of something of that size whose middle is at a place of the furniture root.</summary>
    /// <param name="bClamp">Keeps the corner on the floor, whatever the size is.</param>
    public OfficeFloorPosition CalculateFloorPosition(Vector3 localPos, int sizeX, int sizeY, bool bClamp)
    {
        var pivot = trFloorFunitureRoot.Pivot;
        var x = (int)MathF.Round((localPos.X / m_fTileSize) + (pivot.X * m_SizeX) - (sizeX * 0.5f));
        var y = (int)MathF.Round((localPos.Y / m_fTileSize) + (pivot.Y * m_SizeY) - (sizeY * 0.5f));
        return bClamp ? new(Math.Clamp(x, 0, m_SizeX - 1), Math.Clamp(y, 0, m_SizeY - 1)) : new(x, y);
    }

    public OfficeFloorPosition CalculateFloorPosition(Vector3 localPos, bool bClamp) => CalculateFloorPosition(localPos, 1, 1, bClamp);

    public FloorRect CalculateFloorRect(SceneObject rect)
    {
        var (sizeX, sizeY) = ((int)MathF.Round(rect.Size.X / m_fTileSize), (int)MathF.Round(rect.Size.Y / m_fTileSize));
        var (x, y) = CalculateFloorPosition(rect.LocalPosition, sizeX, sizeY, bClamp: false);
        return new(x, y, sizeX, sizeY);
    }

    public bool IsPositionUnblocked(OfficeFloorPosition pos) =>
        m_Floor.IsInBound(pos) && IsOnMap(pos.x, pos.y) && FloorMap[pos.x, pos.y] == 0;

    /// <summary>Where one can go from a cell, without diagonal steps.</summary>
    public IEnumerable<OfficeFloorPosition> FreeNeighbours(OfficeFloorPosition cell)
    {
        var (x, y) = (cell.x, cell.y);
        OfficeFloorPosition[] around = [new(x - 1, y), new(x + 1, y), new(x, y + 1), new(x, y - 1)];
        return around.Where(IsPositionUnblocked);
    }

    /// <summary>The cell itself where it is free, or where nothing is.</summary>
    public OfficeFloorPosition FindNearestEmptyCell(OfficeFloorPosition pos)
    {
        if (FloorMap.Length == 0 || FloorMap[pos.x, pos.y] == 0)
        {
            return pos;
        }

        var (waiting, visited) = (new Queue<OfficeFloorPosition>([pos]), new HashSet<OfficeFloorPosition>());
        while (waiting.TryDequeue(out var cell))
        {
            if (!IsOnMap(cell.x, cell.y) || !visited.Add(cell))
            {
                continue;
            }

            if (FloorMap[cell.x, cell.y] == 0)
            {
                return cell;
            }

            waiting.Enqueue(new(cell.x, cell.y + 1));
            waiting.Enqueue(new(cell.x + 1, cell.y));
            waiting.Enqueue(new(cell.x, cell.y - 1));
            waiting.Enqueue(new(cell.x - 1, cell.y));
        }

        return pos;
    }

    OfficeFloorPosition IOfficeBuilding.CellAt(Vector3 worldPosition) =>
        CalculateFloorPosition(trFloorFunitureRoot.ToLocal(worldPosition), bClamp: false);

    bool IsOnMap(int x, int y) => x >= 0 && y >= 0 && x < FloorMap.GetLength(0) && y < FloorMap.GetLength(1);
}
