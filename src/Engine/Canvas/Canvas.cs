using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Shows all that stands below its object, in tree order: pictures and texts as well as sprites, skeletons and particles. The outermost
/// one fills the screen; one below another is a part of it, unless it has an order of its own.
/// </summary>
public sealed partial class Canvas : Drawable
{
    /// <summary>The distance at which a perspective camera shows exactly the canvas's height.</summary>
    const float ReferenceDistance = 1000;

    static readonly List<Canvas> Running = [];

    Camera? camera;
    CanvasScaler? scaler;
    (Camera? Camera, Vector2 Size) fitted;

    /// <summary>The camera that shows the canvas, its own or that of the canvas around it. Without one it lies flat on the screen.</summary>
    public Camera? Camera
    {
        get => camera is { IsDestroyed: false } ? camera : Outer?.Camera;
        // A copy is handed the camera that its model only inherited.
        set => camera = ReferenceEquals(value, Outer?.Camera) ? null : value;
    }

    /// <summary>Below another canvas: the own sorting layer and order decide, not the place in the tree.</summary>
    public bool OverrideSorting { get; set; }

    /// <summary>Makes the camera show just the canvas when the window changes. Off where the scene zooms by itself.</summary>
    public bool FitsCamera { get; set; } = true;

    /// <summary>Layout units for one unit of skeletons and sprites that are made for the world.</summary>
    public float PixelsPerUnit { get; set; } = 100;

    /// <summary>Screen pixels for one layout unit.</summary>
    public float ScaleFactor =>
        Outer is { } outer ? outer.ScaleFactor
        : Scaler is { Enabled: true } own ? own.FactorFor(ScreenSize)
        : 1;

    public override bool DrawsSubtree => true;

    public override bool SortsAlone => OverrideSorting;

    /// <summary>The canvas around this one.</summary>
    public Canvas? Outer => Of(Object?.Parent);

    CanvasScaler? Scaler => scaler ??= Object.GetComponent<CanvasScaler>();

    Vector2 ScreenSize => Camera is { } view ? Vector2.Max(view.PixelSize, Vector2.One) : Screen.Size;

    /// <summary>The canvas that an object belongs to: on itself or above it.</summary>
    public static Canvas? Of(SceneObject? target)
    {
        for (var at = target; at is not null; at = at.Parent)
        {
            if (at.GetComponent<Canvas>() is { } found)
            {
                return found;
            }
        }

        return null;
    }

    public override bool IsSeenBy(Camera camera) => Camera is { } own ? ReferenceEquals(own, camera) : base.IsSeenBy(camera);

    /// <summary>Gives canvases and their cameras the window's shape. Every frame begins with it.</summary>
    public static void FitAll()
    {
        foreach (var canvas in Running)
        {
            canvas.Fit();
        }
    }

    internal static void Forget() => Running.Clear();

    protected override void OnActivated()
    {
        Running.Add(this);
        Fit();
    }

    protected override void OnDeactivated() => Running.Remove(this);

    void Fit()
    {
        if (Outer is not null)
        {
            return;
        }

        var (view, size) = (Camera, ScreenSize / ScaleFactor);
        if (Object.Size != size)
        {
            Object.SetSize(size);
        }

        if (!FitsCamera || view is null || fitted == (view, size))
        {
            return;
        }

        // The size is set for both projections, since scenes switch the camera between them.
        fitted = (view, size);
        view.Size = size.Y / 2;
        view.FieldOfView = 2 * MathF.Atan(size.Y / 2 / ReferenceDistance) * 180 / MathF.PI;
    }
}
