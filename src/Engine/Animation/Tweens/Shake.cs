using System.Numerics;

namespace Veltrane.Engine;

/// <param name="Strength">How far it goes on each axis.</param>
/// <param name="Vibrato">How many times a second.</param>
/// <param name="Randomness">Degrees by which each swing may miss the opposite direction; 0 shakes along one line.</param>
/// <param name="FadesOut">Whether it calms down towards the end.</param>
public readonly record struct Shake(Vector3 Strength, int Vibrato = 10, float Randomness = 90, bool FadesOut = true)
{
    public Shake(float strength, int vibrato = 10, float randomness = 90, bool fadesOut = true)
        : this(new Vector3(strength, strength, 0), vibrato, randomness, fadesOut) { }
}
