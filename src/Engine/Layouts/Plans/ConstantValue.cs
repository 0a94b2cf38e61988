/*
 * Hands every tree the same value, so objects are shared.
 */
namespace Veltrane.Engine;

sealed class ConstantValue(object? value) : ValuePlan
{
    public override object? Make(in MadeTree made) => value;
}
