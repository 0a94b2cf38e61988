/*
 * Stands in for a unit where a test needs a chosen HP rate and wants to read the buffs it was
 * handed: AddBuffByID writes a line to Given and applies nothing.
 */
namespace Veltrane.Model.Tests;

/// <summary>A unit that only remembers what it was given.</summary>
sealed class TestUnit : ZVMUnit
{
    public float HPRate { get; init; } = 1;

    public List<string> Given { get; } = [];

    public override float GetHPRate() => HPRate;

    public override short AddBuffByID(
        short buffID,
        byte buffLevel,
        byte buffTimeLevel,
        short masterGameUnitUID,
        bool bUseMasterStat,
        bool bRangeSon,
        bool bStateEndRemove,
        byte overlapCount
    )
    {
        // Returning the requested ID reports the buff as added; the flags do not appear in the
        // line.
        Given.Add($"{buffID} level {buffLevel}/{buffTimeLevel} by {masterGameUnitUID} x{overlapCount}");
        return buffID;
    }
}
