using System.Numerics;

namespace Veltrane.Engine;

/// <summary>A value of any property type; single numbers stand in the vector's x.</summary>
public readonly record struct PropertyValue(Vector4 Vector, Texture? Texture = null);
