namespace Veltrane.Engine;

/// <summary>
/// Where a turning fill begins. For a half turn it is the side that holds the centre, for a quarter turn the corner that the side and
/// the next one clockwise make.
/// </summary>
public enum FillStart
{
    Top,
    Right,
    Bottom,
    Left,
}
