/*
 * Gives access to the battle conditions in the shared templet container, by number or by text id.
 * LoadFromLua has to fill that container before the lookups can find anything.
 */
namespace Veltrane.Model;

public static class ZVMBattleConditionManager
{
    public static IReadOnlyCollection<ZVMBattleConditionTemplet> Templets => ZVMTempletContainer<ZVMBattleConditionTemplet>.Values;

    /// <summary>Needs the unit table, whose text ids the rows name.</summary>
    public static bool LoadFromLua()
    {
        // Each row is turned into a condition by ZVMBattleConditionTemplet.LoadFromLUA, which
        // gives null for an incomplete one. The last argument supplies the text id as second key.
        ZVMTempletContainer<ZVMBattleConditionTemplet>.Load(
            "AB_SCRIPT",
            "LUA_BATTLE_CONDITION_TEMPLET",
            "m_dicZVMBcondTemplet",
            ZVMBattleConditionTemplet.LoadFromLUA,
            templet => templet.m_BCondStrID
        );
        return ZVMTempletContainer<ZVMBattleConditionTemplet>.HasValue;
    }

    public static ZVMBattleConditionTemplet? GetTempletByID(int id) => ZVMTempletContainer<ZVMBattleConditionTemplet>.Find(id);

    public static ZVMBattleConditionTemplet? GetTempletByStrID(string strID) => ZVMTempletContainer<ZVMBattleConditionTemplet>.Find(strID);

    /// <summary>0 for an unknown one.</summary>
    public static int GetBattleConditionIDByStrID(string strID) => GetTempletByStrID(strID)?.m_BCondID ?? 0;

    /// <summary>
    /// Null for an unknown number, where the opposite direction gives 0.
    /// </summary>
    public static string? GetBattleConditionStrIdById(int id) => GetTempletByID(id)?.m_BCondStrID;

    /// <summary>
    /// A new list at each call, so callers may change it without touching the container.
    /// </summary>
    public static List<string> GetBattleConditionStrIDList() => [.. ZVMTempletContainer<ZVMBattleConditionTemplet>.StrKeys];
}
