namespace Veltrane.Engine;

/// <summary>The object from which references in a value are looked up, and the names it may use.</summary>
readonly record struct FieldContext(ObjectPlan From, LayoutScope Scope);
