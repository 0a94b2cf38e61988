/*
 * Finds a battle condition by its string id through the shared templet container.
 */
namespace Veltrane.Model;

public static partial class ZVMBattleConditionManager
{
    public static ZVMBattleConditionTemplet? GetTempletByStrID(string strID) => ZVMTempletContainer<ZVMBattleConditionTemplet>.Find(strID);
}
