/*
 * Loads the table of backgrounds from a Lua script and decides whether a user owns one.
 * LoadFromLua hands the row reader LoadFromLUA to the shared container, and Find looks up there by
 * misc item id, so loading has to come before any lookup.
 */
namespace Veltrane.Client;

/// <summary>A place that the player's characters can stand in, as an item that he owns.</summary>
public sealed class ZVCBackgroundTemplet : IZVMTemplet
{
    public int m_ItemMiscID;
    public string m_Background_Prefab = "";
    public string m_Background_Music = "";

    /// <summary>The camera drifts in it.</summary>
    public bool m_bBackground_CamMove;

    public int Key => m_ItemMiscID;

    public static ZVCBackgroundTemplet? Find(int key) => ZVMTempletContainer<ZVCBackgroundTemplet>.Find(key);

    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVCBackgroundTemplet>.Load(
            "AB_SCRIPT_ITEM_TEMPLET",
            "LUA_ITEM_BACKGROUND_PREFAB",
            "ITEM_BACKGROUND_PREFAB",
            LoadFromLUA
        );

    public static ZVCBackgroundTemplet? LoadFromLUA(ZVMLua lua)
    {
        var templet = new ZVCBackgroundTemplet();
        lua.GetData("m_bBackground_CamMove", out templet.m_bBackground_CamMove, false);
        // The single & makes all three reads run even after one has failed. If any of them returns
        // false the row gives null, whereas the camera flag above may be missing and is then
        // false.
        return
            lua.GetData("m_ItemMiscID", ref templet.m_ItemMiscID)
            & lua.GetData("m_Background_Prefab", ref templet.m_Background_Prefab)
            & lua.GetData("m_Background_Music", ref templet.m_Background_Music)
            ? templet
            : null;
    }

    /// <summary>
    /// The item's type decides where ownership is looked up: interiors must target the background
    /// and are counted in the office data, backgrounds in the inventory. The default background is
    /// owned even at a count of zero. An unknown item gives a null type and so false.
    /// </summary>
    public bool IsOwnedBy(ZVMUserData user) =>
        ZVMItemManager.GetItemMiscTempletByID(m_ItemMiscID)?.m_ItemMiscType switch
        {
            ZVM_ITEM_MISC_TYPE.IMT_INTERIOR => ZVMOfficeInteriorTemplet.Find(Key) is { Target: InteriorTarget.Background }
                && user.OfficeData.GetInteriorCount(Key) > 0,
            ZVM_ITEM_MISC_TYPE.IMT_BACKGROUND => Key == ZVMConst.Background.defaultID || user.m_InventoryData.GetCountMiscItem(Key) > 0,
            _ => false,
        };
}
