namespace Veltrane.Model;

/// <summary>The moves that a squad's ship allows in one step: a grid of offsets around the ship's own tile.</summary>
public sealed partial class MovableTileSet(byte[,] tileSet)
{
    public const int MAX_WIDTH = 5;

    /// <summary>The ship's own cell.</summary>
    public static readonly TileVector Origin = new(2, 2);

    // Rows are rows of the map. The centre is the ship's own tile, and standing still is no move.
    static readonly MovableTileSet[] Preset =
    [
        new(
            new byte[,]
            {
                { 0, 0, 0, 0, 0 },
                { 0, 1, 1, 1, 0 },
                { 0, 1, 0, 1, 0 },
                { 0, 1, 1, 1, 0 },
                { 0, 0, 0, 0, 0 },
            }
        ),
        new(
            new byte[,]
            {
                { 0, 0, 0, 0, 0 },
                { 1, 1, 1, 1, 1 },
                { 1, 1, 0, 1, 1 },
                { 1, 1, 1, 1, 1 },
                { 0, 0, 0, 0, 0 },
            }
        ),
        new(
            new byte[,]
            {
                { 0, 0, 1, 0, 0 },
                { 0, 1, 1, 1, 0 },
                { 1, 1, 0, 1, 1 },
                { 0, 1, 1, 1, 0 },
                { 0, 0, 1, 0, 0 },
            }
        ),
        new(
            new byte[,]
            {
                { 1, 0, 0, 0, 1 },
                { 0, 1, 1, 1, 0 },
                { 0, 1, 0, 1, 0 },
                { 0, 1, 1, 1, 0 },
                { 1, 0, 0, 0, 1 },
            }
        ),
    ];

    public byte[,] TileSet => tileSet;

    /// <summary>By row and column; the ship's own tile is 2, 2.</summary>
    public bool this[int row, int column] => tileSet[row, column] != 0;

    public static MovableTileSet GetTileSet(ZVM_UNIT_STYLE_TYPE styleType) =>
        styleType switch
        {
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_HEAVY => Preset[1],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_CRUISER => Preset[2],
            ZVM_UNIT_STYLE_TYPE.NUST_SHIP_SPECIAL => Preset[3],
            _ => Preset[0],
        };

    public bool IsMovable(TilePosition from, TilePosition to) =>
        to - from + Origin is { X: >= 0 and < MAX_WIDTH, Y: >= 0 and < MAX_WIDTH } cell && this[cell.Y, cell.X];
}
