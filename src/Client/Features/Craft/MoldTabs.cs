/*
 * Adds the table of mold tabs to ZVMItemManager as static members: LoadFromLua_Item_Mold_Tab fills
 * the shared container that MoldTapTemplet reads, so it has to run before the tabs are asked for.
 */
namespace Veltrane.Client;

public static class MoldTabs
{
    extension(ZVMItemManager)
    {
        public static IReadOnlyCollection<ZVCRandomMoldTabTemplet> MoldTapTemplet => ZVMTempletContainer<ZVCRandomMoldTabTemplet>.Values;

        public static bool LoadFromLua_Item_Mold_Tab(string filename)
        {
            ZVMTempletContainer<ZVCRandomMoldTabTemplet>.Load(
                "AB_SCRIPT_ITEM_TEMPLET",
                filename,
                "ITEM_MOLD_TAB",
                ZVCRandomMoldTabTemplet.LoadFromLUA
            );
            return true;
        }
    }
}
