using System.Numerics;

namespace Veltrane.Client;

/// <summary>Something that stands on the floor, measured once for all comparisons of a frame.</summary>
sealed class FloorObject
{
    public SceneObject Object { get; private set; } = null!;

    public FloorObjectKind Kind { get; private set; }

    public Vector3 Position { get; private set; }

    /// <summary>All that it covers on the screen.</summary>
    public Rect WorldRect { get; private set; }

    /// <summary>The depths between which a piece of furniture stands.</summary>
    public float Near { get; private set; }
    public float Far { get; private set; }

    /// <summary>The ends of the diagonal of its footprint.</summary>
    public Vector3 Left { get; private set; }
    public Vector3 Right { get; private set; }

    public void Measure(SceneObject target)
    {
        (Object, Position) = (target, target.Position);
        if (target.GetComponent<ZVCOfficeFuniture>() is { } furniture)
        {
            Kind = FloorObjectKind.Furniture;
            WorldRect = furniture.GetWorldRect(bFurnitureOnly: false);
            (Near, Far) = furniture.GetZMinMax();
            (Left, Right) = furniture.GetHorizonalLine(0);
        }
        else if (target.GetComponent<ZVCOfficeCharacter>() is { } character)
        {
            (Kind, WorldRect) = (FloorObjectKind.Character, character.GetWorldRect());
        }
        else
        {
            Kind = FloorObjectKind.Other;
        }
    }
}
