using System.Numerics;
using System.Xml.Linq;
using SkiaSharp;

namespace Veltrane.Packer;

/// <summary>
/// The way from a piece's own coordinates (x along its front, y to its back, z up, a hundred to a cell) to the screen, where y points
/// down.
/// </summary>
/// <param name="IsTurned">By a quarter.</param>
/// <param name="Width">Of the piece along its front; 0 on a wall, where it turns about its corner.</param>
/// <param name="Movement">What it does; null for one that stands still.</param>
/// <param name="Phase">How far its movement has come, from 0 to 1.</param>
readonly record struct FurnitureView(bool IsTurned, float Width, string? Movement, float Phase)
{
    /// <summary>On the screen a unit to the right and back goes there; a unit up is <see cref="Up"/>.</summary>
    const float Side = 0.7071f;
    public const float Back = 0.2820f;
    public const float Up = 0.9171f;

    /// <summary>The height of a circle on the floor, as a share of its width.</summary>
    public const float Flat = Back / Side;

    /// <summary>The direction from the room to whoever looks into it.</summary>
    public static readonly Vector3 ToViewer = new(-0.648f, -0.648f, 0.399f);

    /// <summary>Whether an element is there at this moment: some are only <c>in</c> certain movements, or <c>during</c> a part of them.</summary>
    public bool Shows(XElement element) =>
        (element.Text("in") is not { } movements || movements.Split(' ').Contains(Movement))
        && (element.Numbers("during", 2) is not { } part || (Phase >= part[0] && Phase < part[1]));

    public Vector3 ToRoom(Vector3 point) => IsTurned ? new(point.Y, Width - point.X, point.Z) : point;

    /// <summary>Turns a direction with the piece.</summary>
    public Vector3 Turn(Vector3 way) => ToRoom(way) - ToRoom(Vector3.Zero);

    public SKPoint ToScreen(Vector3 point) => Project(ToRoom(point));

    public static SKPoint Project(Vector3 room) => new((room.X - room.Y) * Side, (-(room.X + room.Y) * Back) - (room.Z * Up));

    /// <summary>For drawings on a face, whose y points down from its corner.</summary>
    public SKMatrix ToFace(Vector3 corner, Vector3 right, Vector3 down)
    {
        var (at, x, y) = (ToScreen(corner), ToScreen(corner + right), ToScreen(corner + down));
        return new(x.X - at.X, y.X - at.X, at.X, x.Y - at.Y, y.Y - at.Y, at.Y, 0, 0, 1);
    }

    public Light LightOf(string face) =>
        face switch
        {
            "front" => IsTurned ? Light.Left : Light.Right,
            "left" => Light.Left,
            "right" => Light.Right,
            _ => Light.Top,
        };
}
