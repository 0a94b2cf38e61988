namespace Veltrane.Model.Tests;

/// <summary>Every whole number drawn is the same, as far as its range goes, and every other lies in the middle.</summary>
sealed class FixedRandom(int roll) : Random
{
    public override int Next(int minValue, int maxValue) => Math.Max(minValue, Math.Min(roll, maxValue - 1));

    public override double NextDouble() => 0.5;
}
