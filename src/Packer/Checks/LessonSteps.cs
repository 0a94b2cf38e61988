using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>What a lesson points at, and who speaks in it. A step without its target would be passed over, and its words with it.</summary>
static partial class LessonSteps
{
    public static IEnumerable<(string Text, string Message)> Missing(ScriptRow row, CheckedContent content)
    {
        if (row.Columns.GetValueOrDefault("StringValue") is not { Length: > 0 } text)
        {
            yield break;
        }

        switch (row.Columns.GetValueOrDefault("EventType"))
        {
            case "HIGHLIGHT_UI"
            or "TUTORIAL_TOUCH_UI" when Array.Find(text.Split('/'), name => !content.ObjectNames.Contains(name)) is { } name:
                yield return (text, $"No layout has an object {name}");
                break;
            case "MESSAGE_BOX" or "TUTORIAL_SET_TALKER" when !content.Has(text):
                yield return (text, $"There is no portrait {text}");
                break;
        }
    }

    /// <summary>The names of all objects in all layouts. A layout's root is named after its file.</summary>
    public static HashSet<string> NamesIn(IEnumerable<SourceFile> files) =>
        [
            .. files
                .Where(static file => file is { Extension: ".xml", Derived: null })
                .SelectMany(static file =>
                    ObjectName().Matches(file.ReadText()).Select(static name => name.Groups[1].Value).Prepend(file.Name)
                ),
        ];

    [GeneratedRegex(@"\sname=""([^""]+)""")]
    private static partial Regex ObjectName();
}
