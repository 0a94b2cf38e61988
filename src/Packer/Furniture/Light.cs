namespace Veltrane.Packer;

/// <summary>The light that a face gets, by where it looks.</summary>
enum Light
{
    Top,
    Right,
    Left,
    Below,

    /// <summary>A drawing that faces the viewer has its light in its colours.</summary>
    Own,
}
