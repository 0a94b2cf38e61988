namespace Veltrane.Engine;

/// <summary>A value that a shader takes, with what it is where nobody set it.</summary>
public sealed record ShaderProperty(string Name, PropertyType Type, PropertyValue Default);
