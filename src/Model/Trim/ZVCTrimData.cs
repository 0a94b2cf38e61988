/*
 * Keeps the player's trim records and finds the highest level won. A null list means that none has
 * been set: readers then see an empty one, and single records are ignored. Null arguments to the
 * setters leave the old data in place.
 */
namespace Veltrane.Model;

/// <summary>The player's trim records, as the server sent them.</summary>
public sealed partial class ZVCTrimData
{
    public ZVMTrimIntervalData? trimIntervalData;
    public List<ZVMTrimClearData>? trimClearList;

    /// <summary>
    /// Without data, each read makes a new object, so changes to it are lost.
    /// </summary>
    public ZVMTrimIntervalData TrimIntervalData => trimIntervalData ?? new();

    public List<ZVMTrimClearData> TrimClearList => trimClearList ?? [];

    public void SetTrimIntervalData(ZVMTrimIntervalData? data) => trimIntervalData = data ?? trimIntervalData;

    public void SetTrimClearList(List<ZVMTrimClearData>? list) => trimClearList = list ?? trimClearList;

    /// <summary>One record for each trim and level.</summary>
    public void SetTrimClearData(ZVMTrimClearData? record)
    {
        if (record is null || trimClearList is null)
        {
            return;
        }

        if (GetTrimClearData(record.trimId, record.trimLevel) is { } known)
        {
            trimClearList[trimClearList.IndexOf(known)] = record;
        }
        else
        {
            trimClearList.Add(record);
        }
    }

    /// <summary>
    /// Lost runs do not count: wins at levels 2 and 5 and a loss at 6 give 5. No win gives 0.
    /// </summary>
    public int GetClearedTrimLevel(int trimId) =>
        TrimClearList
            .Where(record => record.trimId == trimId && record.isWin)
            .Select(static record => record.trimLevel)
            .DefaultIfEmpty()
            .Max();

    /// <summary>The record of a level, whether it was won or lost.</summary>
    public ZVMTrimClearData? GetTrimClearData(int trimId, int trimLevel) =>
        trimClearList?.Find(record => record.trimId == trimId && record.trimLevel == trimLevel);
}
