namespace Veltrane.Client;

public abstract partial class ZVCOfficeBuildingBase
{
    /// <summary>Cells of the floor: the lower corner, and how many of them.</summary>
    public readonly record struct FloorRect(int x, int y, int sizeX, int sizeY)
    {
        public override string ToString() => $"({x},{y}) [{sizeX},{sizeY}]";
    }
}
