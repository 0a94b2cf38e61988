/*
 * Loads the trim's tables partly into containers and partly into static lists held by the row
 * types. The passes over containers do not reach those lists, so Validate checks two of them here
 * and Drop empties them. GameTables calls Validate by name, but Drop through its mark.
 */
namespace Veltrane.Model;

/// <summary>The tables of the trim, a weekly run of three stages. Three of them are plain lists.</summary>
public static class TrimTables
{
    public static void Load()
    {
        Fill(ZVMTrimIntervalTemplet.IntervalList, "LUA_TRIM_INTERVAL", "TRIM_INTERVAL_TEMPLET", ZVMTrimIntervalTemplet.LoadFromLua);
        TableFiles.Rows(ZVMTrimTemplet.LoadFromLua, "LUA_TRIM_TEMPLET", "TRIM_TEMPLET");
        Fill(ZVMTrimDungeonTemplet.TrimDungeonList, "LUA_TRIM_DUNGEON", "TRIM_DUNGEON_TEMPLET", ZVMTrimDungeonTemplet.LoadFromLua);
        Fill(
            ZVMTrimCombatPenaltyTemplet.PenaltyTempletList,
            "LUA_TRIM_COMBAT_PENALTY",
            "TRIM_COMBAT_PENALTY",
            ZVMTrimCombatPenaltyTemplet.LoadFromLua
        );
        TableFiles.Rows(ZVMTrimPointTemplet.LoadFromLua, "LUA_TRIM_POINT", "TRIM_POINT_TEMPLET");
        ZVCTrimRewardTemplet.Load();
    }

    public static void Validate()
    {
        ZVMTrimDungeonTemplet.TrimDungeonList.ForEach(static row => row.Validate());
        ZVMTrimCombatPenaltyTemplet.PenaltyTempletList.ForEach(static row => row.Validate());
    }

    /// <summary>
    /// Must stay static, void and without parameters: the search for the mark turns it into an
    /// Action and throws otherwise.
    /// </summary>
    [DropsTables]
    public static void Drop()
    {
        ZVMTrimIntervalTemplet.IntervalList.Clear();
        ZVMTrimDungeonTemplet.TrimDungeonList.Clear();
        ZVMTrimCombatPenaltyTemplet.PenaltyTempletList.Clear();
    }

    /// <summary>Replaces what the list holds by the table's rows.</summary>
    public static void Fill<T>(List<T> list, string file, string table, Func<ZVMLua, T?> read)
        where T : class
    {
        // Clearing first keeps a reload from doubling the rows, and a file that does not open
        // leaves the list empty. The list object stays, so references to it see the new rows.
        list.Clear();
        TableFiles.ForEachRow(
            file,
            table,
            lua =>
            {
                if (read(lua) is { } row)
                {
                    list.Add(row);
                }
            }
        );
    }
}
