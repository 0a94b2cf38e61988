namespace Veltrane.Model;

/// <summary>A list, or all lists of a record, that a table gives anew, instead of overlaying the inherited elements one by one.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field)]
sealed class ReplacedAttribute : Attribute;
