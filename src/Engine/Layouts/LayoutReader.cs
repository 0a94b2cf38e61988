namespace Veltrane.Engine;

/// <summary>Turns a layout's elements into plans of objects, components and values, and reports what is wrong with them.</summary>
sealed partial class LayoutReader(LayoutNeeds needs)
{
    /// <summary>The layouts around the present place, also those that wait for another one to be loaded.</summary>
    [ThreadStatic]
    static List<Layout>? open;

    /// <summary>References may name what comes later in the file, so they are looked up at the end.</summary>
    readonly List<Action> references = [];

    /// <summary>A layout is being read, so one that is loaded now is part of it.</summary>
    public static bool IsEmbedding => open is { Count: > 0 };

    /// <param name="needs">Gets all that the layout names.</param>
    public static ObjectPlan Read(Layout layout, MarkupElement root, LayoutNeeds needs)
    {
        var reader = new LayoutReader(needs);
        var plan = reader.ReadFile(layout, root, null);
        for (var i = 0; i < reader.references.Count; i++)
        {
            reader.references[i]();
        }

        ReportMissing(plan);
        return plan;
    }

    /// <summary>A field declared as "= null!" has to be there; one that may be absent is nullable.</summary>
    static void ReportMissing(ObjectPlan plan)
    {
        foreach (var component in plan.Components)
        {
            foreach (var place in component.Schema.Required)
            {
                if (!component.Fields.Has(place))
                {
                    component.Source.Report($"{component.Schema.Type.Name} needs {component.Schema[place].Name}");
                }
            }
        }

        foreach (var child in plan.Children)
        {
            ReportMissing(child);
        }
    }

    ObjectPlan ReadFile(Layout layout, MarkupElement root, ObjectPlan? parent)
    {
        var scope = new LayoutScope(layout.Bundle);
        (open ??= []).Add(layout);
        try
        {
            var plan = ReadObject(root, parent, scope, layout.Name);

            // Where the original could not be read, the root's scope is still the layout's own.
            scope.Original = plan.InnerScope == scope ? null : plan.InnerScope;
            plan.InnerScope = scope;
            ReadParameters(root, plan, scope, isEmbedded: parent is not null);
            return plan;
        }
        finally
        {
            open.RemoveAt(open.Count - 1);
        }
    }

    ObjectPlan ReadObject(MarkupElement element, ObjectPlan? parent, LayoutScope scope, string name = "")
    {
        if (element.Name == "Use")
        {
            return ReadUse(element, parent, scope, name);
        }

        if (element.Name != "Object")
        {
            element.Report($"<{element.Name}> stands where an <Object> or a <Use> belongs");
        }

        var plan = new ObjectPlan(name, parent);
        foreach (var attribute in element.Attributes)
        {
            if (!plan.Read(attribute, element))
            {
                element.File.Report(attribute.Line, $"<Object> has no attribute {attribute.Name}");
            }
        }

        scope.Add(plan);
        ReadContent(element, plan, scope);
        return plan;
    }

    /// <summary>Children and components, in the order in which they stand.</summary>
    void ReadContent(MarkupElement element, ObjectPlan plan, LayoutScope scope)
    {
        foreach (var child in element.Children)
        {
            switch (child.Name)
            {
                case "Object" or "Use":
                    ReadObject(child, plan.ContentHolder, scope);
                    break;
                case "Change" when element.Name == "Use":
                    ReadChange(child, plan, scope);
                    break;
                case "Parameter":
                    // Parameters are read at the end, once all objects of the file are known.
                    break;
                default:
                    ReadComponent(child, plan, scope, mayExist: element.Name is "Use" or "Change");
                    break;
            }
        }
    }

    void ReadComponent(MarkupElement element, ObjectPlan plan, LayoutScope scope, bool mayExist)
    {
        if (ComponentTypes.Find(element.Name) is not { } type)
        {
            element.Report($"There is no component {element.Name}");
            return;
        }

        // Whoever embeds a layout changes one of its components by writing the class again. A derived class takes its place.
        var component = mayExist ? plan.Components.Find(known => type.IsAssignableTo(known.Schema.Type)) : null;
        component?.Become(type);
        if (component is null)
        {
            component = new ComponentPlan(ClassSchema.Of(type), plan, element);
            plan.Components.Add(component);
        }

        ReadFields(element, component.Schema, component.Fields, new FieldContext(plan, scope));
    }
}
