using System.Numerics;

namespace Veltrane.Client;

/// <summary>Colours raw images like <see cref="ZVC_FXM_UI_IMAGE_PMA"/>, and scrolls their texture or shows it cell by cell.</summary>
public sealed class ZVC_FXM_UI_RAW_IMAGE_PMA : ColorModule
{
    RawImage[] targets = [];
    Vector2 scrolled;

    /// <summary>None: the one on the own object. Only this one's texture is moved, not those of the many.</summary>
    public RawImage? Target;
    public RawImage?[] Targets = [];
    public float ColorBoost = 0.5f;
    public bool UseBlendCurve;
    public float BlendFactor = 1;
    public Curve Blend = One;
    public float AlphaMultiplier = 1;

    /// <summary>The alpha over time.</summary>
    public Curve Curve = One;
    public bool UseColorAnimation = true;
    public bool UseUvAnimation;
    public UVAnimation UvMode;
    public float UVRectX;
    public float UVRectY;

    /// <summary>For a sheet: its columns and rows.</summary>
    public float UVRectWidth = 1;
    public float UVRectHeight = 1;

    /// <summary>Lengths of the texture a second.</summary>
    public float UVRectScrollX;
    public float UVRectScrollY;
    public int StartFrame;
    public int EndFrame = 1;

    /// <summary>From the start frame at 0 to the end frame at 1.</summary>
    public Curve Frame = Rising;

    public enum UVAnimation
    {
        ScrollAnimation,
        TextureSheetIndex,
        TextureSheetAnimation,
    }

    public override void Init()
    {
        Target = UseMultiTargets ? null : Target ?? GetComponent<RawImage>();
        init = Validate(UseMultiTargets, Target, Targets, ValidTarget);
        targets = Choose(UseMultiTargets, Target, Targets);
    }

    protected override void OnExecute(bool _render)
    {
        if (UseUvAnimation && Target is not null)
        {
            Target.UvRect = UvMode == UVAnimation.ScrollAnimation ? Scroll(_render) : Cell(_render);
        }

        if (!UseColorAnimation)
        {
            return;
        }

        var color = _render ? SetOutputColor(SourceColor) : Color.Clear;
        foreach (var target in targets)
        {
            target.Enabled = true;
            PremultipliedColor.Paint(target, color);
        }
    }

    /// <summary>Cells are counted as one reads, from the upper left.</summary>
    static Rect AnimateTextureSheet(int _count, int _scaleX, int _scaleY)
    {
        var (row, column) = Math.DivRem(_count, _scaleX);
        return new Rect((float)column / _scaleX, 1 - ((row + 1f) / _scaleY), 1f / _scaleX, 1f / _scaleY);
    }

    Color SetOutputColor(Color _in) =>
        PremultipliedColor.Of(
            _in,
            UseAlphaCurve ? Evaluate(Curve) * AlphaMultiplier : 1,
            ColorBoost,
            BlendFactor * (UseBlendCurve ? Evaluate(Blend) : 1)
        );

    Rect Scroll(bool _render)
    {
        scrolled = _render ? scrolled + (new Vector2(UVRectScrollX, UVRectScrollY) * deltaTime) : new Vector2(UVRectX, UVRectY);
        return new Rect(scrolled, new Vector2(UVRectWidth, UVRectHeight));
    }

    Rect Cell(bool _render)
    {
        var (columns, rows) = (Math.Max(1, (int)UVRectWidth), Math.Max(1, (int)UVRectHeight));
        var part = _render && UvMode == UVAnimation.TextureSheetAnimation ? Math.Clamp(Evaluate(Frame), 0, 1) : 0;
        var cell = (int)float.Lerp(StartFrame, Math.Clamp(EndFrame, 0, columns * rows), part);
        return AnimateTextureSheet(Math.Min(cell, (columns * rows) - 1), columns, rows);
    }

    bool ValidTarget(RawImage? _t)
    {
        if (_t == null)
        {
            return Refuse("RawImage not found -> " + Name);
        }

        _t.CatchesHits = false;
        return _t.Texture is not null || Refuse("RawImage Texture not found -> " + EffectWorld.Whereabouts(_t));
    }
}
