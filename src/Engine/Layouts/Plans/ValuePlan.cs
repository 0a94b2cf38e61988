namespace Veltrane.Engine;

/// <summary>What a layout writes into a field; made anew for every tree where it is not shared.</summary>
abstract class ValuePlan
{
    public abstract object? Make(in MadeTree made);
}
