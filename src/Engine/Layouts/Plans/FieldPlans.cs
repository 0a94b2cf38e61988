namespace Veltrane.Engine;

/// <summary>The values of a component or record, filled in the order in which the class declares them.</summary>
sealed class FieldPlans
{
    readonly SortedList<int, (LayoutMember Member, ValuePlan Value)> values = [];
    readonly List<(LayoutMember Member, ListenerPlan Listener)> listeners = [];

    /// <summary>A later value of the same field wins: embedded layouts are read before what their user writes over them.</summary>
    public void Set(int place, LayoutMember member, ValuePlan value) => values[place] = (member, value);

    public void Add(LayoutMember member, ListenerPlan listener) => listeners.Add((member, listener));

    public void Fill(object target, in MadeTree made)
    {
        foreach (var (member, value) in values.Values)
        {
            try
            {
                member.Set(target, value.Make(made));
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, $"{target}, {member.Name}");
            }
        }

        // Last, so that filling the values calls nobody.
        foreach (var (member, listener) in listeners)
        {
            if (listener.Make(made) is { } call)
            {
                member.GetListeners(target).AddAuthored(call);
            }
        }
    }
}
