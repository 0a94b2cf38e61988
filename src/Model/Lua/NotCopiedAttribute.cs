namespace Veltrane.Model;

/// <summary>A copy keeps its own value.</summary>
[AttributeUsage(AttributeTargets.Field)]
sealed class NotCopiedAttribute : Attribute;
