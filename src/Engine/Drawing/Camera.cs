using System.Numerics;

namespace Veltrane.Engine;

/// <summary>
/// Looks along its own z axis at the world: x right, y up, z away. Nothing has depth on the screen: what is drawn later lies on top.
/// Enabled cameras draw every frame, those with a target texture first; <see cref="Render"/> works on any.
/// </summary>
public sealed partial class Camera : Component
{
    /// <summary>The render layer of objects that only captures show.</summary>
    public const int CaptureLayer = 31;

    static readonly List<Camera> Running = [];

    /// <summary>Spare lists. Several are in use at once when a camera draws while another collects what it sees.</summary>
    static readonly Stack<DrawList> SpareLists = new();

    /// <summary>The one that is drawing just now.</summary>
    public static Camera? Current { get; private set; }

    /// <summary>Later cameras draw over earlier ones.</summary>
    public int Order { get; set; }

    public bool Orthographic { get; set; } = true;

    /// <summary>Half the visible height in world units, for orthographic cameras.</summary>
    public float Size { get; set; } = 540;

    /// <summary>Vertical, in degrees. The default shows 1,080 units at a distance of 1,000.</summary>
    public float FieldOfView { get; set; } = 2 * MathF.Atan(0.54f) * 180 / MathF.PI;

    /// <summary>Width by height; 0 takes that of the picture it draws.</summary>
    public float AspectOverride { get; set; }

    public float Aspect => AspectOverride > 0 ? AspectOverride : Math.Max(PixelSize.X, 1) / Math.Max(PixelSize.Y, 1);

    /// <summary>Nothing nearer is drawn.</summary>
    public float NearPlane { get; set; } = 0.3f;

    /// <summary>The part of its target, 0 to 1 with y up, that it draws to.</summary>
    public Rect Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>A bit for each render layer that it draws. Layer 31 is kept for captures.</summary>
    public uint Mask { get; set; } = 0x7FFFFFFF;

    /// <summary>
    /// Draws the capture layer and nothing else: it finds sprites and figures also below canvases, but none of the canvases' pictures.
    /// </summary>
    internal bool IsForCaptures => Mask == 1u << CaptureLayer;

    /// <summary>Null: draws over what is there.</summary>
    public Color? ClearColor { get; set; }

    /// <summary>Drawn over the whole viewport before anything else.</summary>
    public Texture? Backdrop { get; set; }

    /// <summary>Null: the window.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>Draws at once, whether enabled, active or not.</summary>
    public void Render()
    {
        if (!IsDestroyed)
        {
            RenderTo(Target);
        }
    }

    /// <summary>
    /// Draws one thing alone, whether it is enabled or not, into an emptied texture: what this camera shows within an area of its
    /// screen fills a part of the texture, 0 to 1 with y up.
    /// </summary>
    public void RenderAlone(Drawable drawable, Rect screenArea, RenderTexture target, Rect part)
    {
        var list = SpareLists.TryPop(out var spare) ? spare : new DrawList();
        list.Clear();
        drawable.DrawWithProperties(list, Color.White);
        var middle = (screenArea.Center - PixelCenter) / PixelSize * 2;
        var crop =
            Matrix4x4.CreateTranslation(new Vector3(-middle, 0)) * Matrix4x4.CreateScale(new Vector3(PixelSize / screenArea.Size, 1));
        App.Graphics.SetTarget(target);
        App.Graphics.Clear(Color.Clear);
        App.Graphics.SetViewport(part);
        App.Graphics.Draw(list, WorldToClip * crop);
        SpareLists.Push(list);
    }

    /// <summary>All enabled cameras in their order.</summary>
    internal static void RenderAll() => CameraChain.Render(Running);

    internal static void Forget() => Running.Clear();

    protected override void OnActivated() => Running.Add(this);

    protected override void OnDeactivated() => Running.Remove(this);

    internal void RenderTo(RenderTexture? target)
    {
        var outer = Current;
        Current = this;
        var list = SpareLists.TryPop(out var spare) ? spare : new DrawList();
        try
        {
            list.Clear();
            SetPixelGrid(list);
            DrawOrder.Collect(this, list);
            var graphics = App.Graphics;
            graphics.SetTarget(target);
            graphics.SetViewport(Viewport);
            if (ClearColor is { } color)
            {
                graphics.Clear(color);
            }

            if (Backdrop is { } backdrop)
            {
                Blit.Cover(backdrop);
            }

            DrawVideo(inFront: false);
            graphics.Draw(list, WorldToClip);
            DrawVideo(inFront: true);
        }
        finally
        {
            Current = outer;
            SpareLists.Push(list);
        }
    }
}
