/*
 * A variable that holds a list of strings, cut from text at the given separators or the default
 * ones. Empty parts are dropped, so "a, b" gives two entries.
 */
namespace Veltrane.Client;

public sealed class BTSharedStringList() : BTSharedZVCValue<List<string>>([])
{
    public static readonly char[] defaultSeperator = ['\n', ' ', '\t', ','];

    public static implicit operator BTSharedStringList(List<string> value) => new() { Value = value };

    public override bool TryParse(string text) => TryParse(text, defaultSeperator);

    public bool TryParse(string parameters, params char[] seperator)
    {
        Value = [.. parameters.Split(seperator, StringSplitOptions.RemoveEmptyEntries)];
        // Any text can be split, so parsing always succeeds.
        return true;
    }

    public override string ToString() => ZVCDebugUtil.ToDebugString(Value);
}
