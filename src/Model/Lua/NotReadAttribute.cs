namespace Veltrane.Model;

/// <summary>The field is not a plain column: the record works it out, or reads it by hand.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class NotReadAttribute : Attribute;
