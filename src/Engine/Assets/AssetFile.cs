namespace Veltrane.Engine;

/// <summary>The bytes of an asset with the names it goes by. The place is what messages call it: a path, or an entry of a bundle.</summary>
public readonly record struct AssetFile(string Bundle, string Name, string Place, ReadOnlyMemory<byte> Data);
