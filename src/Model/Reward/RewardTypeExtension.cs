/*
 * Finds the name of a reward by taking its id to the manager or table that defines rewards of its
 * type. The switch yields null both for an id without a definition and for a type without a case,
 * and the closing ?? turns either into empty text.
 */
namespace Veltrane.Model;

public static class RewardTypeExtension
{
    /// <summary>
    /// Player experience has no definition to look up, so its name is this fixed text and the id is
    /// ignored.
    /// </summary>
    const string UserExpName = "사장 경험치";

    /// <summary>The name in the definition of what is granted, as a rule a string key; empty for what has none.</summary>
    public static string ParseName(this ZVM_REWARD_TYPE rewardType, int id) =>
        rewardType switch
        {
            ZVM_REWARD_TYPE.RT_UNIT or ZVM_REWARD_TYPE.RT_SHIP or ZVM_REWARD_TYPE.RT_OPERATOR => ZVMUnitManager
                .GetUnitTempletBase(id)
                ?.m_Name,
            ZVM_REWARD_TYPE.RT_MISC or ZVM_REWARD_TYPE.RT_MISSION_POINT => ZVMItemManager.GetItemMiscTempletByID(id)?.m_ItemMiscName,
            ZVM_REWARD_TYPE.RT_USER_EXP => UserExpName,
            ZVM_REWARD_TYPE.RT_EQUIP => ZVMItemManager.GetEquipTemplet(id)?.m_ItemEquipName,
            ZVM_REWARD_TYPE.RT_MOLD => ZVMItemManager.GetItemMoldTempletByID(id)?.m_MoldName,
            ZVM_REWARD_TYPE.RT_SKIN => ZVMSkinManager.GetSkinTemplet(id)?.m_Title,
            ZVM_REWARD_TYPE.RT_BUFF => ZVMCompanyBuffManager.GetCompanyBuffTemplet(id)?.m_CompanyBuffTitle,
            ZVM_REWARD_TYPE.RT_EMOTICON => ZVMEmoticonTemplet.Find(id)?.m_EmoticonStrID,
            _ => null,
        } ?? "";
}
