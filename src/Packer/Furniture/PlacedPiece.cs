using System.Xml.Linq;

namespace Veltrane.Packer;

/// <summary>A piece in a theme's room: <c>at</c> a cell of the floor, or on the <c>left</c> or <c>right</c> wall.</summary>
sealed record PlacedPiece(XElement Element, BuildingFloor Wall, int X, int Y, bool IsTurned)
{
    public string Name => Element.Tag;

    /// <summary>The floor stands for the rugs' layer too.</summary>
    public bool IsOnWall => Wall != BuildingFloor.Floor;

    public static PlacedPiece Of(XElement element)
    {
        foreach (
            var (place, wall) in new[] { ("at", BuildingFloor.Floor), ("left", BuildingFloor.LeftWall), ("right", BuildingFloor.RightWall) }
        )
        {
            if (element.Numbers(place, 2) is [var x, var y])
            {
                return new(element, wall, (int)x, (int)y, element.Text("turned") == "true");
            }
        }

        throw new ArtMistakeException(element, "It needs a place: at, left or right");
    }
}
