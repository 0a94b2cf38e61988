/*
 * Turns an element of an animator file into a recipe for a state behaviour. Read looks up the
 * class and parses the attributes once, reporting mistakes there, and Make has the schema create
 * an object and sets the stored values on it, with no text left to parse.
 */
namespace Veltrane.Engine;

/// <summary>A behaviour as written in the file, to be made for each animator.</summary>
sealed class StateBehaviourPlan(ClassSchema schema, List<(LayoutMember Member, object Value)> values)
{
    /// <summary>Null, with a report, where there is no such class.</summary>
    public static StateBehaviourPlan? Read(MarkupElement element)
    {
        // The subclass test also turns away StateBehaviour itself and is what lets the cast in
        // Make succeed.
        if (ComponentTypes.FindClass(element.Name) is not { } type || !type.IsSubclassOf(typeof(StateBehaviour)))
        {
            element.Report($"<{element.Name}> is none of Key, Event, and no class of state behaviours");
            return null;
        }

        var schema = ClassSchema.Of(type);
        var values = new List<(LayoutMember, object)>();
        foreach (var attribute in element.Attributes)
        {
            var place = schema.IndexOf(attribute.Name);
            if (place >= 0 && TextValue.TryParse(schema[place].Type, attribute.Value, out var value))
            {
                values.Add((schema[place], value!));
            }
            else
            {
                // Unknown names and unreadable values both end here; the attribute is left out and
                // the plan is still made.
                element.File.Report(
                    attribute.Line,
                    $"{element.Name} has no field {attribute.Name} that \"{attribute.Value}\" fits (it has {schema.Names})"
                );
            }
        }

        return new StateBehaviourPlan(schema, values);
    }

    public StateBehaviour Make()
    {
        var behaviour = schema.Create();
        foreach (var (member, value) in values)
        {
            member.Set(behaviour, value);
        }

        return (StateBehaviour)behaviour;
    }
}
