using System.Numerics;

namespace Veltrane.Client;

public partial class ZVCOfficeFuniture
{
    /// <summary>How a plane lies in a room, for a piece that is shown without one.</summary>
    static readonly Vector3 FloorAngles = new(66.5f, 0, 45);
    static readonly Vector3 WallAngles = new(-16.377f, -47.477f, 17.091f);

    /// <summary>The light on what somebody who is carried could use.</summary>
    static readonly Color Usable = new(0.45f, 1, 0.7f);

    static readonly Material Shine = new("shine");

    Vector3 m_originalScale = Vector3.One;
    Mask? m_mask;
    protected bool m_bInvert { get; set; }

    public bool GetInvert() => m_bInvert;

    /// <summary>Everything of the piece that is tinted and faded.</summary>
    protected virtual IEnumerable<Drawable> Drawn =>
        new Drawable?[] { m_imgFuniture, m_imgInverse }
            .OfType<Drawable>()
            .Concat(m_aImgFurnitureSub);

    public void SetShowTile(bool value) => m_imgFloor?.Color = Color.White.WithAlpha(value || m_mask is not null ? 1 : 0);

    /// <summary>Only what stands on the floor is touched by its picture; the rest lets pointers through to the plane.</summary>
    public void SetFunitureBoxRaycast(bool value)
    {
        foreach (var image in (Image?[])[m_imgFuniture, m_imgInverse, .. m_aImgFurnitureSub])
        {
            image?.CatchesHits = value;
        }
    }

    /// <param name="bEditMode">The piece is shown by itself, with no room around it that would turn its footprint.</param>
    public virtual void SetInvert(bool bInvert, bool bEditMode = false)
    {
        m_bInvert = bInvert;
        if (m_rtInverse is not null)
        {
            m_rtInverse.SetActive(bInvert);
            m_rtFuniture?.SetActive(!bInvert);
        }

        if (TurnFootprint(bInvert, bEditMode))
        {
            StandUpright(bEditMode);
        }
    }

    /// <summary>For a piece of a finish that reaches past the plane's end by so many cells: shifts it, and cuts off what is too much.</summary>
    public void Resize(ZVMOfficeInteriorTemplet templet, int overflowX, int overflowY)
    {
        if (overflowX == 0 && overflowY == 0)
        {
            RemoveMask();
        }
        else if (m_mask is null)
        {
            m_mask = m_rtFloor.AddComponent<Mask>();
            m_mask.ShowPicture = false;
            m_imgFloor?.Color = Color.White;
        }

        m_rtFuniture?.LocalPosition = new Vector3(overflowX, overflowY, 0) * m_fTileSize;
    }

    /// <summary>Sets the opacity, and takes a tint away.</summary>
    public void SetAlpha(float value) => SetColor(Color.White.WithAlpha(value));

    public void SetColor(Color color)
    {
        foreach (var drawn in Drawn)
        {
            Tweens.Stop(drawn);
            drawn.Color = color;
        }
    }

    public void SetGlow(Color color, float time)
    {
        SetColor(Color.White);
        foreach (var drawn in Drawn)
        {
            drawn.TweenColor(color, time).Eased(Ease.InOutSine).ThereAndBack();
        }
    }

    /// <summary>Lights the piece up while a carried character could use it.</summary>
    public void SetHighlight(bool value)
    {
        // In a mere tint a red sofa would turn brown.
        foreach (var drawn in Drawn.Where(static drawn => drawn.Material is null || drawn.Material == Shine))
        {
            drawn.Material = value ? Shine : null;
        }

        if (value)
        {
            SetGlow(Usable, 1);
        }
        else
        {
            SetColor(Color.White);
        }
    }

    protected bool TurnFootprint(bool bInvert, bool bEditMode)
    {
        var side = bInvert ? -1 : 1;
        switch (m_eFunitureType)
        {
            case InteriorTarget.Floor or InteriorTarget.Tile when bEditMode:
                m_rtFloor.Rotation = Turns.Of(FloorAngles * new Vector3(1, 1, side));
                return true;
            case InteriorTarget.Floor or InteriorTarget.Tile:
                m_rtFloor.LocalAngles = new Vector3(0, 0, bInvert ? -90 : 0);
                return true;
            case InteriorTarget.Wall when bEditMode:
                m_rtFloor.Rotation = Turns.Of(WallAngles * new Vector3(1, side, side));
                return true;
            case InteriorTarget.Wall:
                m_rtFloor.LocalAngles = Vector3.Zero;
                return true;
            default:
                return false;
        }
    }

    void StandUpright(bool bEditMode)
    {
        if (m_bInvert && m_rtInverse is not null)
        {
            m_rtInverse.Rotation = Quaternion.Identity;
            return;
        }

        if (m_rtFuniture is { } art)
        {
            // Shown by itself a piece may have been scaled since it was made.
            var scale = bEditMode ? art.LocalScale with { X = art.LocalScale.Y } : m_originalScale;
            art.LocalScale = m_bInvert ? scale with { X = -scale.X } : scale;
            art.Rotation = Quaternion.Identity;
        }
    }

    void RemoveMask()
    {
        if (m_mask is not null)
        {
            m_mask.DestroyNow();
            m_mask = null;
            m_rtFuniture?.LocalPosition = Vector3.Zero;
        }
    }
}
