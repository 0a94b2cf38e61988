namespace Veltrane.Model;

public static partial class ZVMSkinManager
{
    public static void LoadFromLua() =>
        ZVMTempletContainer<ZVMSkinTemplet>.Load("AB_SCRIPT", "LUA_SKIN_TEMPLET", "SkinTemplet", ZVMSkinTemplet.LoadFromLUA);

    public static ZVMSkinTemplet? GetSkinTemplet(int skinID) => skinID == 0 ? null : ZVMTempletContainer<ZVMSkinTemplet>.Find(skinID);

    /// <summary>Null for a skin that does not fit the unit.</summary>
    public static ZVMSkinTemplet? GetSkinTemplet(int skinID, int unitID) =>
        GetSkinTemplet(skinID) is { } skin && IsSkinForCharacter(unitID, skin) ? skin : null;

    /// <summary>What the unit wears.</summary>
    public static ZVMSkinTemplet? GetSkinTemplet(ZVMUnitData? unitData) =>
        unitData is null ? null : GetSkinTemplet(unitData.m_SkinID, unitData.m_UnitID);

    public static List<ZVMSkinTemplet> GetSkinTemplets(string skinStrID) =>
        [.. ZVMTempletContainer<ZVMSkinTemplet>.Values.Where(skin => skin.m_SkinStrID == skinStrID)];

    public static bool IsSkinForCharacter(int unitID, int skinID) => IsSkinForCharacter(unitID, GetSkinTemplet(skinID));

    /// <summary>A skin fits all forms of its unit. A trophy wears its own only.</summary>
    public static bool IsSkinForCharacter(int unitID, ZVMSkinTemplet? templet) =>
        templet is not null
        && (templet.m_SkinEquipUnitID == unitID || (ZVMUnitTempletBase.Find(unitID)?.IsSameBaseUnit(templet.m_SkinEquipUnitID) ?? false));

    public static ZVM_ERROR_CODE CanEquipSkin(ZVMUserData userData, ZVMUnitData? unitData, int newSkinID)
    {
        if (unitData is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_NOT_EXIST;
        }

        if (newSkinID == 0)
        {
            return ZVM_ERROR_CODE.NEC_OK;
        }

        if (unitData.isSeized)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_UNIT_IS_SEIZED;
        }

        if (!userData.m_InventoryData.HasItemSkin(newSkinID))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_SKIN_NOT_OWNED;
        }

        return IsSkinForCharacter(unitData.m_UnitID, newSkinID) ? ZVM_ERROR_CODE.NEC_OK : ZVM_ERROR_CODE.NEC_FAIL_SKIN_UNIT_NOT_MATCH;
    }

    /// <summary>Null for a unit without any. Skins that only their owners see count as seen without an inventory.</summary>
    public static List<ZVMSkinTemplet>? GetSkinlistForCharacter(int unitID, ZVMInventoryData? inventoryData)
    {
        var baseUnitID = GetBaseUnitID(unitID);
        var skins = ZVMTempletContainer<ZVMSkinTemplet>.Values.Where(skin => IsMadeFor(skin, baseUnitID)).ToList();
        return skins.Count == 0
            ? null
            : skins.FindAll(skin => inventoryData is null || !skin.m_bExclude || inventoryData.HasItemSkin(skin.m_SkinID));
    }

    public static bool IsCharacterHasSkin(int unitID)
    {
        var baseUnitID = GetBaseUnitID(unitID);
        return ZVMTempletContainer<ZVMSkinTemplet>.Find(skin => IsMadeFor(skin, baseUnitID)) is not null;
    }

    /// <summary>Skins are made for the base form of a unit. Trophies stand for themselves.</summary>
    public static int GetBaseUnitID(int unitID) =>
        ZVMUnitTempletBase.Find(unitID) is { m_BaseUnitID: not 0 } unit && !unit.IsTrophy() ? unit.m_BaseUnitID : unitID;

    /// <summary>The cut-in of the unit's hyper skill, which its skin may replace.</summary>
    public static string GetSkillCutin(ZVMUnitData? unitData, string origName) =>
        GetSkinTemplet(unitData) is { } skin && skin.ChangesHyperCutin() ? skin.m_HyperSkillCutin : origName;

    static bool IsMadeFor(ZVMSkinTemplet skin, int unitID) => skin.m_SkinEquipUnitID == unitID && skin.EnableByTag;
}
