/*
 * Keeps the grade odds in two maps, by number and by string id, and draws a grade through either.
 * LoadFromLUA empties both, then merges rows that share an id into the templet of the first such
 * row. Where the rows agree on both ids, the two maps point to the same templet, so levels merged
 * through one are seen through the other.
 */
namespace Veltrane.Model;

public static class ZVMRandomGradeManager
{
    static readonly Dictionary<int, ZVMRandomGradeTemplet> m_dicRandomGradeByID = [];
    static readonly Dictionary<string, ZVMRandomGradeTemplet> m_dicRandomGradeByStrID = [];

    public static IReadOnlyDictionary<string, ZVMRandomGradeTemplet> Get_dicRandomGradeByStrID => m_dicRandomGradeByStrID;

    /// <summary>Rows that share an id hold the odds of several salary levels.</summary>
    public static bool LoadFromLUA(string fileName)
    {
        Drop();
        foreach (var row in ZVMTempletLoader.LoadCommonPath("AB_SCRIPT", fileName, "RANDOM_GRADE", ZVMRandomGradeTemplet.LoadFromLUA))
        {
            Merge(m_dicRandomGradeByID, row.m_RandomGradeID, row);
            // For a repeated row the call above has merged the level by now; this one finds it
            // there and changes nothing, as MergeData keeps the odds it has.
            Merge(m_dicRandomGradeByStrID, row.m_RandomGradeStrID, row);
        }

        return true;
    }

    [DropsTables]
    public static void Drop()
    {
        m_dicRandomGradeByID.Clear();
        m_dicRandomGradeByStrID.Clear();
    }

    public static ZVMRandomGradeTemplet? GetRandomGradeTemplet(int randomGradeID)
    {
        if (!m_dicRandomGradeByID.TryGetValue(randomGradeID, out var templet))
        {
            Log.Error($"GetRandomGrade m_dicRandomGradeByID InvalidID! randomGradeID: [{randomGradeID}]");
        }

        return templet;
    }

    public static ZVMRandomGradeTemplet? GetRandomGradeTemplet(string randomGradeStrID)
    {
        if (!m_dicRandomGradeByStrID.TryGetValue(randomGradeStrID, out var templet))
        {
            Log.Error($"GetRandomGrade m_dicRandomGradeByStrID InvalidID! randomGradeStrID: [{randomGradeStrID}]");
        }

        return templet;
    }

    /// <summary>
    /// An unknown id is logged by the lookup and gives NUG_N rather than an exception.
    /// </summary>
    public static ZVM_UNIT_GRADE GetRandomGrade(int randomGradeID) =>
        GetRandomGradeTemplet(randomGradeID)?.GetRandomGrade() ?? ZVM_UNIT_GRADE.NUG_N;

    public static ZVM_UNIT_GRADE GetRandomGrade(string randomGradeStrID) =>
        GetRandomGradeTemplet(randomGradeStrID)?.GetRandomGrade() ?? ZVM_UNIT_GRADE.NUG_N;

    static void Merge<TKey>(Dictionary<TKey, ZVMRandomGradeTemplet> map, TKey key, ZVMRandomGradeTemplet row)
        where TKey : notnull
    {
        // Rows of one id with levels 1 and 2 end as one templet with two sets of odds; the second
        // row's own object is not kept.
        if (!map.TryAdd(key, row))
        {
            map[key].MergeData(row.m_iMaxSalaryLevel, row.GetLastData());
        }
    }
}
