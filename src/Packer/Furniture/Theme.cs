using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>A furnished room that players can copy, as its file describes it. content/places/furniture/README.md tells how.</summary>
sealed class Theme
{
    const string Folder = "places/furniture/themes";

    Theme(string name, Sheet sheet)
    {
        (Name, Root, Digest) = (name, sheet.Root, sheet.Digest);
        Id = (int)Root.Number("id", 0);
        var cells = Root.Numbers("cells", 2) ?? throw new ArtMistakeException(Root, "cells are missing");
        (CellsX, CellsY) = ((int)cells[0], (int)cells[1]);
        Pieces = [.. Root.Elements().Select(PlacedPiece.Of)];
    }

    public string Name { get; }

    /// <summary>0 for one that is only a picture.</summary>
    public int Id { get; }

    public XElement Root { get; }

    public string Digest { get; }

    /// <summary>The size of the room for which the theme was furnished, in cells.</summary>
    public int CellsX { get; }

    public int CellsY { get; }

    public IReadOnlyList<PlacedPiece> Pieces { get; }

    public static List<Theme> ReadAll(ArtFolder art)
    {
        List<Theme> themes = [];
        foreach (var (name, sheet) in art.ReadSheets(Folder))
        {
            art.Try(() => themes.Add(new(name, sheet)));
        }

        return themes;
    }
}
