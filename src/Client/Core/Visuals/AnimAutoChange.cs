namespace Veltrane.Client;

/// <summary>What follows by itself when a movement has ended.</summary>
public readonly record struct AnimAutoChange(string m_AnimName, bool m_bLoop, float m_fAnimSpeed);
