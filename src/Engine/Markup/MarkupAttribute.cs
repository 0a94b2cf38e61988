namespace Veltrane.Engine;

public readonly record struct MarkupAttribute(string Name, string Value, int Line);
