namespace Veltrane.Model;

/// <summary>
/// Marks a partial class that tables write as a sub-table keyed by its public field names. Its reading and copying are
/// generated; a class that writes one of them itself finds the generated half in <c>LoadFields</c> or <c>CopyFields</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
sealed class TableRecordAttribute : Attribute;
