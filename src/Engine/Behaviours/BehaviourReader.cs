/*
 * Turns the markup of a behaviour file into a BehaviourData: a table of variables and a tree of
 * plans. The static Read notes the file as open and hands the root to an instance, which reads the
 * variables first and then goes down through the tasks with ReadTask and ReadField. ReadUse loads
 * another file and takes over its plan and variables. Mistakes are reported with their lines; a
 * wrong field is left out, but a task that can't be read takes down all groups around it.
 */
namespace Veltrane.Engine;

/// <summary>
/// Reads a <c>&lt;Behaviour&gt;</c> file: variables, then one task. Tasks and kinds of variables are classes, and a task's attributes
/// are its fields; "#Friend" ties a field to the variable of that name. <c>Use</c> stands for all tasks of another file of the bundle.
/// <code>
/// &lt;Variable name="Friend" type="SharedObject"/&gt;
/// &lt;Selector&gt;
///   &lt;Sequence&gt; &lt;Find Who="#Friend"/&gt; &lt;Greet/&gt; &lt;/Sequence&gt;
///   &lt;Use behaviour="MEALS"/&gt;
///   &lt;Random&gt; &lt;Walk Steps="6"/&gt; &lt;Wait Seconds="2"/&gt; &lt;/Random&gt;
/// &lt;/Selector&gt;
/// </code>
/// </summary>
sealed class BehaviourReader(string bundle)
{
    /// <summary>The files that are being read: the first, the one that it uses, and so on.</summary>
    [ThreadStatic]
    static List<(string Bundle, string Name)>? open;

    /// <summary>
    /// Names match with their case. ReadUse adds to this while tasks are being read.
    /// </summary>
    readonly Dictionary<string, (Type Type, string? Value)> variables = [];

    public static BehaviourData? Read(AssetFile asset)
    {
        var file = MarkupFile.Parse(asset.Place, asset.Data);
        (open ??= []).Add((asset.Bundle, asset.Name));
        // The entry must go even when reading throws, or this thread would later take the file for
        // one that uses itself.
        try
        {
            return file.Root is { } root ? new BehaviourReader(asset.Bundle).Read(root, asset.Name) : null;
        }
        finally
        {
            open.RemoveAt(open.Count - 1);
            file.LogMistakes();
        }
    }

    BehaviourData? Read(MarkupElement root, string name)
    {
        root.ReportUnread();
        var tasks = root.Children.Where(static element => element.Name != "Variable").ToList();
        // Variables come before any task, so a field may name one that is declared further down.
        foreach (var element in root.Children.Except(tasks))
        {
            ReadVariable(element);
        }

        if (tasks.Count != 1)
        {
            root.Report($"<{root.Name}> has one task, and further ones within it; here stand {tasks.Count}");
        }

        // Only the first task is read, however many stand there. The list of variables is built
        // after it, and so includes those that a Use brought in.
        return tasks.Select(ReadTask).FirstOrDefault() is { } plan
            ? new BehaviourData(name, [.. variables.Select(static pair => (pair.Key, pair.Value.Type, pair.Value.Value))], plan)
            : null;
    }

    void ReadVariable(MarkupElement element)
    {
        var (name, kind, value) = (element.Require("name"), element.Require("type"), element.Get("value"));
        element.ReportUnread();
        // Both names are tried: Object finds no variable class of its own, then SharedObject does.
        if (FindClass<SharedVariable>(kind, $"Shared{kind}") is not { } type)
        {
            element.Report($"There is no kind of variable {kind}");
        }
        else if (!variables.TryAdd(name, (type, value)))
        {
            element.Report($"There are two variables {name}");
        }
        else if (value is not null)
        {
            // A bad value is only reported; the variable stays declared.
            Check(type, value, element, element.Line);
        }
    }

    /// <summary>Variables of the same name are one variable.</summary>
    BehaviourPlan? ReadUse(MarkupElement element)
    {
        var name = element.Require("behaviour");
        element.ReportUnread();
        // Must come before loading. If A uses B and B uses A, both are open when B asks for A, and
        // loading A again would never come to an end.
        if (IsOpen(name))
        {
            element.Report($"{name} uses itself");
            return null;
        }

        if (AssetSource.Load<BehaviourData>(bundle, name) is not { } used)
        {
            element.Report($"There is no behaviour {name}");
            return null;
        }

        foreach (var (variable, type, value) in used.Variables)
        {
            // What is declared already keeps its type and value, so a file can override the
            // variables of one that it uses. Tasks further down can name the added ones, but those
            // above the Use can't.
            variables.TryAdd(variable, (type, value));
        }

        return used.Root;
    }

    bool IsOpen(string name) =>
        open!.Exists(file =>
            file.Bundle.Equals(bundle, StringComparison.OrdinalIgnoreCase) && file.Name.Equals(name, StringComparison.OrdinalIgnoreCase)
        );

    BehaviourPlan? ReadTask(MarkupElement element)
    {
        if (element.Name == "Use")
        {
            return ReadUse(element);
        }

        if (FindClass<BehaviourTask>(element.Name, $"{element.Name}Task") is not { } type)
        {
            element.Report($"There is no task {element.Name}");
            return null;
        }

        var schema = ClassSchema.Of(type);
        var plan = new BehaviourPlan(schema);
        foreach (var attribute in element.Attributes)
        {
            ReadField(attribute, schema, plan, element);
        }

        // Tasks that could not be read are dropped here, which the comparison of counts at the end
        // notices: three elements with one unknown leave two plans, and the group gives null.
        plan.Tasks.AddRange(element.Children.Select(ReadTask).OfType<BehaviourPlan>());
        var isGroup = type.IsSubclassOf(typeof(BehaviourGroup));
        // These are reports only; they don't make the plan null.
        if (isGroup ? element.Children.Count == 0 : element.Children.Count > 0)
        {
            element.Report($"<{element.Name}> {(isGroup ? "needs tasks within it" : "has no tasks within it")}");
        }
        else if (type == typeof(InvertTask) && element.Children.Count > 1)
        {
            element.Report($"<{element.Name}> turns round what one task says");
        }

        // A group that lacks one of its tasks would do the wrong thing, so it is left out as a whole.
        return plan.Tasks.Count == element.Children.Count ? plan : null;
    }

    void ReadField(MarkupAttribute attribute, ClassSchema schema, BehaviourPlan plan, MarkupElement element)
    {
        var place = schema.IndexOf(attribute.Name);
        if (place < 0)
        {
            element.File.Report(attribute.Line, $"{schema.Type.Name} has no field {attribute.Name} (it has {schema.Names})");
            return;
        }

        var (member, text) = (schema[place], attribute.Value);
        // Plain fields are parsed once, here, and the plan keeps the value. Fields of a variable
        // kind take either a text of their own or, after #, the name of a variable.
        if (!member.Type.IsSubclassOf(typeof(SharedVariable)))
        {
            if (TextValue.TryParse(member.Type, text, out var value))
            {
                plan.Set(member, value);
            }
            else
            {
                element.File.Report(attribute.Line, $"\"{text}\" is no {TextValue.Describe(member.Type)}");
            }
        }
        else if (!text.StartsWith('#'))
        {
            Check(member.Type, text, element, attribute.Line);
            // The text is kept and not the parsed variable, because each task that is made needs
            // its own.
            plan.SetOwn(member, text);
        }
        else if (variables.GetValueOrDefault(text[1..]).Type is { } type && type.IsAssignableTo(member.Type))
        {
            // The variable's type must be the field's or derived from it, or setting the field
            // would fail when tasks are made.
            plan.Link(member, text[1..]);
        }
        else
        {
            // An unknown name gives a default pair without a type, so it ends here just like a
            // variable of the wrong kind.
            element.File.Report(attribute.Line, $"There is no variable {text[1..]} that is a {member.Type.Name}");
        }
    }

    static void Check(Type kind, string text, MarkupElement element, int line)
    {
        // Parses into a variable that is thrown away, just to report the line. Making the real
        // ones later ignores what TryParse says.
        if (!((SharedVariable)Activator.CreateInstance(kind)!).TryParse(text))
        {
            element.File.Report(line, $"\"{text}\" is no value of a {kind.Name}");
        }
    }

    static Type? FindClass<T>(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
        {
            // A class of that name from another family is passed over and the next name tried. T
            // itself doesn't count, only what derives from it.
            if (ComponentTypes.FindClass(name) is { } type && type.IsSubclassOf(typeof(T)))
            {
                return type;
            }
        }

        return null;
    }
}
