/*
 * Draws a furnished room as a small square picture, painted from back to front. Draw clips to a
 * card, paints the view outside, then scales the canvas to the room and adds the house below,
 * walls, floor, rugs and furniture. Lay covers walls, floor and rugs with pictures that Read
 * loads, while Stand turns a placed piece into a Solid, so that SolidOrder can sort those on the
 * floor. The room is measured in units of 100 to a cell.
 */
using System.Numerics;
using SkiaSharp;
using Svg.Skia;

namespace Veltrane.Packer;

/// <summary>A theme's room in small, as the storeroom shows it.</summary>
sealed class ThemePicture(Theme theme, IReadOnlyDictionary<string, Furniture> furniture, string places)
{
    const float Size = 240;
    const float WallHeight = 500;

    static readonly FurnitureView Room = new(IsTurned: false, Width: 0, Movement: null, Phase: 0);

    readonly float width = theme.CellsX * 100;
    readonly float depth = theme.CellsY * 100;

    /// <summary>Under two names, because items' pictures have a prefix: the set of furniture is sold as one, too.</summary>
    public IReadOnlyList<DerivedFile> Files =>
        [
            .. from prefix in (string[])["THEME_", "AB_INVEN_THEME_"]
            select new DerivedFile(prefix + theme.Name + PictureFile.Extension, () => FurnitureIcon.Write(Draw, Size)),
        ];

    /// <summary>Draws the picture around the origin.</summary>
    void Draw(SKCanvas canvas)
    {
        using var card = new SKPathBuilder();
        card.AddPoly([new(-120, -120), new(120, -120), new(120, 100), new(100, 120), new(-120, 120)]);
        canvas.ClipPath(card.Detach(), antialias: true);
        DrawView(canvas);
        var (left, right) = (FurnitureView.Project(new(0, depth, 0)).X, FurnitureView.Project(new(width, 0, 0)).X);
        var top = FurnitureView.Project(new(width, depth, WallHeight)).Y;
        // The view above is drawn before this scale, in the card's own units. The room's leftmost
        // corner is the far left one and its rightmost the near right one; taking 16 off the size
        // leaves 8 free on either side.
        canvas.Scale((Size - 16) / (right - left));
        canvas.Translate(-(left + right) / 2, -top / 2);
        DrawHouse(canvas);
        Lay(
            canvas,
            Read("ab_office_finish", theme.Root.Text("wall")),
            new(0, depth, WallHeight),
            Vector3.UnitX,
            -Vector3.UnitZ,
            width,
            WallHeight
        );
        // The right wall starts at the far corner and comes forward. Its shade of 0x4D, 77 of 255,
        // darkens it by about 30 percent against the back wall.
        Lay(
            canvas,
            Read("ab_office_finish", theme.Root.Text("wall")),
            new(width, depth, WallHeight),
            -Vector3.UnitY,
            -Vector3.UnitZ,
            depth,
            WallHeight,
            0x4D
        );
        Lay(canvas, Read("ab_office_finish", theme.Root.Text("floor")), new(0, depth, 0), Vector3.UnitX, -Vector3.UnitY, width, depth);
        foreach (var piece in theme.Pieces.Where(piece => !furniture.ContainsKey(piece.Name)))
        {
            if (Read("ab_office_rug", piece.Name) is { } rug)
            {
                var (x, y) = (rug.CullRect.Width, rug.CullRect.Height);
                // The plane runs from its corner towards the front, so the rug's height is added
                // first: one of 200 by 300 at cell 1, 2 starts at y = 500 and covers y from 200 to
                // 500. Tile and plane are the same size, so it is drawn once.
                Lay(canvas, rug, new(piece.X * 100, (piece.Y * 100) + y, 0), Vector3.UnitX, -Vector3.UnitY, x, y);
            }
        }

        var solids = theme.Pieces.Where(piece => furniture.ContainsKey(piece.Name)).ToLookup(static piece => piece.IsOnWall, Stand);
        // Pieces on walls come first and in the theme's order, so those on the floor cover them.
        foreach (var solid in solids[true].Concat(SolidOrder.Sort([.. solids[false]])))
        {
            canvas.DrawPicture(solid.Picture);
        }
    }

    /// <summary>Where a placed piece stands, and the space that it takes.</summary>
    Solid Stand(PlacedPiece placed)
    {
        // On a wall, Y is the height and X runs along the wall, on the right one from the back
        // forward: with a depth of 600, X = 2 and Y = 1 give y = 400 and z = 100.
        var corner = placed.Wall switch
        {
            BuildingFloor.LeftWall => new Vector3(placed.X * 100, depth, placed.Y * 100),
            BuildingFloor.RightWall => new Vector3(width, depth - (placed.X * 100), placed.Y * 100),
            _ => new Vector3(placed.X * 100, placed.Y * 100, 0),
        };
        var piece = furniture[placed.Name];
        var isTurned = placed.IsTurned || placed.Wall == BuildingFloor.RightWall;
        var layers = new FurnitureLayers(piece, isTurned);
        var size = isTurned ? new Vector2(piece.CellsY, piece.CellsX) : new Vector2(piece.CellsX, piece.CellsY);
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(-5000, -5000, 5000, 5000));
        var at = FurnitureView.Project(corner);
        canvas.Translate(at.X, at.Y);
        layers.Draw(canvas, isBefore: false);
        layers.Draw(canvas, isBefore: true);
        // The space is 6 smaller on each side, so a piece of one cell at 2, 1 takes x from 206 to
        // 294 and y from 106 to 194. Neighbours that touch are then 12 apart, which gives Covers a
        // clear gap to order them by.
        return new(
            corner + new Vector3(6, 6, 0),
            corner + new Vector3((size * 100) - new Vector2(6), layers.Height),
            recorder.EndRecording(),
            layers.Body,
            Layer: null,
            IsRound: false,
            IsLight: false
        );
    }

    void DrawView(SKCanvas canvas)
    {
        if (Read("ab_office_view", theme.Root.Text("view")) is { } view)
        {
            canvas.Save();
            // The view's height fills the card; what is wider is cut off by the clip.
            canvas.Scale(Size / view.CullRect.Height);
            canvas.Translate(-view.CullRect.MidX, -view.CullRect.MidY);
            canvas.DrawPicture(view);
            canvas.Restore();
        }
    }

    /// <summary>The storeys below, in the colours of the room's own layout.</summary>
    void DrawHouse(SKCanvas canvas)
    {
        const float Down = 1000;
        Fill(canvas, 0xFF2C2656, new(0, depth, 0), new(0, 0, 0), new(0, 0, -Down), new(0, depth, -Down));
        Fill(canvas, 0xFF3A3168, new(0, 0, 0), new(width, 0, 0), new(width, 0, -Down), new(0, 0, -Down));
    }

    static void Fill(SKCanvas canvas, uint color, params Vector3[] corners)
    {
        using var face = new SKPathBuilder();
        face.AddPoly([.. corners.Select(FurnitureView.Project)]);
        using var paint = new SKPaint { IsAntialias = true, Color = color };
        using var path = face.Detach();
        canvas.DrawPath(path, paint);
    }

    /// <summary>Covers a plane with a picture that repeats.</summary>
    static void Lay(
        SKCanvas canvas,
        SKPicture? picture,
        Vector3 corner,
        Vector3 right,
        Vector3 down,
        float width,
        float height,
        byte shade = 0
    )
    {
        if (picture is null)
        {
            return;
        }

        canvas.Save();
        canvas.Concat(Room.ToFace(corner, right, down));
        var plane = new SKRect(0, 0, width, height);
        canvas.ClipRect(plane, SKClipOperation.Intersect, antialias: true);
        // A plane 600 wide with a tile of 250 gets tiles at 0, 250 and 500, and the clip cuts the
        // last one at 600. The tile's size is the step, so it has to be above 0 for the loops to
        // end.
        for (float x = 0; x < width; x += picture.CullRect.Width)
        {
            for (float y = 0; y < height; y += picture.CullRect.Height)
            {
                canvas.DrawPicture(picture, x, y);
            }
        }

        // With the default shade of 0 this is fully transparent and changes nothing.
        using var paint = new SKPaint { Color = new SKColor(0x1A, 0x16, 0x46, shade) };
        canvas.DrawRect(plane, paint);
        canvas.Restore();
    }

    /// <summary>
    /// Gives null where there is no such file, and the callers then leave that part of the picture
    /// out.
    /// </summary>
    SKPicture? Read(string folder, string? name) =>
        Path.Combine(places, folder, name + ".svg") is var file && System.IO.File.Exists(file) ? new SKSvg().Load(file) : null;
}
