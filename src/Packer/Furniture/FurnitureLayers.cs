using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>A piece as one sees it: what lies behind whoever uses it, and what lies before.</summary>
sealed class FurnitureLayers
{
    static readonly SKColor ShadowColor = new(0x1A, 0x10, 0x30, 77);

    readonly Furniture piece;
    readonly FurnitureView view;
    readonly List<Solid> solids;
    readonly List<Solid> behind = [];
    readonly List<Solid> before = [];

    public FurnitureLayers(Furniture piece, bool isTurned, string? movement = null, float phase = 0)
    {
        this.piece = piece;
        view = piece.View(isTurned, movement, phase);
        solids = [.. new SolidPainter(piece, view).Paint()];
        foreach (var solid in SolidOrder.Sort(solids))
        {
            (IsBefore(solid) ? before : behind).Add(solid);
        }

        Body = solids.Where(static solid => !solid.IsLight).Select(static solid => solid.Area).Aggregate(SKRect.Union);
    }

    /// <summary>What the piece itself covers, without its light.</summary>
    public SKRect Body { get; }

    /// <summary>The middle of its cells.</summary>
    public SKPoint Middle =>
        view.ToScreen(piece.IsOnWall ? new(piece.CellsX * 50, 0, piece.CellsY * 50) : new Vector3(piece.CellsX * 50, piece.CellsY * 50, 0));

    /// <summary>How high the piece stands over the floor, without its light.</summary>
    public float Height => solids.Where(static solid => !solid.IsLight).Max(static solid => solid.High.Z);

    public bool HasBefore => before.Count > 0;

    public SKRect AreaOf(bool isBefore)
    {
        var area = (isBefore ? before : behind).Select(static solid => solid.Area).Aggregate(Body, SKRect.Union);
        if (isBefore)
        {
            return area;
        }

        using var shadow = new Sketch();
        PaintShadow(shadow);
        return SKRect.Union(area, shadow.Finish().Area);
    }

    /// <param name="rim">Where there is little room, this keeps light from ending at an edge.</param>
    public void Draw(SKCanvas canvas, bool isBefore, SKPaint? rim = null)
    {
        if (!isBefore)
        {
            using var shadow = new Sketch();
            PaintShadow(shadow);
            Draw(canvas, shadow.Finish().Picture, rim);
        }

        foreach (var solid in isBefore ? before : behind)
        {
            Draw(canvas, solid.Picture, solid.IsLight ? rim : null);
        }
    }

    static void Draw(SKCanvas canvas, SKPicture picture, SKPaint? rim)
    {
        if (rim is null)
        {
            canvas.DrawPicture(picture);
            return;
        }

        canvas.SaveLayer();
        canvas.DrawPicture(picture);
        canvas.DrawPaint(rim);
        canvas.Restore();
    }

    /// <summary>Whether a solid covers somebody who sits there, because it is nearer and higher than the seat.</summary>
    bool IsBefore(Solid solid)
    {
        if (solid.Layer is { } layer)
        {
            return layer == "before";
        }

        if (piece.Seat is not { } seat)
        {
            return false;
        }

        var at = seat.Numbers("at", 2) ?? throw new ArtMistakeException(seat, "A seat needs its place");
        var person = view.ToRoom(new(at[0], at[1], seat.Number("height", 0)));
        return solid.High.Z > person.Z + 12 && (solid.High.X <= person.X - 16 || solid.High.Y <= person.Y - 16);
    }

    /// <summary>Paints the piece's shadow on the floor, and the light that it throws there.</summary>
    void PaintShadow(Sketch sketch)
    {
        if (!piece.IsOnWall)
        {
            using var shadow = new SKPathBuilder();
            foreach (var solid in solids.Where(static one => one is { Low.Z: <= 60, IsLight: false } && one.Layer != "none"))
            {
                Cast(solid, shadow);
            }

            sketch.Fill(shadow.Detach(), ShadowColor);
        }

        foreach (var pool in piece.Root.Elements("pool").Where(view.Shows))
        {
            var at = pool.Numbers("at", 2) ?? [0, 0];
            sketch.Canvas.Save();
            sketch.Canvas.Concat(view.ToFace(new(at[0], at[1], 0), Vector3.UnitX, -Vector3.UnitY));
            sketch.Glow(default, pool.Number("r", 50), piece.Colors.Of(pool, Light.Top), 0.6f);
            sketch.Canvas.Restore();
        }
    }

    static void Cast(Solid solid, SKPathBuilder shadow)
    {
        // The light comes from behind and the right, so it falls a little to the front.
        const float Reach = 10;
        var (low, high) = (solid.Low, solid.High);
        if (solid.IsRound)
        {
            var radius = ((high.X - low.X) / 2) + 8;
            var middle = FurnitureView.Project(new((low.X + high.X - Reach) / 2, (low.Y + high.Y - Reach) / 2, 0));
            shadow.AddOval(new SKRect(middle.X - radius, middle.Y - (radius * 0.4f), middle.X + radius, middle.Y + (radius * 0.4f)));
            return;
        }

        shadow.AddPoly([
            FurnitureView.Project(new(low.X - Reach, low.Y - Reach, 0)),
            FurnitureView.Project(new(high.X - 4, low.Y - Reach, 0)),
            FurnitureView.Project(new(high.X, high.Y, 0)),
            FurnitureView.Project(new(low.X - Reach, high.Y - 4, 0)),
        ]);
    }
}
