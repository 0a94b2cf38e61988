namespace Veltrane.Engine;

/// <summary>An asset that lies in no folder: it is made of other files when it is read.</summary>
/// <param name="Name">With its extension.</param>
public sealed record DerivedFile(string Name, Func<byte[]> Read);
