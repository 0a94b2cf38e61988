namespace Veltrane.Engine;

/// <summary>
/// Marks a class or struct of named values that layouts may write into a component's field. Every copy of the component gets
/// records of its own.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Struct)]
public sealed class LayoutRecordAttribute : Attribute;
