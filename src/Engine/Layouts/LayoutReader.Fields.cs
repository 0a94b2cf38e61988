namespace Veltrane.Engine;

sealed partial class LayoutReader
{
    const string LookAttribute = "Look";
    const StringSplitOptions Tidy = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;

    void ReadFields(MarkupElement element, ClassSchema schema, FieldPlans fields, in FieldContext context)
    {
        foreach (var attribute in WithLook(element, schema))
        {
            if (FindMember(schema, attribute.Name, element.File, attribute.Line) is >= 0 and var place)
            {
                ReadAttribute(attribute, schema, place, fields, context, element.File);
            }
        }

        foreach (var child in element.Children)
        {
            if (FindMember(schema, child.Name, element.File, child.Line) is >= 0 and var place)
            {
                ReadElement(child, schema, place, fields, context);
            }
        }
    }

    /// <summary>The values of the look that the element names come first, so that its own go over them.</summary>
    static IEnumerable<MarkupAttribute> WithLook(MarkupElement element, ClassSchema schema)
    {
        if (Styles.LooksOf(schema.Type) is not { } looks || element.Get(LookAttribute) is not { } name)
        {
            return element.Attributes;
        }

        if (!looks.TryGetValue(name, out var look))
        {
            element.Report($"{schema.Type.Name} has no look {name} (it has {string.Join(", ", looks.Keys)})");
        }

        return (look ?? [])
            .Select(value => new MarkupAttribute(value.Field, value.Value, element.Line))
            .Concat(element.Attributes.Where(static attribute => attribute.Name != LookAttribute));
    }

    static int FindMember(ClassSchema schema, string name, MarkupFile file, int line)
    {
        var place = schema.IndexOf(name);
        if (place < 0)
        {
            file.Report(line, $"{schema.Type.Name} has no field {name} (it has {schema.Names})");
        }
        else if (schema[place].Kind == ValueKind.None)
        {
            file.Report(
                line,
                $"{schema.Type.Name}.{name} cannot be written in a layout: {schema[place].Type.Name} is neither a value nor marked as record or asset"
            );
            return -1;
        }

        return place;
    }

    void ReadAttribute(
        MarkupAttribute attribute,
        ClassSchema schema,
        int place,
        FieldPlans fields,
        in FieldContext context,
        MarkupFile file
    )
    {
        var member = schema[place];
        if (member.Kind is ValueKind.Record or ValueKind.Listeners)
        {
            file.Report(attribute.Line, $"{member.Name} is written as an element of its own");
        }
        else if (ReadText(attribute.Value, member.Type, context, file, attribute.Line) is { } value)
        {
            fields.Set(place, member, member.IsShownText ? new ShownTextValue(attribute.Value) : value);
        }
    }

    /// <summary>A field as an element of its own: a record, a list of anything, a listener, or a long text.</summary>
    void ReadElement(MarkupElement element, ClassSchema schema, int place, FieldPlans fields, in FieldContext context)
    {
        var member = schema[place];
        if (member.Kind == ValueKind.Listeners)
        {
            fields.Add(member, ReadListener(element, member.Type, context));
        }
        else if (ReadNested(element, member.Type, context) is { } value)
        {
            fields.Set(place, member, value);
        }
    }

    ValuePlan? ReadNested(MarkupElement element, Type type, in FieldContext context)
    {
        switch (ValueKinds.Of(type))
        {
            case ValueKind.Record:
                var record = new RecordValue(ClassSchema.Of(type));
                ReadFields(element, ClassSchema.Of(type), record.Fields, context);
                return record;
            case ValueKind.List:
                var list = new ListValue(type);
                foreach (var child in element.Children)
                {
                    if (ReadNested(child, ValueKinds.EntryOf(type)!, context) is { } entry)
                    {
                        list.Entries.Add(entry);
                    }
                }

                return list;
            default:
                return ReadText(element.Text, type, context, element.File, element.Line);
        }
    }

    /// <summary>A value written in one piece; the entries of a list are parted by semicolons.</summary>
    ValuePlan? ReadText(string text, Type type, in FieldContext context, MarkupFile file, int line)
    {
        switch (ValueKinds.Of(type))
        {
            case ValueKind.Object or ValueKind.Component:
                return ReadReference(text, type, context, file, line);
            case ValueKind.Asset:
                return text.Length == 0 ? new ConstantValue(null) : ReadAsset(text, type, context.Scope, file, line);
            case ValueKind.List:
                return ReadList(text, type, context, file, line);
            default:
                if (TextValue.TryParse(type, text, out var value))
                {
                    return new ConstantValue(value);
                }

                file.Report(line, $"\"{text}\" is no {TextValue.Describe(type)}");
                return null;
        }
    }

    ListValue ReadList(string text, Type type, in FieldContext context, MarkupFile file, int line)
    {
        var list = new ListValue(type);
        var entryType = ValueKinds.EntryOf(type)!;
        foreach (var part in text.Split(';', Tidy))
        {
            if (part.EndsWith("/*", StringComparison.Ordinal))
            {
                ReadAllChildren(part[..^2], entryType, list, context, file, line);
            }
            else if (ReadText(part, entryType, context, file, line) is { } entry)
            {
                list.Entries.Add(entry);
            }
        }

        return list;
    }

    AssetValue ReadAsset(string text, Type type, LayoutScope scope, MarkupFile file, int line)
    {
        var (bundle, asset) = SplitAsset(text, scope);
        AssetSource.Check(bundle, asset, type, file, line);
        var value = new AssetValue(bundle, asset, type);
        needs.Assets.Add(value);
        return value;
    }

    static (string Bundle, string Asset) SplitAsset(string text, LayoutScope scope) => AssetSource.Split(text, scope.Bundle);
}
