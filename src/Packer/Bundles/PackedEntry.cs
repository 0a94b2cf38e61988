namespace Veltrane.Packer;

/// <summary>A file of a bundle. The same digest promises the same bytes; they are made only where the bundle has to be written.</summary>
public sealed record PackedEntry(string Name, string Digest, Func<byte[]> Make);
