namespace Veltrane.Engine;

/// <summary>Derived files of a bundle, which may have others too.</summary>
/// <param name="Digest">Of all that they are made of.</param>
public sealed record DerivedBundle(string Name, string Digest, Func<IEnumerable<DerivedFile>> Files);
