namespace Veltrane.Model;

/// <summary>A record that overlays itself with the columns of the open table: what the table does not name stays.</summary>
public interface ITableRecord<in TSelf> : ICopiedRecord<TSelf>
{
    bool LoadFromLUA(ZVMLua cZVMLua);
}
