using System.Collections;

namespace Veltrane.Engine;

/// <summary>A list or array whose entries each have a plan of their own.</summary>
sealed class ListValue(Type type) : ValuePlan
{
    public List<ValuePlan> Entries { get; } = [];

    public override object? Make(in MadeTree made)
    {
        var list = Create(type, Entries.Count);
        for (var i = 0; i < Entries.Count; i++)
        {
            Put(list, i, Entries[i].Make(made));
        }

        return list;
    }

    /// <remarks>For a constructor with arguments, reflection would compile a method for each type of list.</remarks>
    public static IList Create(Type type, int count) =>
        type.IsArray ? Array.CreateInstance(type.GetElementType()!, count) : (IList)Activator.CreateInstance(type)!;

    /// <summary>Sets an array's entry, or adds the next one of a list.</summary>
    public static void Put(IList list, int index, object? entry)
    {
        if (list is Array)
        {
            list[index] = entry;
        }
        else
        {
            list.Add(entry);
        }
    }
}
