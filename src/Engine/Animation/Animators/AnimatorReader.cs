/*
 * Builds the AnimatorData of one file in two passes: states and parameters first, then the
 * transitions, which may name states written further down. A reader instance serves a single file
 * and gathers its results in lists. Mistakes do not stop the reading: the faulty key, state or
 * transition is reported and left out, the rest is kept, and Read logs the reports at the end.
 */
using System.Globalization;

namespace Veltrane.Engine;

/// <summary>
/// Reads an <c>&lt;Animator&gt;</c> file:
/// <code>
/// &lt;State name="INTRO" time="0.35" then="IDLE"&gt;
///   &lt;Key of="." alpha="0:0 0.35:1"/&gt; &lt;Key of="Panel" scale="0:0.8 0.35:1" ease="out-cubic"/&gt;
///   &lt;Event at="0" call="PlaySound" with="FX_UI_OPEN"/&gt;
/// &lt;/State&gt;
/// &lt;On when="Close" to="OUTRO"/&gt;
/// </code>
/// </summary>
sealed class AnimatorReader
{
    readonly string bundle;
    /// <summary>
    /// Names in order of first use; the place in this list is the layer's number.
    /// </summary>
    readonly List<string> layers = [];
    readonly List<AnimatorState> states = [];
    readonly List<AnimatorTransition> transitions = [];
    readonly List<(string, float)> parameters = [];

    AnimatorReader(string bundle) => this.bundle = bundle;

    public static AnimatorData? Read(AssetFile asset)
    {
        var file = MarkupFile.Parse(asset.Place, asset.Data);
        // Null when the markup has no root; the mistakes are logged in that case too.
        var data = file.Root is { } root ? new AnimatorReader(asset.Bundle).Read(root, asset.Name) : null;
        file.LogMistakes();
        return data;
    }

    AnimatorData Read(MarkupElement root, string name)
    {
        // Fetched before ReportUnread only to count as read: the data takes its name from the
        // asset.
        _ = root.Get("name");
        root.ReportUnread();
        foreach (var element in root.Children)
        {
            switch (element.Name)
            {
                case "State":
                    ReadState(element);
                    break;
                // Left for ReadWays, as its target state may not have been read yet.
                case "On":
                    break;
                case "Parameter":
                    parameters.Add((element.Require("name"), element.Get("value", 0f)));
                    element.ReportUnread();
                    break;
                default:
                    element.Report($"<{element.Name}> is none of State, On, Parameter");
                    break;
            }
        }

        ReadWays(root);
        return new AnimatorData(name, layers, states, [.. transitions], [.. parameters]);
    }

    void ReadState(MarkupElement element)
    {
        var tracks = new List<AnimationTrack>();
        var events = new List<AnimatorEvent>();
        var behaviours = new List<StateBehaviourPlan>();
        foreach (var child in element.Children)
        {
            switch (child.Name)
            {
                case "Key":
                    ReadKeys(child, tracks);
                    break;
                case "Event":
                    events.Add(new AnimatorEvent(child.Get("at", 0f), child.Require("call"), child.Get("with")));
                    child.ReportUnread();
                    break;
                default:
                    // Any other element is tried as a behaviour; null adds none.
                    if (StateBehaviourPlan.Read(child) is { } behaviour)
                    {
                        behaviours.Add(behaviour);
                    }

                    break;
            }
        }

        // Without a time the state lasts until its latest key: tracks that end at 0.35 and 0.5
        // give 0.5. DefaultIfEmpty keeps Max from throwing when there are no tracks.
        var length = element.Get("time", tracks.Select(static track => track.End).DefaultIfEmpty(0).Max());
        // A length of 0 or less becomes 1, because AnimatorLayer divides by it. Events are sorted
        // since the layer raises them in list order.
        var state = new AnimatorState
        {
            Name = element.Require("name"),
            Layer = LayerOf(element.Get("layer", "")),
            Length = length > 0 ? length : 1,
            Loops = element.Get("loop", false),
            Speed = element.Get("speed", 1f),
            Next = element.Get("then"),
            Tracks = [.. tracks],
            Events = [.. events.OrderBy(static call => call.Time)],
            Behaviours = [.. behaviours],
        };
        element.ReportUnread();
        // The first state of a name wins. A second one must not reach AnimatorData, whose
        // dictionary of names would throw on it.
        if (states.Exists(known => known.Name == state.Name))
        {
            element.Report($"There are two states {state.Name}");
            return;
        }

        states.Add(state);
    }

    /// <summary>
    /// Gives a known name its old number and a new one the next: states in layers A, B, A get 0, 1,
    /// 0.
    /// </summary>
    int LayerOf(string name)
    {
        var place = layers.IndexOf(name);
        if (place < 0)
        {
            place = layers.Count;
            layers.Add(name);
        }

        return place;
    }

    /// <summary>Reads the transitions. They name states, so all of these have to be known.</summary>
    void ReadWays(MarkupElement root)
    {
        foreach (var element in root.Children)
        {
            // An unknown "then" is only reported; the state stays, and its layer finds nothing to
            // follow it.
            if (element.Name == "State" && element.Get("then") is { } next)
            {
                CheckState(element, next);
            }

            if (element.Name != "On")
            {
                continue;
            }

            var way = new AnimatorTransition(element.Get("from"), element.Require("to"), ReadConditions(element));
            element.ReportUnread();
            // AnimatorLayer looks up the target without a null check, so a transition to an
            // unknown state must not get into the list. A missing "from" stands for every state of
            // the target's layer.
            if (CheckState(element, way.To) && (way.From is null || CheckState(element, way.From)))
            {
                transitions.Add(way);
            }
        }
    }

    bool CheckState(MarkupElement element, string name)
    {
        var known = states.Exists(state => state.Name == name);
        if (!known)
        {
            element.Report($"There is no state {name}");
        }

        return known;
    }

    static AnimatorCondition[] ReadConditions(MarkupElement element)
    {
        var conditions = new List<AnimatorCondition>();
        // Spaces separate conditions that must all hold, as in "Grade=2 Open=true", so a single
        // condition cannot contain one.
        foreach (var part in element.Require("when").Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (AnimatorCondition.Parse(part) is { } condition)
            {
                conditions.Add(condition);
            }
            else
            {
                element.Report($"when=\"{part}\" compares with a number, true or false");
            }
        }

        return [.. conditions];
    }

    /// <summary>
    /// Makes one track for each animated attribute; all of them share the element's path and ease.
    /// </summary>
    void ReadKeys(MarkupElement element, List<AnimationTrack> tracks)
    {
        var path = element.Get("of", ".");
        var easeName = element.Get("ease", "linear");
        // An unknown ease is reported, but the tracks are still made.
        if (!Eases.TryParse(easeName, out var ease))
        {
            element.Report(
                $"ease=\"{easeName}\" is none of linear, in-sine, out-sine, in-out-sine and so on with quad, cubic, quart, quint, expo, circ, elastic, back, bounce"
            );
        }

        foreach (var attribute in element.Attributes)
        {
            // These two describe the element itself and are no properties.
            if (attribute.Name is "of" or "ease")
            {
                continue;
            }

            if (AnimatedProperties.ShapeOf(attribute.Name) is not { } shape)
            {
                element.File.Report(
                    attribute.Line,
                    $"{attribute.Name} cannot be animated; there are {AnimatedProperties.Names}, and Class.Field of a component"
                );
            }
            else if (ReadTrack(element.File, attribute, shape) is { Length: > 0 } keys)
            {
                // "." becomes the empty path, which AnimatorBindings resolves to the animator's
                // own object. Tracks without keys never get here, since AnimationTrack reads its
                // last key for End.
                tracks.Add(new AnimationTrack(path == "." ? "" : path, attribute.Name, shape, ease, keys));
            }
        }
    }

    (float, AnimatedValue)[] ReadTrack(MarkupFile file, MarkupAttribute attribute, AnimatedShape shape)
    {
        var keys = new List<(float Time, AnimatedValue Value)>();
        foreach (var part in attribute.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            // The first colon ends the time: "0.35:0.8" is the value 0.8 at 0.35 seconds. The
            // value is parsed only once the time is readable, so a part with a bad time loads no
            // picture.
            var colon = part.IndexOf(':', StringComparison.Ordinal);
            if (
                colon > 0
                && float.TryParse(part[..colon], NumberStyles.Float, CultureInfo.InvariantCulture, out var time)
                && AnimatedText.Parse(part[(colon + 1)..], shape, bundle, file, attribute.Line) is { } value
            )
            {
                keys.Add((time, value));
            }
            else
            {
                file.Report(attribute.Line, $"{attribute.Name}: \"{part}\" is no time:value");
            }
        }

        // Evaluate walks the keys in rising time, whatever order they were written in. The sort is
        // stable: "0.2:0 0.2:1" keeps its order and jumps to 1 at 0.2.
        return [.. keys.OrderBy(static key => key.Time)];
    }
}
