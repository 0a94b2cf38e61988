/*
 * Makes the copy in two passes that share one map from sources to their counterparts. MakeObject
 * first builds the objects and components and records the pairs. Only then does Fill write the
 * members, so that a reference to something later in the tree already finds its copy. Records and
 * lists are copied in depth, while plain values and assets are shared with the source.
 */
using System.Collections;

namespace Veltrane.Engine;

/// <summary>
/// Copies a live tree with everything that a layout can hold. References within the tree lead to the copies, those to the outside
/// stay; callbacks and listeners that code added are not taken along.
/// </summary>
sealed class TreeCopy
{
    readonly Dictionary<EngineObject, EngineObject> copies = [];
    readonly List<(Component Source, Component Copy)> components = [];

    public static SceneObject Make(SceneObject source, SceneObject? parent)
    {
        var copy = new TreeCopy();
        var root = copy.MakeObject(source, SceneObject.Hold(source.Name, parent));
        foreach (var (from, to) in copy.components)
        {
            copy.Fill(ClassSchema.Of(from.GetType()), from, to);
        }

        // Comes after the last Fill, so that the tree is not released half filled.
        root.Release();
        return root;
    }

    /// <summary>The counterpart of an object or component of the tree; others stand for themselves.</summary>
    public EngineObject? Remap(EngineObject? reference) =>
        reference is not null && copies.TryGetValue(reference, out var copy) ? copy : reference;

    SceneObject MakeObject(SceneObject source, SceneObject copy)
    {
        copies.Add(source, copy);
        copy.TakeOver(source);
        foreach (var component in source.Components)
        {
            var counterpart = copy.Attach((Component)Activator.CreateInstance(component.GetType())!);
            copies.Add(component, counterpart);
            components.Add((component, counterpart));
        }

        foreach (var child in source.Children)
        {
            MakeObject(child, new SceneObject(child.Name, copy));
        }

        return copy;
    }

    /// <summary>
    /// Serves components and, through CopyRecord, the records inside them. The catch stands inside
    /// the loop, so a member that throws is logged and the ones after it are still copied.
    /// </summary>
    void Fill(ClassSchema schema, object source, object copy)
    {
        foreach (var member in schema.Members)
        {
            try
            {
                if (member.Kind == ValueKind.Listeners)
                {
                    CopyListeners(member, source, copy);
                }
                else
                {
                    member.Set(copy, CopyOf(member.Get(source), member.Kind));
                }
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, $"Copy of {source}, {member.Name}");
            }
        }
    }

    object? CopyOf(object? value, ValueKind kind) =>
        value is null
            ? null
            : kind switch
            {
                ValueKind.Object or ValueKind.Component => Remap(value as EngineObject),
                ValueKind.Record => CopyRecord(value),
                ValueKind.List => CopyList((IList)value),
                _ => value,
            };

    object CopyRecord(object record)
    {
        var schema = ClassSchema.Of(record.GetType());
        var copy = schema.Create();
        Fill(schema, record, copy);
        return copy;
    }

    IList CopyList(IList list)
    {
        // Worked out once from the entry type: a list of SceneObject has its entries remapped, an
        // array of numbers takes them over as they are.
        var kind = ValueKinds.Of(ValueKinds.EntryOf(list.GetType())!);
        var copy = ListValue.Create(list.GetType(), list.Count);
        for (var i = 0; i < list.Count; i++)
        {
            ListValue.Put(copy, i, CopyOf(list[i], kind));
        }

        return copy;
    }

    void CopyListeners(LayoutMember member, object source, object copy)
    {
        // Adds to the copy's own list instead of setting the source's there, which both would then
        // share.
        foreach (var listener in (member.Get(source) as IListenerList)?.Authored ?? [])
        {
            member.GetListeners(copy).AddAuthored(listener.Remapped(this));
        }
    }
}
