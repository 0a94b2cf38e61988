namespace Veltrane.Engine;

/// <summary>The values of a component or record, filled in the order in which the class declares them.</summary>
sealed class FieldPlans
{
    readonly List<FieldPlan> values = [];
    readonly List<FieldPlan> listeners = [];

    public bool Has(int place)
    {
        var at = PlaceFor(place);
        return at < values.Count && values[at].Place == place;
    }

    /// <summary>A later value of the same field wins: embedded layouts are read before what their user writes over them.</summary>
    public void Set(int place, LayoutMember member, ValuePlan value)
    {
        var at = PlaceFor(place);
        var field = new FieldPlan(place, member, value);
        if (at < values.Count && values[at].Place == place)
        {
            values[at] = field;
        }
        else
        {
            values.Insert(at, field);
        }
    }

    public void Add(LayoutMember member, ListenerPlan listener) => listeners.Add(new FieldPlan(0, member, listener));

    public void Fill(object target, in MadeTree made)
    {
        foreach (var field in values)
        {
            try
            {
                field.Member.Set(target, field.Value.Make(made));
            }
            catch (Exception fault)
            {
                EngineLog.Exception(fault, $"{target}, {field.Member.Name}");
            }
        }

        // Listeners come last, so that filling in the values calls none of them.
        foreach (var field in listeners)
        {
            if (field.Value.Make(made) is LayoutListener call)
            {
                field.Member.GetListeners(target).AddAuthored(call);
            }
        }
    }

    int PlaceFor(int place)
    {
        var at = 0;
        while (at < values.Count && values[at].Place < place)
        {
            at++;
        }

        return at;
    }

    readonly record struct FieldPlan(int Place, LayoutMember Member, ValuePlan Value);
}
