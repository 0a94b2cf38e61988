/*
 * Finds content tags that tables or code ask for but no edition hands out. Note gathers tags from
 * each table, and NoteCode does the same for the sources; both fill the shared asked and served.
 * Check then compares the two and excuses what the reasons file explains. It has to come after the
 * last Note, or a tag served by a later table would be reported.
 */
using System.Collections.Concurrent;
using System.Text.RegularExpressions;

namespace Veltrane.Packer;

/// <summary>
/// What tables and code keep behind a tag is not there until a server hands the tag out, and nobody says a word. Where no edition ever has it,
/// a player misses something, or it is closed for a reason: ClosedTags.tsv has those.
/// </summary>
public sealed partial class AskedTags
{
    const string ReasonsFile = "ClosedTags.tsv";

    /// <summary>
    /// TryAdd keeps the first place where a tag was seen, so a finding names one place however
    /// often the tag is asked for.
    /// </summary>
    readonly ConcurrentDictionary<string, (string File, int Line)> asked = new(StringComparer.Ordinal);
    /// <summary>
    /// Used as a set: only the keys matter, and the value is always true.
    /// </summary>
    readonly ConcurrentDictionary<string, bool> served = new(StringComparer.Ordinal);

    /// <summary>Notes which tags the rows of a table ask for, or hand out.</summary>
    internal void Note(DataScript script)
    {
        foreach (var row in script.Rows)
        {
            foreach (var (column, tag) in row.Cells.Where(static cell => cell.Value.Length > 0))
            {
                if (script.Table == ZVMContentsVersionManager.FileName)
                {
                    // In this table every filled cell counts as served, whatever its column.
                    served[tag] = true;
                }
                else if (
                    column.EndsWith("OpenTag", StringComparison.Ordinal) || column.StartsWith("listContentsTag", StringComparison.Ordinal)
                )
                {
                    asked.TryAdd(tag, (script.File.FullPath, script.LineOf(row, tag)));
                }
                else if (
                    tag == nameof(STAGE_UNLOCK_REQ_TYPE.SURT_CONTENT_TAG)
                    && row.Columns.TryGetValue(column.Replace("ReqType", "ReqValueStr", StringComparison.Ordinal), out var wanted)
                )
                {
                    // The tag stands in a sibling column: where UnlockReqType holds
                    // SURT_CONTENT_TAG, the tag is read from UnlockReqValueStr. Without such a
                    // column nothing is noted.
                    asked.TryAdd(wanted, (script.File.FullPath, script.LineOf(row, wanted)));
                }
            }
        }
    }

    /// <param name="sourceFolder">Has the reasons, in the packer's part.</param>
    internal IEnumerable<Finding> Check(string sourceFolder, List<(string Path, string Text)> sources)
    {
        NoteCode(sources);
        var reasons = new Reasons(sourceFolder, ReasonsFile);
        // The query is lazy and runs as the list below is filled. Excuse is only asked about tags
        // that no edition serves.
        var missing = asked.Where(one => !served.ContainsKey(one.Key) && !reasons.Excuse(one.Key));
        return
        [
            .. missing.Select(static one => new Finding(
                one.Value.File,
                one.Value.Line,
                $"No edition has the tag {one.Key}, and {ReasonsFile} has no reason for it"
            )),
            .. reasons.Outdated(tag => served.ContainsKey(tag) ? $"Players have the tag {tag}" : $"Nobody asks for the tag {tag}"),
        ];
    }

    void NoteCode(List<(string Path, string Text)> sources)
    {
        // Gathered from all sources before any use is read, because a constant may be declared in
        // another file than the one that uses it. The lookup keeps every value of a name declared
        // twice.
        var constants = sources
            .SelectMany(static source => Constant().Matches(source.Text))
            .ToLookup(static constant => constant.Groups[1].Value, static constant => constant.Groups[2].Value);
        foreach (var (path, text) in sources)
        {
            foreach (var tag in ForEdition().Matches(text).SelectMany(static list => Tag().Matches(list.Groups[1].Value)))
            {
                served[tag.Value] = true;
            }

            foreach (Match use in Use().Matches(text))
            {
                var (tag, name) = (use.Groups["tag"], use.Groups["name"]);
                // A use gives either the tag itself or the name of a constant. A name that the
                // lookup does not know yields an empty sequence, so it is passed over.
                foreach (var one in tag.Success ? [tag.Value] : constants[name.Value])
                {
                    asked.TryAdd(one, (path, CodeCheck.LineAt(text, use.Index)));
                }
            }
        }
    }

    /// <summary>
    /// From string EventTag = "TAG_EVENT"; it takes EventTag as the name and TAG_EVENT as the
    /// value.
    /// </summary>
    [GeneratedRegex("""string (\w+) = "([A-Z][A-Z0-9_]+)";""")]
    private static partial Regex Constant();

    /// <summary>What a publisher's players get besides the tags of the table.</summary>
    [GeneratedRegex(@"\[\.\. Contents\.OpenTags, ([^\]]+)\]")]
    private static partial Regex ForEdition();

    /// <summary>
    /// Takes whole words in capitals, so of Contents.TAG_A only TAG_A is found.
    /// </summary>
    [GeneratedRegex(@"\b[A-Z][A-Z0-9_]+\b")]
    private static partial Regex Tag();

    /// <summary>
    /// Three forms are known: a member of a tag type outside nameof, a quoted text that begins with
    /// TAG_, and the argument of IsOpened or HasTag. Only the last can fill the name group, and
    /// only for an identifier that ends in Tag, TAG or tag.
    /// </summary>
    [GeneratedRegex(
        """
            (?<!nameof\()\b(?:SystemOpenTagType|DataFormatChangeTagType|CountryTagType)\.(?<tag>[A-Z][A-Z0-9_]+)
            |"(?<tag>TAG_[A-Z0-9_]+)"
            |Manager\.(?:IsOpened|HasTag)\((?:"(?<tag>\w+)"|(?:\w+\.)*(?<name>\w*(?:Tag|TAG|tag))\))
            """,
        RegexOptions.IgnorePatternWhitespace
    )]
    private static partial Regex Use();
}
