/*
 * Gathers the steps that share a group id into one ordered list, which ZVMPhaseTemplet looks up by
 * that id. LoadFromLua builds the groups, Join then lets each step find its dungeon, and Validate
 * checks the result. Join has to come before Validate, since the steps' checks read the dungeon.
 */
namespace Veltrane.Model;

/// <summary>The order in which the dungeons of a phase run are fought.</summary>
public sealed class ZVMPhaseGroupTemplet(int groupId, List<ZVMPhaseOrderTemplet> list) : IZVMTemplet
{
    const int MinDungeonCount = 2;

    public int Key => groupId;

    public int GroupId => groupId;

    public IReadOnlyList<ZVMPhaseOrderTemplet> List => list;

    public static ZVMPhaseGroupTemplet? Find(int key) => ZVMTempletContainer<ZVMPhaseGroupTemplet>.Find(key);

    /// <summary>
    /// GroupBy keeps the order of the rows within a group, and that order is the order of the
    /// fights. PhaseOrder is not used for sorting.
    /// </summary>
    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVMPhaseGroupTemplet>.Load(
            ZVMTempletLoader
                .LoadCommonPath(TableFiles.Scripts, "LUA_PHASE_ORDER_TEMPLET", "PHASE_ORDER_TEMPLET", ZVMPhaseOrderTemplet.LoadFromLua)
                .GroupBy(static step => step.PhaseGroupId, static (id, steps) => new ZVMPhaseGroupTemplet(id, [.. steps])),
            null
        );

    /// <summary>
    /// The group hands itself over so that each dungeon can register it as a reference.
    /// </summary>
    public void Join() => list.ForEach(step => step.Join(this));

    public void Validate()
    {
        list.ForEach(static step => step.Validate());
        ZVMTempletError.Require(list.Count >= MinDungeonCount, $"[PhaseOrder] 던전 개수가 모자람. groupId:{groupId} #dungeon:{list.Count}");
    }
}
