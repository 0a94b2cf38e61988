namespace Veltrane.LocalServer;

/// <summary>A player's emoticons, and those of them that are at hand in a match. Everybody begins with these.</summary>
public sealed class OwnedEmoticons
{
    public HashSet<int> All { get; set; } = [1, 2, 3, 4, 5, 6, 7, 103, 104, 105, 106, 107, 108];

    public List<int> Moving { get; set; } = [103, 104, 105, 106];

    public List<int> Written { get; set; } = [1, 2, 3, 4];

    public EmoticonPresetData ToPreset() => new() { animationList = [.. Moving], textList = [.. Written] };
}
