/*
 * Ties one dungeon and its time limit to a place in a phase group. LoadFromLua reads only the
 * dungeon's string id; Join turns it into the Dungeon, and Validate checks the time and the
 * dungeon's use elsewhere.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

/// <summary>One step of a phase run.</summary>
public sealed class ZVMPhaseOrderTemplet
{
    /// <summary>
    /// The upper limit for PhaseTimeSec, inclusive: Validate accepts 1 to 300 seconds.
    /// </summary>
    public static readonly TimeSpan MaxPhaseTime = TimeSpan.FromMinutes(5);

    string dungeonStringId = "";

    public int PhaseGroupId { get; set; }

    /// <summary>Only names the step: a run follows the order of the file.</summary>
    public int PhaseOrder { get; set; }

    public int PhaseTimeSec { get; set; }

    public ZVMDungeonTempletBase? Dungeon { get; set; }

    /// <summary>
    /// Null for a row that fails the contents version check.
    /// </summary>
    public static ZVMPhaseOrderTemplet? LoadFromLua(ZVMLua lua) =>
        ZVMContentsVersionManager.CheckContentsVersion(lua)
            ? new()
            {
                PhaseGroupId = lua.GetInt32("m_PhaseGroupID"),
                PhaseOrder = lua.GetInt32("m_PhaseOrder"),
                PhaseTimeSec = lua.GetInt32("m_PhaseTime"),
                dungeonStringId = lua.GetString("m_DungeonStrID") ?? "",
            }
            : null;

    /// <summary>
    /// Dungeon stays null when the id is unknown. That is reported here, and
    /// ZVMPhaseTemplet.Dungeons leaves such a step out.
    /// </summary>
    public void Join(ZVMPhaseGroupTemplet group)
    {
        Dungeon = ZVMDungeonManager.GetDungeonTempletBase(dungeonStringId);
        Dungeon?.AddReference(group);
        Require(Dungeon is not null, $"[PhaseOrder] invalid dungeonId:{dungeonStringId} phaseGroup:{PhaseGroupId} phaseOrder:{PhaseOrder}");
    }

    public void Validate()
    {
        Require(PhaseTimeSec >= 1 && PhaseTimeSec <= MaxPhaseTime.TotalSeconds, $"[PhaseOrder] invalid phase time:{PhaseTimeSec}");
        // A dungeon of a phase must not also be the battle of a stage of its own. A dungeon that
        // was not found is passed over, as Join has reported it.
        if (Dungeon?.StageTemplet is { } stage)
        {
            Add($"[PhaseOrder] 페이즈 던전은 스테이지에 직접 연결할 수 없음. dungeonId:{Dungeon.m_DungeonID} stageId:{stage.StrId}");
        }
    }
}
