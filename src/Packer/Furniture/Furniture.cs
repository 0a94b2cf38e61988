using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>A piece of furniture as its file describes it. content/places/furniture/README.md tells how.</summary>
sealed class Furniture
{
    readonly Sheet own;
    readonly Sheet shared;

    public Furniture(string name, Sheet own, Sheet shared)
    {
        (Name, this.own, this.shared) = (name, own, shared);
        var cells = Root.Numbers("cells", 2) ?? throw new ArtMistakeException(Root, "cells are missing");
        (CellsX, CellsY) = ((int)cells[0], (int)cells[1]);
        Colors = FurnitureColors.Of([.. shared.Root.Elements("Colors"), .. Root.Elements("Colors")]);
        Seat = Root.Element("Seat");
        Movements = [.. ReadMovements()];
    }

    public string Name { get; }

    public XElement Root => own.Root;

    public string Digest => own.Digest + shared.Digest;

    public int CellsX { get; }

    /// <summary>The piece's depth in cells, or its height if it hangs on a wall.</summary>
    public int CellsY { get; }

    public bool IsOnWall => Root.Text("on") == "wall";

    /// <summary>Empty for one that stands still. The first is how the piece is drawn where nothing moves.</summary>
    public IReadOnlyList<FurnitureMovement> Movements { get; }

    /// <summary>What it is in the game: a piece that belongs to a facility names its own.</summary>
    public string Component => Root.Text("part") ?? (Movements.Count > 0 ? "ZVCOfficeSpineFurniture" : "ZVCOfficeFuniture");

    public FurnitureColors Colors { get; }

    public XElement? Seat { get; }

    /// <summary>A drawing with that name, its own or a shared one.</summary>
    public XElement? Find(string id) => own.Named.GetValueOrDefault(id) ?? shared.Named.GetValueOrDefault(id);

    /// <param name="movement">The first, if none is named.</param>
    public FurnitureView View(bool isTurned, string? movement = null, float phase = 0) =>
        new(isTurned, IsOnWall ? 0 : CellsX * 100, movement ?? Movements.FirstOrDefault().Name, phase);

    IEnumerable<FurnitureMovement> ReadMovements()
    {
        if (Root.Number("loop", 0) is > 0 and var seconds)
        {
            yield return new("BASE", seconds);
        }

        foreach (var element in Root.Elements("Movement"))
        {
            yield return new(
                element.Text("name") ?? throw new ArtMistakeException(element, "A movement needs its name"),
                element.Number("time", 1)
            );
        }
    }
}
