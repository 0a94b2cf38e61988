/*
 * Keeps the sub skills that share a group id and draws one of them by weight. LoadFromLua groups
 * the table rows and registers one templet per group; its constructor fills the lottery from which
 * Decide draws.
 */
namespace Veltrane.Model;

/// <summary>The sub skills from which a new operator's is drawn.</summary>
public sealed class ZVMOperatorRandomPassiveGroupTemplet : IZVMTemplet
{
    readonly RatioLottery<ZVMOperatorRandomPassiveTemplet> lottery = new();

    public ZVMOperatorRandomPassiveGroupTemplet(int groupId, List<ZVMOperatorRandomPassiveTemplet> groups)
    {
        GroupId = groupId;
        Groups = groups;
        if (groups.Count == 0)
        {
            Log.ErrorAndExit($"Invalid OperatorRandomPassiveGroup's groupId:{groupId}");
        }

        // The lottery is filled only here, so changing the ratio of a row later does not alter the
        // draw.
        foreach (var row in groups)
        {
            lottery.AddCase(row.ratio, row);
        }
    }

    public int GroupId { get; }

    public int Key => GroupId;

    public IReadOnlyList<ZVMOperatorRandomPassiveTemplet> Groups { get; }

    /// <summary>
    /// Takes the id that ZVCOperatorUtil.GetPassiveGroupID returns for an operator.
    /// </summary>
    public static ZVMOperatorRandomPassiveGroupTemplet? Find(int groupId) =>
        ZVMTempletContainer<ZVMOperatorRandomPassiveGroupTemplet>.Find(groupId);

    public static void LoadFromLua()
    {
        var groups = ZVMTempletLoader<ZVMOperatorRandomPassiveTemplet>.LoadGroup(
            "AB_SCRIPT_UNIT_DATA",
            "LUA_OPERATOR_RANDOM_PASSIVE_TEMPLET",
            "m_OperatorRandomPassiveTable",
            ZVMOperatorRandomPassiveTemplet.LoadFromLUA
        );
        // If the loader returns null, the container is loaded with no groups.
        ZVMTempletContainer<ZVMOperatorRandomPassiveGroupTemplet>.Load(
            (groups ?? []).Select(static group => new ZVMOperatorRandomPassiveGroupTemplet(group.Key, group.Value)),
            strKeySelector: null
        );
    }

    public ZVMOperatorRandomPassiveTemplet Decide() => lottery.Decide();
}
