namespace Veltrane.Engine;

/// <remarks>
/// "#Name" is the nearest object of that name, "#Name/Child" one below it, "#" the own object. A field that wants a component gets
/// the first fitting one there.
/// </remarks>
sealed partial class LayoutReader
{
    ValuePlan? ReadReference(string text, Type type, FieldContext context, MarkupFile file, int line)
    {
        if (text.Length == 0)
        {
            return new ConstantValue(null);
        }

        if (text[0] != '#')
        {
            if (text.Contains('@', StringComparison.Ordinal))
            {
                var (bundle, asset) = SplitAsset(text, context.Scope);
                AssetSource.Check(bundle, asset, typeof(Layout), file, line);
                needs.Templates.Add(new TemplateValue(bundle, asset, type));
                return needs.Templates[^1];
            }

            file.Report(line, $"\"{text}\" is no reference such as #Name or bundle@ASSET");
            return null;
        }

        var reference = new ReferenceValue();
        references.Add(() =>
        {
            if (FindObject(text, context.From, context.Scope, file, line) is { } found)
            {
                Bind(reference, found, type, text, file, line);
            }
        });
        return reference;
    }

    void ReadAllChildren(string text, Type type, ListValue list, FieldContext context, MarkupFile file, int line) =>
        references.Add(() =>
        {
            foreach (var child in FindObject(text, context.From, context.Scope, file, line)?.Children ?? [])
            {
                if (type == typeof(SceneObject) || child.Components.Exists(component => type.IsAssignableFrom(component.Schema.Type)))
                {
                    var reference = new ReferenceValue();
                    Bind(reference, child, type, text, file, line);
                    list.Entries.Add(reference);
                }
            }
        });

    static void Bind(ReferenceValue reference, ObjectPlan found, Type type, string text, MarkupFile file, int line)
    {
        if (type == typeof(SceneObject))
        {
            reference.Object = found;
            return;
        }

        reference.Component = found.Components.Find(component => type.IsAssignableFrom(component.Schema.Type));
        if (reference.Component is null)
        {
            file.Report(line, $"{text} has no {type.Name}");
        }
    }

    static ObjectPlan? FindObject(string text, ObjectPlan from, LayoutScope scope, MarkupElement element) =>
        FindObject(text, from, scope, element.File, element.Line);

    static ObjectPlan? FindObject(string text, ObjectPlan from, LayoutScope scope, MarkupFile file, int line)
    {
        var names = text.TrimStart('#').Split('/');
        var found = from;
        if (names[0].Length > 0)
        {
            var near = scope.Find(names[0], from);
            if (near.Count != 1)
            {
                file.Report(
                    line,
                    near.Count == 0
                        ? $"There is no object {text}"
                        : $"{near.Count} objects are called {names[0]} here: give a path such as #Parent/{names[0]}"
                );
                return null;
            }

            found = near[0];
        }

        foreach (var name in names.AsSpan(1))
        {
            found = found?.Children.Find(child => child.Name == name);
        }

        if (found is null)
        {
            file.Report(line, $"There is no object {text}");
        }

        return found;
    }
}
