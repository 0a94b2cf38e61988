using static Veltrane.Client.ZVCStringTable;
using static Veltrane.Client.ZVCUIBaseSceneMenu;
using static Veltrane.Client.ZVCUILab;
using static Veltrane.Client.ZVCUIUnitInfo;

namespace Veltrane.Client;

/// <remarks>The rooms of the base, and what is done in them.</remarks>
public static partial class ZVCUtilString
{
    public static string GetMenuName(UNIT_INFO_TAB_STATE state) =>
        state == UNIT_INFO_TAB_STATE.NEGOTIATION ? GET_STRING_NEGOTIATE : GetLabSelectUnitMenuName(InLab(state));

    public static string GetEmptyMessage(UNIT_INFO_TAB_STATE state) =>
        state == UNIT_INFO_TAB_STATE.NEGOTIATION ? GET_STRING_NEGOTIATE_NO_EXIST_UNIT : GetLabSelectUnitEmptyMsg(InLab(state));

    public static string GetLabMenuName(LAB_DETAIL_STATE state) =>
        GetString($"SI_DP_LAB_MENU_NAME_{(IsLabWork(state) ? state : LAB_DETAIL_STATE.LDS_MENU)}");

    public static string GetLabSelectUnitMenuName(LAB_DETAIL_STATE state) =>
        IsLabWork(state) ? GetString($"SI_DP_LAB_SELECT_UNIT_MENU_NAME_{state}") : "";

    public static string GetLabSelectUnitEmptyMsg(LAB_DETAIL_STATE state) =>
        IsLabWork(state) ? GetString($"SI_DP_LAB_SELECT_UNIT_EMPTY_MSG_{state.ToString()["LDS_UNIT_".Length..]}") : "";

    public static string GetBaseMenuName(BaseSceneMenuType type) => GetString($"SI_DP_BASE_MENU_NAME_{RoomKey(type) ?? "BASE"}");

    public static string GetBaseMenuNameEng(BaseSceneMenuType type) => GetString($"SI_DP_BASE_MENU_NAME_ENG_{RoomKey(type) ?? "FACTORY"}");

    public static string GetBaseSubMenuDetail(BaseSceneMenuType type) =>
        GetString($"SI_DP_BASE_SUB_MENU_DETAIL_{RoomKey(type) ?? "FACTORY"}");

    public static string GetRefineResultMsg(ZVM_EQUIP_REFINE_RESULT result) =>
        GetString($"SI_DP_REFINE_RESULT_MSG_{Enum.GetName(result) ?? "UNKNOWN"}");

    public static string GetEquipUpgradeStateString(ZVC_EQUIP_UPGRADE_STATE state) =>
        state switch
        {
            ZVC_EQUIP_UPGRADE_STATE.NEED_ENHANCE => GetString("SI_PF_FACTORY_UPGRADE_STATE_ENHANCE"),
            ZVC_EQUIP_UPGRADE_STATE.NEED_PRECISION => GetString("SI_PF_FACTORY_UPGRADE_STATE_TUNING"),
            ZVC_EQUIP_UPGRADE_STATE.NOT_HAVE => GetString("SI_PF_FACTORY_UPGRADE_STATE_NOHAVE"),
            _ => "",
        };

    /// <summary>1 is complete.</summary>
    public static string GetEnhanceProgressString(float progress) => progress >= 1 ? "MAX" : $"{(int)MathF.Floor(progress * 100)}%";

    static bool IsLabWork(LAB_DETAIL_STATE state) =>
        state is >= LAB_DETAIL_STATE.LDS_UNIT_ENHANCE and <= LAB_DETAIL_STATE.LDS_UNIT_SKILL_TRAIN;

    static LAB_DETAIL_STATE InLab(UNIT_INFO_TAB_STATE state) =>
        state switch
        {
            UNIT_INFO_TAB_STATE.LIMIT_BREAK => LAB_DETAIL_STATE.LDS_UNIT_LIMITBREAK,
            UNIT_INFO_TAB_STATE.SKILL_TRAIN => LAB_DETAIL_STATE.LDS_UNIT_SKILL_TRAIN,
            _ => LAB_DETAIL_STATE.LDS_INVALID,
        };

    static string? RoomKey(BaseSceneMenuType type) =>
        type is >= BaseSceneMenuType.Lab and <= BaseSceneMenuType.Personnel ? type.ToString().ToUpperInvariant() : null;
}
