/*
 * Keeps battles sorted through PvpSingleHistory.CompareTo and trims the list on each Add. The list
 * is public, so code that fills it directly has to call Sort itself before relying on the order.
 */
namespace Veltrane.Model;

/// <summary>The latest battles of one PvP mode, newest first.</summary>
public sealed partial class PvpHistoryList : ISerializable
{
    public List<PvpSingleHistory> list = [];

    public int GetCount() => list.Count;

    public PvpSingleHistory? GetData(int index) => index >= 0 && index < list.Count ? list[index] : null;

    public PvpSingleHistory? GetDataByGameUID(long gameUid) => list.Find(history => history.gameUid == gameUid);

    public void Sort() => list.Sort();

    /// <summary>Drops the oldest battle when there are too many.</summary>
    public void Add(PvpSingleHistory? history)
    {
        if (history is null)
        {
            return;
        }

        list.Add(history);
        Sort();
        // With 12 battles and a limit of 10, excess is 2 and the entries at 10 and 11 go. The sort
        // has to come first, or the tail would not be the oldest; a late arrival that is older
        // than the rest is dropped itself.
        var excess = list.Count - ZVMPvpCommonConst.Instance.MaxHistoryCount;
        if (excess > 0)
        {
            list.RemoveRange(list.Count - excess, excess);
        }
    }

    public void Add(List<PvpSingleHistory> histories) => histories.ForEach(Add);
}
