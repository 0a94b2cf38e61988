using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A bone of a living skeleton, for effects and gauges that hang on it.</summary>
public sealed class Bone(Skeleton skeleton, int index)
{
    public string Name => skeleton.Data.Bones[index].Name;

    /// <summary>In skeleton space: the figure's feet are the origin.</summary>
    public Vector2 Position => skeleton.WorldOf(index).Translation;

    /// <summary>Degrees in skeleton space.</summary>
    public float WorldAngle
    {
        get
        {
            var world = skeleton.WorldOf(index);
            return MathF.Atan2(world.M12, world.M11) * 180 / MathF.PI;
        }
    }

    /// <summary>Degrees against the parent. What is set holds until the next update of the pose.</summary>
    public float Angle
    {
        get => skeleton.PoseOf(index).Angle;
        set
        {
            skeleton.PoseOf(index).Angle = value;
            skeleton.MarkMoved();
        }
    }
}
