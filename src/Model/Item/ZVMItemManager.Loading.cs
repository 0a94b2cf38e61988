/*
 * Fills the item tables from Lua scripts and builds what is derived from them. The loaders hand a
 * script name, a table name and a row factory to ZVMTempletContainer, which keeps the rows.
 * Miscellaneous items also get a string key, are checked against fixedItems, and then feed
 * resourceTemplets. Drop resets the derived tables, not the containers.
 */
namespace Veltrane.Model;

public static partial class ZVMItemManager
{
    const string ItemScripts = "AB_SCRIPT_ITEM_TEMPLET";

    /// <summary>Items that the code itself names.</summary>
    static readonly (int Id, string Name)[] fixedItems =
    [
        (ZVMMain.IMI_CREDIT, "크레딧 자원"),
        (ZVMMain.IMI_ZERODUZE, "이터니움 자원"),
        (ZVMMain.IMI_INFORMATION, "정보 자원"),
        (ZVMMain.IMI_DAILY_TICKET, "연수티켓 자원"),
        (ZVMMain.IMI_DAILY_TICKET_A, "공격 모의작전 연수티켓 자원"),
        (ZVMMain.IMI_DAILY_TICKET_B, "방어 모의작전 연수티켓 자원"),
        (ZVMMain.IMI_DAILY_TICKET_C, "대공 모의작전 연수티켓 자원"),
        (ZVMMain.IMI_DIVE_POINT, "허수코어 자원"),
        (ZVMMain.IMI_QUARTZ, "캐시 자원"),
        (ZVMMain.IMI_ACHIEVE_POINT, "업적 점수 자원"),
        (ZVMMain.IMI_USER_EXP, "사장 경험치 자원"),
        (ZVMMain.IMI_ITEM_MISC_MAKE_INSTANT, "즉시 제작권 아이템"),
    ];

    public static void LoadFromLUA_ITEM_MISC(string fileName)
    {
        ZVMTempletContainer<ZVMItemMiscTemplet>.Load(
            ItemScripts,
            fileName,
            "ITEM_MISC_TEMPLET",
            ZVMItemMiscTemplet.LoadFromLUA,
            static item => item.m_ItemMiscStrID
        );
        CheckValidation();
        // Replaces the whole table, so nothing of an earlier load lingers. ToDictionary throws if
        // two resource items share an id.
        resourceTemplets = GetItemMiscTempletListByType(ZVM_ITEM_MISC_TYPE.IMT_RESOURCE).ToDictionary(static item => item.m_ItemMiscID);
    }

    public static bool LoadFromLUA_EquipSetOption(string filename) =>
        Load(filename, "ITEM_EQUIP_SET_OPTION", ZVMItemEquipSetOptionTemplet.LoadFromLUA);

    public static bool LoadFromLUA_Item_Equip(string filename) => Load(filename, "ITEM_EQUIP_TEMPLET", ZVMEquipTemplet.LoadFromLUA);

    public static void LoadFromLua_Item_Mold(string filename) => Load(filename, "ITEM_MOLD_TEMPLET", ZVMItemMoldTemplet.LoadFromLUA);

    /// <summary>For the return to the patch scene: what no container holds.</summary>
    [DropsTables]
    public static void Drop()
    {
        resourceTemplets = [];
        enchantExp = [];
        m_dicRandomMoldBox = [];
    }

    /// <summary>
    /// The result is the container's HasValue after the load, so it tells whether there is
    /// something to use, not how many rows the factory refused by returning null.
    /// </summary>
    static bool Load<T>(string fileName, string tableName, Func<ZVMLua, T?> factory)
        where T : class, IZVMTemplet
    {
        ZVMTempletContainer<T>.Load(ItemScripts, fileName, tableName, factory);
        return ZVMTempletContainer<T>.HasValue;
    }

    static void CheckValidation()
    {
        // A missing item is logged with its name and id, as code that uses these constants relies
        // on the rows being there.
        foreach (var (id, name) in fixedItems)
        {
            if (GetItemMiscTempletByID(id) is null)
            {
                Log.ErrorAndExit($"[ItemMiscTemplet] {name}이 존재하지 않음 m_ItemMiscID : {id}");
            }
        }
    }
}
