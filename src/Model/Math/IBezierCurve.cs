namespace Veltrane.Model;

public interface IBezierCurve
{
    /// <summary>The first point at 0, the last at 1; values outside extrapolate.</summary>
    ZVMVector3 GetPosition(float t);
}
