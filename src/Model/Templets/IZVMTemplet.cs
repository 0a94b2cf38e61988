namespace Veltrane.Model;

/// <summary>One row of a data table.</summary>
public interface IZVMTemplet
{
    /// <summary>Unique within the record type.</summary>
    int Key { get; }

    /// <summary>Resolves what the row refers to in other tables; runs after every table is loaded.</summary>
    void Join() { }

    /// <summary>Checks the row against the rules and other tables, and reports problems instead of raising them.</summary>
    void Validate() { }
}
