using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A figure on a canvas. It stands on its object's pivot and moves by itself.</summary>
public sealed class SkeletonGraphic : Graphic, IMoving
{
    const float SecondsToSettle = 0.5f;

    readonly FigureStart start = new();
    float saved;
    bool isOff = true;

    /// <summary>Whether <see cref="HalfRate"/> counts at all: a choice of the player.</summary>
    public static bool AllowsHalfRate { get; set; }

    public SkeletonData? Data
    {
        get => start.Data;
        set => start.Data = value;
    }

    public string Skin
    {
        get => start.Skin;
        set => start.Skin = value;
    }

    /// <summary>What it plays from the start.</summary>
    public string Animation
    {
        get => start.Animation;
        set => start.Animation = value;
    }

    public bool Loop
    {
        get => start.Loop;
        set => start.Loop = value;
    }

    /// <summary>Figures that may move at half the rate stand still instead, once they have settled into a loop.</summary>
    public static bool HoldsCalmLoops { get; set; }

    public bool Frozen { get; set; }

    /// <summary>Moves in every second frame, by the time of both.</summary>
    public bool HalfRate { get; set; }

    /// <summary>Null without data.</summary>
    public SkeletonFigure? Figure => start.Figure;

    public Skeleton? Skeleton => Figure?.Skeleton;

    public AnimationState? State => Figure?.State;

    /// <summary>Layout units for a unit of skeleton space.</summary>
    public float UnitScale => 1 / SkeletonData.UnitsPerPixel;

    /// <summary>What the figure covers now, in local coordinates; empty where nothing is shown.</summary>
    public Rect MeshRect
    {
        get
        {
            var bounds = Skeleton is { } skeleton ? SkeletonMesh.BoundsOf(skeleton) : Bounds.Empty;
            return bounds.IsEmpty
                ? default
                : new Rect(new Vector2(bounds.Min.X, bounds.Min.Y) * UnitScale, new Vector2(bounds.Size.X, bounds.Size.Y) * UnitScale);
        }
    }

    int IMoving.MovingOrder => Animators.SkeletonOrder;

    public override void Draw(DrawList list, in Color tint)
    {
        if (Skeleton is { } skeleton)
        {
            SkeletonMesh.Draw(list, skeleton, Object.WorldMatrix, UnitScale, Material, Color * tint);
        }
    }

    void IMoving.StepFrame()
    {
        if (Frozen || (HoldsCalmLoops && HalfRate && State?.GetCurrent(0) is { Loop: true, TrackTime: > SecondsToSettle }))
        {
            return;
        }

        saved += Time.Delta;
        isOff = HalfRate && AllowsHalfRate && !isOff;
        if (!isOff)
        {
            Step(saved);
            saved = 0;
        }
    }

    /// <summary>Moves on and applies the pose; 0 shows at once what was set.</summary>
    public void Step(float seconds) => Figure?.Step(seconds, Object.Activations);

    /// <summary>Begins anew, with skin and animation as laid out.</summary>
    public void Initialize() => start.Forget();
}
