namespace Veltrane.Engine;

/// <summary>So many particles at once, some seconds after the start of each pass.</summary>
public readonly record struct ParticleBurst(float Time, NumberRange Count);
