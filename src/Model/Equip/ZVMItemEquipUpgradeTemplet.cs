/*
 * Describes an upgrade recipe and reads it from its table row. LoadFromLua builds the recipe with
 * its credit cost and materials, and Join later looks up the core and the result by id. Recipes
 * are keyed and found by the id of the core, not by UpgradeIDX, which serves for messages.
 */
namespace Veltrane.Model;

/// <summary>A recipe that turns a piece of equipment, the core, into a better one.</summary>
public sealed partial class ZVMItemEquipUpgradeTemplet(int upgradeIdx, int upgradeEquipId, int coreEquipId, string openTag) : IZVMTemplet
{
    const int MaterialCount = 10;

    readonly List<MiscItemUnit> miscMaterials = [];
    readonly List<MiscItemUnit> equipMaterials = [];

    /// <summary>A core has one recipe at most.</summary>
    public int Key => coreEquipId;

    /// <summary>Names the recipe in error messages.</summary>
    public int IDX => upgradeIdx;

    public string OpenTag => openTag;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(openTag);

    /// <summary>Credit first.</summary>
    public IReadOnlyList<MiscItemUnit> MiscMaterials => miscMaterials;

    /// <summary>Equipment that is consumed, by definition.</summary>
    public IReadOnlyList<MiscItemUnit> EquipMaterials => equipMaterials;

    /// <summary>
    /// Null until Join has run, and afterwards too if the id is unknown.
    /// </summary>
    public ZVMEquipTemplet? CoreEquipTemplet { get; set; }

    public ZVMEquipTemplet? UpgradeEquipTemplet { get; set; }

    public static ZVMItemEquipUpgradeTemplet? Find(int coreEquipId) => ZVMTempletContainer<ZVMItemEquipUpgradeTemplet>.Find(coreEquipId);

    public static ZVMItemEquipUpgradeTemplet? LoadFromLua(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var templet = new ZVMItemEquipUpgradeTemplet(
            lua.GetInt32("UpgradeIDX"),
            lua.GetInt32("UpgradeEquipID"),
            lua.GetInt32("CoreEquipID"),
            lua.GetString("m_OpenTag", "")
        );
        templet.miscMaterials.Add(new(ZVMMain.IMI_CREDIT, lua.GetInt64("UpgradeReqResource")));
        // Stops at the first number without an item type, so materials must be numbered without
        // gaps: with Material1 and Material3 filled, only the first is read. The type is fetched
        // here just to see whether it is present; LoadMaterial reads it again as an enum.
        for (var i = 1; i <= MaterialCount && lua.GetData($"Material{i}_ItemType", out var type, null); i++)
        {
            templet.LoadMaterial(lua, i);
        }

        return templet;
    }

    /// <summary>
    /// Call it once the equipment templets can be looked up. An id that is not found is reported
    /// and leaves its property null, which Validate tolerates.
    /// </summary>
    public void Join()
    {
        CoreEquipTemplet = ZVMItemManager.GetEquipTemplet(coreEquipId);
        if (CoreEquipTemplet is null)
        {
            Report($"업그레이드 코어 장비 정보가 없음. coreEquipId:{coreEquipId}");
        }

        UpgradeEquipTemplet = ZVMItemManager.GetEquipTemplet(upgradeEquipId);
        if (UpgradeEquipTemplet is null)
        {
            Report($"업그레이드 결과 장비 정보가 없음. upgradeEquipId:{upgradeEquipId}");
        }
    }

    void LoadMaterial(ZVMLua lua, int number)
    {
        lua.GetData($"Material{number}_ItemType", out ZVM_REWARD_TYPE type, ZVM_REWARD_TYPE.RT_NONE);
        var material = new MiscItemUnit(lua.GetInt32($"Material{number}_ItemID", 0), lua.GetInt32($"Material{number}_ItemCount", 0));
        if (type == ZVM_REWARD_TYPE.RT_MISC)
        {
            miscMaterials.Add(material);
        }
        else if (type == ZVM_REWARD_TYPE.RT_EQUIP)
        {
            equipMaterials.Add(material);
        }
        else
        {
            // The recipe itself is still loaded, only without this material.
            ZVMTempletError.Add($"[EquipUpgrade] unsupported rewardType:{type} filename:{lua.Place}");
        }
    }

    void Report(string message) => ZVMTempletError.Add($"[ItemEquipUpgradeTemple:{upgradeIdx}] {message}");
}
