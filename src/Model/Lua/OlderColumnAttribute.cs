namespace Veltrane.Model;

/// <summary>A column of older tables that fills the field too; the field's own column wins.</summary>
[AttributeUsage(AttributeTargets.Field, AllowMultiple = true)]
sealed class OlderColumnAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}
