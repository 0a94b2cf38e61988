/*
 * Checks the range from which a random stat is rolled. A row gives its stat either as values or as
 * factors, and the public Validate picks the one to check and hands it to the private overload.
 * Faults are collected through Report, so one range can bring several messages.
 */
namespace Veltrane.Model;

public sealed partial class ZVMCommandModuleRandomStatTemplet
{
    public void Validate()
    {
        // Values go first: when they are complete, the factors are not looked at.
        if (values.IsComplete)
        {
            Validate(values, "StatValue", $"minStatValue:{values.Min} minStatValue:{values.Min} maxStatValue:{values.Max}");
        }
        else if (factors.IsComplete)
        {
            Validate(factors, "StatFactor", $"minStatValue:{values.Min} minStatFactor:{factors.Min} maxStatFactor:{factors.Max}");
        }
        else
        {
            Report($"neither a value nor a factor. values:{values} factors:{factors}");
        }
    }

    /// <summary>Reports impossible ranges. Only the stat that reduces healing may be negative.</summary>
    void Validate(StepRange range, string name, string bounds)
    {
        var mayBeNegative = statType == ZVM_STAT_TYPE.NST_HEAL_REDUCE_RATE;
        if (!mayBeNegative && (range.Min < 0 || range.Max < 0))
        {
            Report($"a negative stat. {bounds}");
        }

        if (range.Min > range.Max)
        {
            Report($"upside down. min{name}:{range.Min} max{name}:{range.Max}");
        }
        else if (range.Min == range.Max)
        {
            // Rebuilds the column name for the message: StatValue becomes statValueControl.
            Report($"a step within a single number. {char.ToLowerInvariant(name[0])}{name[1..]}Control:{range.Step}");
        }

        // For a wholly negative range the step is measured against the size of the upper end: from
        // -10 to -2 the room is 2, so a step of 3 is reported.
        var room = mayBeNegative && range is { Min: < 0, Max: < 0 } ? -range.Max : range.Max;
        if (range.Step > room)
        {
            Report($"the step is too large. max{name}:{range.Max} < {char.ToLowerInvariant(name[0])}{name[1..]}Control:{range.Step}.");
        }
    }

    void Report(string message) => ZVMTempletError.Add($"[ZVMCommandModuleRandomStatTemplet:{statGroupId}] {message}");
}
