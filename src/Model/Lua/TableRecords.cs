/*
 * Brings target collections and nested records in line with a source, reusing target objects where
 * they exist. One overload pairs list elements by position, one handles an optional record, and
 * one refills a plain collection.
 */
namespace Veltrane.Model;

/// <summary>Copies the collections and optional parts of table records. Elements that are there already are kept and filled.</summary>
static class TableRecords
{
    public static void Copy<T>(List<T> source, List<T> target)
        where T : ICopiedRecord<T>, new()
    {
        for (var i = 0; i < source.Count; i++)
        {
            if (i == target.Count)
            {
                target.Add(new());
            }

            target[i].DeepCopyFromSource(source[i]);
        }

        // Copying 2 elements onto 5 removes the last 3; after growth there is nothing to remove.
        target.RemoveRange(source.Count, target.Count - source.Count);
    }

    public static void Copy<T>(T? source, ref T? target)
        where T : class, ICopiedRecord<T>, new()
    {
        if (source is null)
        {
            target = null;
        }
        else
        {
            (target ??= new()).DeepCopyFromSource(source);
        }
    }

    public static void Copy<T>(ICollection<T> source, ICollection<T> target)
    {
        // Source and target must be different collections, or clearing would empty both.
        target.Clear();
        foreach (var item in source)
        {
            target.Add(item);
        }
    }
}
