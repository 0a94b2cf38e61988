namespace Veltrane.Model.Tests;

/// <summary>Every whole number drawn is the same, and every other lies in the middle of its range.</summary>
sealed class FixedRandom(int roll) : Random
{
    public override int Next(int minValue, int maxValue) => roll;

    public override double NextDouble() => 0.5;
}
