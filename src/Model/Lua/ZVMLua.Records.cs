namespace Veltrane.Model;

// Reads records over what they hold already: a missing column, record or list leaves all as it is.
public sealed partial class ZVMLua
{
    internal bool HasTable(string keyName) => OpenTable(keyName) && CloseTable();

    /// <summary>
    /// Opens the rows of a list one after the other; each is closed when the next is asked for. No list: no rows.
    /// </summary>
    internal IEnumerable<int> OpenRows(string keyName)
    {
        if (!OpenTable(keyName))
        {
            yield break;
        }

        foreach (var row in OpenRows())
        {
            yield return row;
        }

        CloseTable();
    }

    /// <summary>The rows of the open table.</summary>
    internal IEnumerable<int> OpenRows()
    {
        for (var row = 1; OpenTable(row); row++)
        {
            yield return row;
            CloseTable();
        }
    }

    internal bool Overlay<T>(string keyName, ref T value)
        where T : struct, Enum
    {
        if (!GetData(keyName, out T read))
        {
            return false;
        }

        value = read;
        return true;
    }

    internal void ReplaceList<T>(string keyName, ICollection<T> list)
    {
        if (!HasTable(keyName))
        {
            return;
        }

        list.Clear();
        if (list is ICollection<int> numbers)
        {
            GetData(keyName, numbers);
        }
        else
        {
            GetData(keyName, (ICollection<string>)list);
        }
    }

    internal void ReadRecord<T>(string keyName, T record)
        where T : ITableRecord<T>
    {
        if (!OpenTable(keyName))
        {
            return;
        }

        record.LoadFromLUA(this);
        CloseTable();
    }

    internal void ReadRecord<T>(string keyName, ref T? record)
        where T : class, ITableRecord<T>, new()
    {
        if (!OpenTable(keyName))
        {
            return;
        }

        (record ??= new()).LoadFromLUA(this);
        CloseTable();
    }

    /// <summary>Overlays the elements by position; those beyond the table's last stay.</summary>
    internal void ReadRecords<T>(string keyName, List<T> records)
        where T : ITableRecord<T>, new()
    {
        if (!OpenTable(keyName))
        {
            return;
        }

        for (var i = 1; OpenTable(i); i++)
        {
            if (records.Count < i)
            {
                records.Add(new());
            }

            records[i - 1].LoadFromLUA(this);
            CloseTable();
        }

        CloseTable();
    }

    /// <summary>New elements take the places of those held; those beyond the table's last stay.</summary>
    internal void ReadRecords<T>(string keyName, List<T> records, Func<ZVMLua, T> factory)
    {
        if (!OpenTable(keyName))
        {
            return;
        }

        for (var i = 1; OpenTable(i); i++)
        {
            if (records.Count < i)
            {
                records.Add(factory(this));
            }
            else
            {
                records[i - 1] = factory(this);
            }

            CloseTable();
        }

        CloseTable();
    }

    internal void ReplaceRecords<T>(string keyName, List<T> records)
        where T : ITableRecord<T>, new()
    {
        if (!HasTable(keyName))
        {
            return;
        }

        records.Clear();
        ReadRecords(keyName, records);
    }
}
