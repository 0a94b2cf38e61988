namespace Veltrane.Client;

/// <summary>
/// The lists that are on their way from the server. Scrolling asks for the rest of a list again and again, and only the first time counts;
/// but an answer may be lost.
/// </summary>
public sealed class PendingLists<TList>
    where TList : notnull
{
    const double SecondsToWait = 3;

    readonly Dictionary<TList, double> until = [];

    /// <summary>Returns false if the list has just been asked for.</summary>
    public bool Begin(TList list)
    {
        if (until.TryGetValue(list, out var end) && Time.Now <= end)
        {
            return false;
        }

        until[list] = Time.Now + SecondsToWait;
        return true;
    }

    /// <summary>Whether it had been asked for, however long ago.</summary>
    public bool End(TList list) => until.Remove(list);

    public void Clear() => until.Clear();
}
