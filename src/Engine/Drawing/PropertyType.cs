namespace Veltrane.Engine;

/// <summary>What a shader property holds. A keyword is a switch: 0 or 1.</summary>
public enum PropertyType
{
    Float,
    Range,
    Vector,
    Color,
    Texture,
    Keyword,
}
