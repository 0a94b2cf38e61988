namespace Veltrane.Engine;

public enum ImageType
{
    /// <summary>The whole picture, stretched.</summary>
    Plain,

    /// <summary>The sprite's borders keep their width; what lies between them stretches.</summary>
    Sliced,

    /// <summary>Repeated at its own size, borders included.</summary>
    Tiled,

    /// <summary>Only the part that <see cref="Image.FillAmount"/> says.</summary>
    Filled,
}
