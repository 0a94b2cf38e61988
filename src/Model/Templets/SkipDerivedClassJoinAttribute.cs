namespace Veltrane.Model;

/// <summary>Keeps a record class out of the passes over all containers: its rows are joined with their base class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SkipDerivedClassJoinAttribute : Attribute;
