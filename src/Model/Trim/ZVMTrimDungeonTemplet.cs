/*
 * Ties a stage of a trim, within a band of levels, to its dungeon and battle conditions.
 * LoadFromLua reads the rows, and ZVMTrimTemplet.Join later groups those in TrimDungeonList by
 * TrimDungeonId. IsValidateLevel then decides which band of a stage serves a given level.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>What one stage of a trim is within a band of levels.</summary>
public sealed class ZVMTrimDungeonTemplet
{
    public int TrimId;
    public int TrimDungeonId;
    public int TrimLevelLow;
    public int TrimLevelHigh;
    public int DungeonId;
    public string TimeBossFaceCard = "";
    public string TrimLevelBattleCondition = "";
    public List<string> TrimDungeonBattleCondition = [];

    public static List<ZVMTrimDungeonTemplet> TrimDungeonList { get; } = [];

    /// <summary>
    /// Looked up by id at each call, so the answer follows what ZVMDungeonManager holds at that
    /// moment.
    /// </summary>
    public ZVMDungeonTempletBase? DungeonTempletBase => ZVMDungeonManager.GetDungeonTempletBase(DungeonId);

    public static ZVMTrimDungeonTemplet? LoadFromLua(ZVMLua lua)
    {
        var row = new ZVMTrimDungeonTemplet { TimeBossFaceCard = lua.GetText("TrimBossFaceCard") };
        // The single & keeps reading after a missing column; with && the fields behind it would
        // keep their defaults.
        var isWhole =
            lua.GetData("TrimID", ref row.TrimId)
            & lua.GetData("TrimDungeonID", ref row.TrimDungeonId)
            & lua.GetData("DungeonID", ref row.DungeonId)
            & lua.GetData("TrimLevel_Low", ref row.TrimLevelLow)
            & lua.GetData("TrimLevel_High", ref row.TrimLevelHigh)
            & lua.GetData("TrimLevelBC", ref row.TrimLevelBattleCondition)
            & lua.GetDataList("TrimDungeonBC", out row.TrimDungeonBattleCondition);
        return lua.Whole(isWhole, row);
    }

    /// <summary>
    /// Both ends belong to the band: 1 to 10 takes level 10, and the next band has to start at 11.
    /// </summary>
    public bool IsValidateLevel(int level) => TrimLevelLow <= level && level <= TrimLevelHigh;

    public void Validate()
    {
        const string Name = "[ZVMTrimDungeonTemplet]";
        Require(DungeonTempletBase is not null, $"{Name} DungeonTempletBase가 존재하지 않음 Trim ID :{TrimId} Dungeon ID : {DungeonId}");
        Require(Exists(TrimLevelBattleCondition), $"{Name} Level BattleConditon 데이터가 존재하지 않음 Trim ID :{TrimId}");
        // An empty list passes, since TrueForAll finds nothing to object to.
        Require(TrimDungeonBattleCondition.TrueForAll(Exists), $"{Name} Dugeon BattleConditon 데이터가 존재하지 않음 Trim ID :{TrimId}");

        static bool Exists(string condition) => ZVMBattleConditionManager.GetTempletByStrID(condition) is not null;
    }
}
