namespace Veltrane.Client;

/// <summary>An effect that battles need often, and how many of it are made before one begins.</summary>
public sealed record ZVCEffectTemplet(string m_Name, int m_PoolCount);
