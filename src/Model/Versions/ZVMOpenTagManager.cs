namespace Veltrane.Model;

/// <summary>
/// The feature switches that the server hands out at sign-in. They decide at the time of use whether an existing row
/// or feature is offered, and may change while the tables stay.
/// </summary>
public static class ZVMOpenTagManager
{
    static readonly string[] SystemOpenTag = Enum.GetNames<SystemOpenTagType>();
    static readonly HashSet<string> openTagSet = new(StringComparer.Ordinal);

    // In the order of registration; Drop forgets all of them at once.
    static readonly OrderedDictionary<string, Action?> recalculateActions = new(StringComparer.Ordinal);

    public static IReadOnlyCollection<string> Tags => openTagSet;

    public static int TagCount => openTagSet.Count;

    /// <summary>True when the tag is new.</summary>
    public static bool TryAddTag(string? tag) =>
        string.IsNullOrEmpty(tag) ? throw new ArgumentException($"[OpenTag] tag:{tag}") : openTagSet.Add(tag);

    public static void ClearOpenTag() => openTagSet.Clear();

    /// <summary>Replaces the tags by the server's list and rebuilds all that depends on them.</summary>
    public static void SetTagList(IReadOnlyList<string> openTagList)
    {
        openTagSet.Clear();
        foreach (var tag in openTagList)
        {
            TryAddTag(tag);
        }

        RecalculateTemplets();
    }

    /// <summary>Registers what to rebuild when the tags change. The first registration of a key stays.</summary>
    public static void AddRecalculateAction(string descKey, Action? action) => recalculateActions.TryAdd(descKey, action);

    public static void RecalculateTemplets()
    {
        foreach (var action in recalculateActions.Values)
        {
            action?.Invoke();
        }

        // Last, since the pools depend on what the actions have changed.
        ContractTempletLoader.RecalculatePools();
    }

    /// <summary>What has no tag is always open.</summary>
    public static bool IsOpened(string? openTagID) => string.IsNullOrWhiteSpace(openTagID) || openTagSet.Contains(openTagID);

    public static bool IsSystemOpened(SystemOpenTagType tagType) => IsOpened(SystemOpenTag[(int)tagType]);

    [DropsTables]
    public static void Drop()
    {
        openTagSet.Clear();
        recalculateActions.Clear();
    }
}
