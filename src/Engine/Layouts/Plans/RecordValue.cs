namespace Veltrane.Engine;

/// <summary>A class or struct of named values; every tree gets its own.</summary>
sealed class RecordValue(ClassSchema schema) : ValuePlan
{
    public FieldPlans Fields { get; } = new();

    public override object? Make(in MadeTree made)
    {
        var record = schema.Create();
        Fields.Fill(record, made);
        return record;
    }
}
