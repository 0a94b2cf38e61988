/*
 * Builds the text that describes a company buff, one line per effect, from the buff's table entry.
 * Each line joins a name from EffectOf, a sign from SignOf and the stored ratio with a percent
 * sign. The list of effects ends at the first entry of type NONE, and whatever follows that entry
 * is left out. An unknown buff ID gives an empty text.
 */
namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>A line for each effect.</summary>
    public static string GetCompanyBuffDesc(int buffID) =>
        ZVMCompanyBuffTemplet.Find(buffID) is { } buff
            ? string.Join(
                '\n',
                buff.m_CompanyBuffInfoList.TakeWhile(static info => info.m_CompanyBuffType != ZVMConst.Buff.BuffType.NONE)
                    .Select(static info => $"{EffectOf(info.m_CompanyBuffType)} {SignOf(info.m_CompanyBuffType)}{info.m_CompanyBuffRatio}%")
            )
            : "";

    /// <summary>
    /// The sign depends on the type alone and the ratio is printed as stored: a 10 reads "-10%" for
    /// this type and "+10%" for others.
    /// </summary>
    static char SignOf(ZVMConst.Buff.BuffType type) => type == ZVMConst.Buff.BuffType.WARFARE_ZERODUZE_DISCOUNT ? '-' : '+';

    /// <summary>
    /// A type without an arm here gets an empty name but keeps its line: a ratio of 5 then reads "
    /// +5%", with the space in front.
    /// </summary>
    static string EffectOf(ZVMConst.Buff.BuffType type) =>
        type switch
        {
            ZVMConst.Buff.BuffType.WARFARE_DUNGEON_REWARD_CREDIT => ZVCUtilString.GET_EVENT_BUFF_TYPE_RWDBOUNS_CREDIT,
            ZVMConst.Buff.BuffType.WARFARE_DUNGEON_REWARD_EXP_UNIT => ZVCUtilString.GET_EVENT_BUFF_TYPE_RWDBOUNS_EXP_UNIT,
            ZVMConst.Buff.BuffType.WARFARE_DUNGEON_REWARD_EXP_COMPANY => ZVCUtilString.GET_EVENT_BUFF_TYPE_RWDBOUNS_EXP_PLAYER,
            ZVMConst.Buff.BuffType.WARFARE_ZERODUZE_DISCOUNT => ZVCUtilString.GET_EVENT_BUFF_TYPE_WARFARE_ETNM_DISCOUNT,
            ZVMConst.Buff.BuffType.WARFARE_DUNGEON_ZERODUZE_DISCOUNT => ZVCUtilString.GET_EVENT_BUFF_TYPE_WARFARE_DUNGEON_ETNM_DISCOUNT,
            ZVMConst.Buff.BuffType.PVP_POINT_CHARGE => ZVCUtilString.GET_EVENT_BUFF_TYPE_PVP_POINT_CHARGE,
            ZVMConst.Buff.BuffType.ALL_PVP_POINT_REWARD => ZVCUtilString.GET_EVENT_BUFF_TYPE_PVP_POINT_REWARD,
            ZVMConst.Buff.BuffType.WORLDMAP_MISSION_COMPLETE_RATIO_BONUS => ZVCUtilString.GET_EVENT_BUFF_TYPE_CITY_MISSION_WMMR_S_UP,
            ZVMConst.Buff.BuffType.BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT =>
                ZVCUtilString.GET_EVENT_BUFF_TYPE_NEGOTIATION_CREDIT_DISCOUNT,
            ZVMConst.Buff.BuffType.BASE_FACTORY_CRAFT_CREDIT_DISCOUNT => ZVCUtilString.GET_EVENT_BUFF_TYPE_FACTORY_CRAFT_CREDIT_DISCOUNT,
            ZVMConst.Buff.BuffType.BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT =>
                ZVCUtilString.GET_EVENT_BUFF_TYPE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT,
            _ => "",
        };
}
