namespace Veltrane.Model;

/// <summary>Marks a static method that empties what its class keeps of the tables. <see cref="GameTables.Drop"/> calls them all.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class DropsTablesAttribute : Attribute;
