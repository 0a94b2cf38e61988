namespace Veltrane.Client;

/// <summary>A key of the string table, and its weight among others.</summary>
public sealed record RandomTextInfo(string Text, float Prob);
