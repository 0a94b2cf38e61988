/*
 * Fills the shared container of tactical commands from a script table and finds them there by id
 * or by m_TCStrID, so LoadFromLUA has to run before either lookup.
 */
namespace Veltrane.Model;

public static class ZVMTacticalCommandManager
{
    public static void LoadFromLUA(string fileName)
    {
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.Load(
            "AB_SCRIPT",
            fileName,
            "m_dicTacticalCommandTempletByID",
            ZVMTacticalCommandTemplet.LoadFromLUA,
            templet => templet.m_TCStrID
        );
        // Success is judged by the container, so a load that leaves it without a value ends in the
        // error.
        if (!ZVMTempletContainer<ZVMTacticalCommandTemplet>.HasValue)
        {
            Log.ErrorAndExit("[ZVMTacticalCommandManager] LoadFromLUA failed.");
        }
    }

    public static ZVMTacticalCommandTemplet? GetTacticalCommandTempletByID(int id) =>
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.Find(id);

    public static ZVMTacticalCommandTemplet? GetTacticalCommandTempletByStrID(string strID) =>
        ZVMTempletContainer<ZVMTacticalCommandTemplet>.Find(strID);
}
