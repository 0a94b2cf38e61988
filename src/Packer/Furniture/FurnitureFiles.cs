/*
 * Builds the XML object of one piece and the picture or skeleton files that it names. Files has
 * MakeView draw up the plain and the turned view, and then writes the object around them. On the
 * way MakeView fills two shared lists: made collects the files to return, and images the paths of
 * the picture layers, which MakeComponent reads, so the views have to come first. Both lists only
 * grow, so an instance serves one call of Files.
 */
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>The assets of a piece: its layout, and what it looks like from both sides.</summary>
sealed class FurnitureFiles(Furniture piece)
{
    readonly List<DerivedFile> made = [];
    readonly List<string> images = [];

    public static string NameOf(Furniture piece) => "FNC_" + piece.Name;

    public IEnumerable<DerivedFile> Files()
    {
        // Both views are complete before MakeComponent runs below. The plain one comes first, so
        // its paths also stand first in images.
        XElement[] views = [MakeView("Art", isTurned: false), MakeView("Turned", isTurned: true)];
        var name = NameOf(piece);
        made.Add(DerivedFiles.Xml(name, new XElement("Object", Named(name), MakeComponent(), MakeFloor(views))));
        return made;
    }

    XElement MakeComponent()
    {
        var component = new XElement(
            piece.Component,
            new XAttribute("m_rtFloor", "#Floor"),
            new XAttribute("m_rtFuniture", "#Art"),
            new XAttribute("m_rtInverse", "#Turned"),
            new XAttribute("m_eFunitureType", piece.IsOnWall ? "Wall" : "Floor"),
            new XAttribute("m_sizeX", piece.CellsX),
            new XAttribute("m_sizeY", piece.CellsY)
        );
        // With movements, MakeView returns before it adds any picture, so images is empty and the
        // component points at the two Behind layers, which hold the skeletons.
        if (piece.Movements.Count > 0)
        {
            component.Add(new XAttribute("m_aSpineFurniture", "#Art/Behind"), new XAttribute("m_aSpineInvert", "#Turned/Behind"));
        }
        else
        {
            component.Add(new XAttribute("m_aImgFurnitureSub", string.Join("; ", images)));
        }

        // Adding null to an XElement adds nothing, so a piece without a seat simply lacks the
        // attribute. The loop below relies on the same for pieces with no Before layer.
        component.Add(piece.Seat is null ? null : new XAttribute("m_objInteractionPos", "#Seat"));
        foreach (var (field, image) in new[] { ("m_objBefore", "#Art/Before"), ("m_objInverseBefore", "#Turned/Before") })
        {
            component.Add(images.Contains(image) ? new XAttribute(field, image) : null);
        }

        return component;
    }

    XElement MakeFloor(XElement[] views)
    {
        var (width, height) = (piece.CellsX * 100, piece.CellsY * 100);
        var floor = new XElement("Object", Named("Floor"), new XAttribute("size", $"{width} {height}"));
        floor.Add(new XElement("Image", new XAttribute("CatchesHits", "false")), views);
        if (piece.Seat?.Numbers("at", 2) is [var x, var y])
        {
            // A seat's place counts from the corner of the floor, pos from its middle. On a piece
            // of 2 by 1 cells, a seat at 150 50 gets 50 and 0.
            floor.Add(new XElement("Object", Named("Seat"), Pair("pos", x - (width / 2f), y - (height / 2f))));
        }

        return floor;
    }

    /// <summary>A rectangle as large as the piece itself, by which the room knows what covers what; its light reaches further.</summary>
    XElement MakeView(string name, bool isTurned)
    {
        var layers = new FurnitureLayers(piece, isTurned);
        var (body, middle) = (layers.Body, layers.Middle);
        // The pivot is a share of the body counted from its lower left, while screen y points
        // down, hence Bottom minus y. A body from -50 to 150 across, 100 high with its bottom at
        // 20, and a middle at 0 0 give 0.25 and 0.2.
        var (x, y) = ((middle.X - body.Left) / body.Width, (body.Bottom - middle.Y) / body.Height);
        var art = new XElement("Object", Named(name), Pair("size", body.Width, body.Height), Pair("pivot", x, y));
        var asset = piece.Name + (isTurned ? "_TURNED" : "");
        if (piece.Movements.Count > 0)
        {
            // The same asset name goes to the skeleton's file and to the Data attribute below;
            // they must stay equal for the graphic to find it.
            made.AddRange(new MovingFurniture(piece, isTurned, asset).Files());
            var figure = new XElement(
                "SkeletonGraphic",
                new XAttribute("Data", asset),
                new XAttribute("Animation", piece.Movements[0].Name)
            );
            art.Add(Layer("Behind", Pair("size", body.Width, body.Height), Pair("pivot", x, y), figure));
            return art;
        }

        AddPicture("Behind", asset, isBefore: false);
        if (layers.HasBefore)
        {
            AddPicture("Before", asset + "_BEFORE", isBefore: true);
        }

        return art;

        void AddPicture(string layer, string picture, bool isBefore)
        {
            // The area takes in shadow and light and so can exceed the body. The picture therefore
            // has a size and pivot of its own, while middle stays the common point. Nothing is
            // rendered yet: drawn.Write is handed over to run later.
            var drawn = new FurniturePicture(layers.AreaOf(isBefore), middle, canvas => layers.Draw(canvas, isBefore));
            made.Add(new DerivedFile(picture + PictureFile.Extension, drawn.Write));
            images.Add($"#{name}/{layer}");
            var image = new XElement("Image", new XAttribute("Sprite", picture));
            art.Add(Layer(layer, Pair("size", drawn.Size.Width, drawn.Size.Height), Pair("pivot", drawn.Pivot.X, drawn.Pivot.Y), image));
        }

        // All layers have their pivot in the middle of the piece's cells.
        XElement Layer(string layer, params object[] content) =>
            new(
                "Object",
                Named(layer),
                new XAttribute("anchors", $"{ArtXml.Write(x)} {ArtXml.Write(y)} {ArtXml.Write(x)} {ArtXml.Write(y)}"),
                content
            );
    }

    static XAttribute Named(string name) => new("name", name);

    static XAttribute Pair(string name, float x, float y) => new(name, $"{ArtXml.Write(x)} {ArtXml.Write(y)}");
}
