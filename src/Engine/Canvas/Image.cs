using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A picture in its object's rectangle, or a plain coloured area where it has no sprite.</summary>
public class Image : Graphic
{
    readonly QuadMesh mesh = new();
    Rect builtFor;
    bool built;

    public Sprite? Sprite
    {
        get;
        set
        {
            if (!ReferenceEquals(field, value))
            {
                field = value;
                MarkContent();
                if (IsRunning)
                {
                    LayoutPass.Mark(Object);
                }
            }
        }
    }

    public ImageType Type
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The picture keeps its shape and leaves a part of the rectangle free.</summary>
    public bool KeepAspect
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>With the aspect kept, the picture rather reaches beyond the rectangle than leaves a part free: for backgrounds.</summary>
    public bool Covers
    {
        get;
        set => Change(ref field, value);
    }

    public FillMethod FillMethod
    {
        get;
        set => Change(ref field, value);
    }

    public FillStart FillStart
    {
        get;
        set => Change(ref field, value);
    }

    public bool FillClockwise
    {
        get;
        set => Change(ref field, value);
    } = true;

    /// <summary>The visible part of a filled image, kept within 0 to 1.</summary>
    public float FillAmount
    {
        get;
        set => Change(ref field, float.IsNaN(value) ? 0 : Math.Clamp(value, 0, 1));
    } = 1;

    /// <summary>Pointers hit only where the sprite is at least this opaque; 0: everywhere.</summary>
    public float HitAlpha { get; set; }

    /// <summary>The part of the rectangle that the picture covers, in local coordinates.</summary>
    public Rect PictureRect
    {
        get
        {
            var rect = Object.Rect;
            if (!KeepAspect || Sprite is not { } sprite || rect.IsEmpty || sprite.Size.X <= 0 || sprite.Size.Y <= 0)
            {
                return rect;
            }

            var (x, y) = (rect.Width / sprite.Size.X, rect.Height / sprite.Size.Y);
            var size = sprite.Size * (Covers ? Math.Max(x, y) : Math.Min(x, y));
            return new Rect(rect.Min + ((rect.Size - size) * Object.Pivot), size);
        }
    }

    public override void Draw(DrawList list, in Color tint)
    {
        var rect = Object.Rect;
        if (!built || rect != builtFor)
        {
            (built, builtFor) = (true, rect);
            mesh.Clear();
            if (!rect.IsEmpty)
            {
                BuildMesh(mesh);
            }
        }

        mesh.Draw(list, Object, Sprite?.Texture ?? Texture.White, Material, Color * tint, Cover);
    }

    public override bool IsHitAt(Vector2 local) =>
        HitAlpha <= 0
        || Sprite is not { Texture.Pixels: { } pixels } sprite
        || AlphaAt(sprite, pixels, (local - PictureRect.Min) / PictureRect.Size) >= HitAlpha;

    /// <summary>Gives the object the sprite's own size.</summary>
    public void TakeSpriteSize()
    {
        if (Sprite is { } sprite)
        {
            Object.SetSize(sprite.Size);
        }
    }

    /// <summary>Fills the empty mesh anew after a change of content or size. A derived picture may bend the result.</summary>
    protected virtual void BuildMesh(QuadMesh mesh) => ImageMesh.Build(mesh, this, PictureRect);

    protected void MarkContent() => built = false;

    void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            MarkContent();
        }
    }

    static float AlphaAt(Sprite sprite, byte[] pixels, Vector2 part)
    {
        if (part.X is < 0 or >= 1 || part.Y is < 0 or >= 1)
        {
            return 0;
        }

        var x = (int)(sprite.Area.Left + (part.X * sprite.Area.Width));
        var y = (int)(sprite.Area.Bottom + ((1 - part.Y) * sprite.Area.Height));
        var at =
            (((Math.Clamp(y, 0, sprite.Texture.Height - 1) * sprite.Texture.Width) + Math.Clamp(x, 0, sprite.Texture.Width - 1)) * 4) + 3;
        return at < pixels.Length ? pixels[at] / 255f : 1;
    }
}
