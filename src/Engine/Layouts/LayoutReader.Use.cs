namespace Veltrane.Engine;

/// <remarks>An embedded layout is read again into the tree of its user, who may then write over its values.</remarks>
sealed partial class LayoutReader
{
    ObjectPlan ReadUse(MarkupElement element, ObjectPlan? parent, LayoutScope scope, string name)
    {
        var embedded = ReadEmbedded(element, parent, scope);
        var plan = embedded ?? new ObjectPlan(name, parent) { InnerScope = scope };
        foreach (var attribute in element.Attributes)
        {
            if (!plan.Read(attribute, element) && attribute.Name != "layout" && embedded is not null)
            {
                SetParameter(plan, attribute, element, scope);
            }
        }

        scope.Add(plan);
        ReadContent(element, plan, scope);
        return plan;
    }

    ObjectPlan? ReadEmbedded(MarkupElement element, ObjectPlan? parent, LayoutScope scope)
    {
        var (bundle, asset) = SplitAsset(element.Require("layout"), scope);
        if (IsOpen(bundle, asset))
        {
            element.Report($"{bundle}@{asset} embeds itself");
        }
        else if (AssetSource.Load<Layout>(bundle, asset) is not { Source.Root: { } root } layout)
        {
            element.Report($"There is no layout {bundle}@{asset}");
        }
        else
        {
            var known = layout.Source.Mistakes.Count;
            needs.Embedded.Add(layout);
            var plan = ReadFile(layout, root, parent);
            if (layout.Source.Mistakes.Count > known)
            {
                layout.Source.LogMistakes();
            }

            return plan;
        }

        return null;
    }

    static bool IsOpen(string bundle, string name) =>
        open?.Exists(layout =>
            layout.Bundle.Equals(bundle, StringComparison.OrdinalIgnoreCase) && layout.Name.Equals(name, StringComparison.OrdinalIgnoreCase)
        )
        ?? false;

    /// <summary>Writes over an object inside the embedded layout: its place, components and children.</summary>
    void ReadChange(MarkupElement element, ObjectPlan plan, LayoutScope scope)
    {
        if (FindObject(element.Require("of"), plan, plan.InnerScope!, element) is { } target)
        {
            foreach (var attribute in element.Attributes)
            {
                if (!target.Read(attribute, element) && attribute.Name != "of")
                {
                    element.File.Report(attribute.Line, $"<Change> has no attribute {attribute.Name}");
                }
            }

            ReadContent(element, target, scope);
        }
    }

    /// <summary>An embedded layout's parameters are checked where it is read for itself.</summary>
    static void ReadParameters(MarkupElement root, ObjectPlan plan, LayoutScope scope, bool isEmbedded)
    {
        foreach (var element in root.Children)
        {
            if (element.Name != "Parameter")
            {
                continue;
            }

            var name = element.Require("name");
            var sets = element.Get("set", "");
            if (FindObject(element.Get("of", "#"), plan, scope, element) is not { } target)
            {
                continue;
            }

            if (name == "content")
            {
                plan.ContentHolder = target;
            }
            else if (isEmbedded || IsSettable(target, sets, element))
            {
                plan.Parameters.Add(new LayoutParameter(name, target, sets, element.Get("shows", false), scope));
            }

            element.ReportUnread();
        }
    }

    static bool IsSettable(ObjectPlan target, string sets, MarkupElement element)
    {
        var isKnown =
            ObjectPlan.Knows(sets)
            || target.Parameters.Exists(inner => inner.Name == sets)
            || (FindField(target, sets) is var (component, place) && component is not null && place >= 0);
        if (!isKnown)
        {
            element.Report($"set=\"{sets}\" is neither an attribute of {target.Name} nor a field such as Label.Text");
        }

        return isKnown;
    }

    void SetParameter(ObjectPlan plan, MarkupAttribute attribute, MarkupElement element, LayoutScope scope)
    {
        // A variant of a layout may give a parameter of the original another meaning.
        var last = plan.Parameters.FindLast(parameter => parameter.Name == attribute.Name);
        if (last is null)
        {
            var known = string.Join(", ", plan.Parameters.Select(static parameter => parameter.Name).Distinct());
            element.File.Report(
                attribute.Line,
                $"{plan.Name} has no parameter {attribute.Name}{(known.Length > 0 ? $" (it has {known})" : "")}"
            );
            return;
        }

        foreach (var parameter in plan.Parameters.FindAll(one => one.Name == attribute.Name && one.Scope == last.Scope))
        {
            Set(parameter, attribute, element, scope);
        }
    }

    void Set(LayoutParameter parameter, MarkupAttribute attribute, MarkupElement element, LayoutScope scope)
    {
        parameter.Target.IsActive |= parameter.Shows;
        if (parameter.Target.Read(attribute with { Name = parameter.Sets }, element))
        {
            return;
        }

        if (FindField(parameter.Target, parameter.Sets) is ({ } component, var place))
        {
            ReadAttribute(attribute, component.Schema, place, component.Fields, new FieldContext(parameter.Target, scope), element.File);
        }
        else
        {
            SetParameter(parameter.Target, attribute with { Name = parameter.Sets }, element, scope);
        }
    }

    /// <summary>The component and the place of the field in "Label.Text".</summary>
    static (ComponentPlan? Component, int Place) FindField(ObjectPlan target, string path)
    {
        var dot = path.IndexOf('.', StringComparison.Ordinal);
        foreach (var component in target.Components)
        {
            if (dot > 0 && component.IsCalled(path.AsSpan(0, dot)))
            {
                return (component, component.Schema.IndexOf(path[(dot + 1)..]));
            }
        }

        return (null, -1);
    }
}
