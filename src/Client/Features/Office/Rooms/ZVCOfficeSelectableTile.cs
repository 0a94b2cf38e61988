namespace Veltrane.Client;

/// <summary>
/// The grid over a plane: which cells are free, taken, chosen, or both of the latter. Its material colours each cell from a texture
/// with one pixel a cell.
/// </summary>
public sealed class ZVCOfficeSelectableTile : Component
{
    SelectionColors colors;
    Texture? m_texTile;
    int m_sizeX;
    int m_sizeY;

    public Material m_mat = null!;

    public enum TileState : short
    {
        Empty,
        Selected,
        Occupied,
        Prohibited,
    }

    public BuildingFloor m_eTarget { get; private set; }

    Image m_image => field ??= GetComponent<Image>()!;

    public void Init(BuildingFloor target, in SelectionColors colors) => (m_eTarget, this.colors) = (target, colors);

    public void SetSize(int x, int y, float tileSize)
    {
        (m_sizeX, m_sizeY) = (x, y);
        m_texTile = new Texture(x, y, new byte[x * y * 4], Name) { Smooth = false };
        var material = m_mat.Copy();
        material.Set("_InvRectSizeX", 1 / (x * tileSize));
        material.Set("_InvRectSizeY", 1 / (y * tileSize));
        material.Set("_ColorTex", m_texTile);
        m_image.Material = material;
    }

    /// <returns>Whether the selected piece covers no other one on this plane. That it keeps within the plane is not asked here.</returns>
    public bool UpdateSelectionTile(ZVCOfficeFunitureData? selectedFunitureData, ZVCOfficeRoomData roomData)
    {
        var isFree = MakeSelectionGrid(selectedFunitureData, roomData, out var colorGrid);
        UpdateTileStatus(colorGrid);
        return isFree;
    }

    public bool MakeSelectionGrid(ZVCOfficeFunitureData? selectedFunitureData, ZVCOfficeRoomData roomData, out Color[,] colorGrid)
    {
        var states = new TileState[m_sizeX, m_sizeY];
        foreach (var piece in roomData.m_dicFuniture.Values)
        {
            // What is being moved does not stand in its own way.
            if (piece.uid != selectedFunitureData?.uid && piece.eTarget == m_eTarget)
            {
                foreach (var (x, y) in piece.CellsWithin(m_sizeX, m_sizeY))
                {
                    states[x, y] = TileState.Occupied;
                }
            }
        }

        var isFree = true;
        if (selectedFunitureData?.eTarget == m_eTarget)
        {
            foreach (var (x, y) in selectedFunitureData.CellsWithin(m_sizeX, m_sizeY))
            {
                isFree &= states[x, y] == TileState.Empty;
                states[x, y] = states[x, y] == TileState.Empty ? TileState.Selected : TileState.Prohibited;
            }
        }

        colorGrid = new Color[m_sizeX, m_sizeY];
        for (var x = 0; x < m_sizeX; x++)
        {
            for (var y = 0; y < m_sizeY; y++)
            {
                colorGrid[x, y] = GetColor(states[x, y]);
            }
        }

        return isFree;
    }

    public void UpdateTileStatus(Color[,] colorGrid)
    {
        if (m_texTile?.Pixels is not { } pixels)
        {
            return;
        }

        var texels = System.Runtime.InteropServices.MemoryMarshal.Cast<byte, uint>(pixels.AsSpan());
        for (var y = 0; y < m_sizeY; y++)
        {
            for (var x = 0; x < m_sizeX; x++)
            {
                // Pictures begin with their upper row, floors with the one in front.
                texels[((m_sizeY - 1 - y) * m_sizeX) + x] = Pack(colorGrid[x, y]);
            }
        }

        m_texTile.MarkChanged();
    }

    /// <summary>The colours have their opacity in them already.</summary>
    static uint Pack(in Color color) => (color.WithAlpha(1).ToPremultiplied() & 0xFFFFFF) | ((uint)MathF.Round(color.A * 255) << 24);

    /// <summary>Shows where people cannot walk.</summary>
    public void UpdateSelectionTileForAI(long[,] floorMap)
    {
        var colorGrid = new Color[m_sizeX, m_sizeY];
        for (var x = 0; x < Math.Min(m_sizeX, floorMap.GetLength(0)); x++)
        {
            for (var y = 0; y < Math.Min(m_sizeY, floorMap.GetLength(1)); y++)
            {
                colorGrid[x, y] = floorMap[x, y] == 0 ? colors.Empty : colors.Occupied;
            }
        }

        UpdateTileStatus(colorGrid);
    }

    public Color GetColor(TileState state) =>
        state switch
        {
            TileState.Selected => colors.Select,
            TileState.Occupied => colors.Occupied,
            TileState.Prohibited => colors.Prohibited,
            _ => colors.Empty,
        };
}
