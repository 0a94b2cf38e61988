/*
 * Reads the dungeons in two steps: first the base table with a row for each dungeon, then the
 * battle file of each one. LoadFromLUA rebuilds both dictionaries from the rows and reads the
 * battles at once only with bFullLoad. Otherwise Loaded reads a battle when GetDungeonTemplet
 * hands the dungeon out. Drop empties the tables, after which LoadFromLUA has to run again.
 */
namespace Veltrane.Model;

public static partial class ZVMDungeonManager
{
    static string m_DungeonTempletBaseFileName = "";

    /// <summary>Stands before the name of every dungeon's own file.</summary>
    static string m_DungeonTempletFolderName = "";

    /// <summary>Needs maps and event decks, which the rows name.</summary>
    public static bool LoadFromLUA(string dungeonTempletBaseFileName, string dungeonTempletFolderName, bool bFullLoad)
    {
        m_dicZVMDungeonTempletByID.Clear();
        m_dicZVMDungeonTempletByStrID.Clear();
        // Must be set before the loop, since a full load builds its paths from it. Later reads on
        // demand use it too.
        m_DungeonTempletFolderName = dungeonTempletFolderName;
        LoadFromLUA_LUA_DUNGEON_TEMPLET_BASE(dungeonTempletBaseFileName);
        foreach (var row in ZVMTempletContainer<ZVMDungeonTempletBase>.Values)
        {
            // Both dictionaries share this one object, so a battle read through the id is also
            // there for the name.
            var dungeon = new ZVMDungeonTemplet { m_DungeonTempletBase = row };
            // Add throws on a repeated id, whereas the TryAdd for the name keeps the first dungeon
            // and goes on.
            m_dicZVMDungeonTempletByID.Add(row.m_DungeonID, dungeon);
            // The container has reported a repeated name.
            m_dicZVMDungeonTempletByStrID.TryAdd(row.m_DungeonStrID, dungeon);
            if (bFullLoad)
            {
                LoadFromLUA_LUA_DUNGEON_TEMPLET(dungeon);
            }
        }

        return true;
    }

    public static void LoadFromLUA_LUA_DUNGEON_TEMPLET_BASE(string dungeonTempletBaseFileName)
    {
        m_DungeonTempletBaseFileName = dungeonTempletBaseFileName;
        ZVMTempletContainer<ZVMDungeonTempletBase>.Load(
            "AB_SCRIPT_DUNGEON_TEMPLET",
            m_DungeonTempletBaseFileName,
            "m_dicZVMDungeonTempletByStrID",
            ZVMDungeonTempletBase.LoadFromLUA,
            static dungeon => dungeon.m_DungeonStrID
        );
    }

    /// <summary>Cutscenes have no battle.</summary>
    public static void LoadFromLUA_LUA_DUNGEON_TEMPLET(ZVMDungeonTemplet cZVMDungeonTemplet)
    {
        var row = cZVMDungeonTemplet.m_DungeonTempletBase;
        if (row.m_DungeonType == ZVM_DUNGEON_TYPE.NDT_CUTSCENE)
        {
            return;
        }

        using var lua = new ZVMLua();
        // A file that cannot be opened ends the method without a message here. One that opens but
        // lacks the table goes to ErrorAndExit.
        if (
            !lua.LoadCommonPath(
                "AB_SCRIPT_DUNGEON_TEMPLET_ALL",
                m_DungeonTempletFolderName + row.m_DungeonTempletFileName,
                bAddCompiledLuaPostFix: true
            )
        )
        {
            return;
        }

        if (lua.OpenTable("ZVMDungeonTemplet"))
        {
            cZVMDungeonTemplet.LoadFromLUA(lua, row);
            lua.CloseTable();
        }
        else
        {
            Log.ErrorAndExit(
                $"[DungeonTemplet] 데이터 로드 실패 m_DungeonID : {row.m_DungeonID}, m_DungeonType : {row.m_DungeonType},"
                    + $" m_DungeonTempletFileName : {row.m_DungeonTempletFileName}"
            );
        }
    }

    /// <summary>For the return to the patch scene.</summary>
    [DropsTables]
    public static void Drop()
    {
        ZVMTempletContainer<ZVMDungeonTempletBase>.Drop();
        m_dicZVMDungeonTempletByID.Clear();
        m_dicZVMDungeonTempletByStrID.Clear();
        m_dicZVMDungeonRespawnUnitTemplet.Clear();
        // Set to null rather than cleared, because null is how this table shows that it is not
        // loaded.
        m_dicZVMDungeonEventDeckTemplet = null;
    }

    /// <summary>A file that could not be read is tried again.</summary>
    static ZVMDungeonTemplet? Loaded(ZVMDungeonTemplet? dungeon)
    {
        // The pattern does not match null either, so an unknown dungeon passes through as null
        // without any reading.
        if (dungeon is { m_bLoaded: false })
        {
            LoadFromLUA_LUA_DUNGEON_TEMPLET(dungeon);
        }

        return dungeon;
    }
}
