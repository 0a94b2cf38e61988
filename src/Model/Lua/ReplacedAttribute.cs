namespace Veltrane.Model;

/// <summary>A list that a table gives anew, instead of overlaying the inherited elements one by one.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class ReplacedAttribute : Attribute;
