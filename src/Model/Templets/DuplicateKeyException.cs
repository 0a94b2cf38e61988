namespace Veltrane.Model;

/// <summary>Two rows of a table have the same key.</summary>
public sealed class DuplicateKeyException(string message) : Exception(message);
