/*
 * Turns styles, roles, target types, grades and skill types into display texts. Most keys are a
 * fixed prefix plus the enum member's own name, so renaming a member also changes the key it looks
 * up. Range checks decide which values have a text, and they rely on the numeric order of the
 * enums. Methods that take a templet or unit id read the values from it and pass them to the
 * methods for single values.
 */
using static Veltrane.Model.ZVM_FIND_TARGET_TYPE;
using static Veltrane.Model.ZVM_UNIT_ROLE_TYPE;
using static Veltrane.Model.ZVM_UNIT_STYLE_TYPE;

namespace Veltrane.Client;

/// <remarks>What styles, roles and the like are called. A member without a name gives an empty text.</remarks>
public static partial class ZVCUtilString
{
    /// <summary>
    /// NUST_COUNTER, for example, looks up SI_DP_UNIT_STYLE_NAME_NUST_COUNTER. A style added to the
    /// enum inside the range needs a table entry at once.
    /// </summary>
    public static string GetUnitStyleName(ZVM_UNIT_STYLE_TYPE type) =>
        type is (>= NUST_COUNTER and <= NUST_SHIP_ETC) or NUST_ENCHANT or NUST_OPERATOR
            ? ZVCStringTable.GetString($"SI_DP_UNIT_STYLE_NAME_{type}")
            : "";

    /// <summary>
    /// Accepts the range alone, without the two extra styles that GetUnitStyleName lists beside it.
    /// </summary>
    public static string GetUnitStyleEngName(ZVM_UNIT_STYLE_TYPE type) =>
        type is >= NUST_COUNTER and <= NUST_SHIP_ETC ? ZVCStringTable.GetString($"SI_DP_UNIT_STYLE_ENG_NAME_{type}") : "";

    /// <summary>
    /// Ships are recognised by ZVMUnitManager and not by the range, so a style that is neither up
    /// to NUST_MECHANIC nor a ship gives an empty text.
    /// </summary>
    public static string GetUnitStyleDesc(ZVM_UNIT_STYLE_TYPE type) =>
        type is >= NUST_COUNTER and <= NUST_MECHANIC || ZVMUnitManager.IsShipType(type)
            ? ZVCStringTable.GetString($"SI_DP_UNIT_STYLE_DESC_{type}")
            : "";

    /// <summary>The style, and the second one if there is any.</summary>
    public static string GetUnitStyleString(ZVMUnitTempletBase? unitTempletBase) =>
        BothStyles(unitTempletBase, GetUnitStyleName, GetUnitStyleName);

    /// <summary>The same in English, with the second style in its colour.</summary>
    public static string GetUnitStyleMarkString(ZVMUnitTempletBase? unitTempletBase) =>
        BothStyles(
            unitTempletBase,
            GetUnitStyleEngName,
            static style =>
                GetUnitSubTypeColorCode(style) is { Length: > 0 } color
                    ? $"<color=#{color}>{GetUnitStyleEngName(style)}</color>"
                    : GetUnitStyleEngName(style)
        );

    /// <summary>
    /// Six hex digits without the leading #, which GetUnitStyleMarkString adds. Empty means that no
    /// colour tag is put around the name.
    /// </summary>
    public static string GetUnitSubTypeColorCode(ZVM_UNIT_STYLE_TYPE type) =>
        type switch
        {
            NUST_CORRUPTED => "EC2200",
            NUST_REPLACER => "FF0081",
            _ => "",
        };

    /// <summary>Trophies and some enemies have none.</summary>
    public static string GetRoleText(ZVMUnitTempletBase? unitTempletBase) =>
        unitTempletBase is null or { m_ZVM_UNIT_ROLE_TYPE: NURT_INVALID }
            ? ""
            : GetRoleText(unitTempletBase.m_ZVM_UNIT_ROLE_TYPE, unitTempletBase.m_bAwaken);

    /// <summary>
    /// Awakened units have entries of their own: NURT_STRIKER with bAwaken reads
    /// SI_DP_ROLE_TEXT_NURT_STRIKER_AWAKEN.
    /// </summary>
    public static string GetRoleText(ZVM_UNIT_ROLE_TYPE type, bool bAwaken = false)
    {
        if (type is >= NURT_STRIKER and <= NURT_TOWER)
        {
            return ZVCStringTable.GetString($"SI_DP_ROLE_TEXT_{type}{(bAwaken ? "_AWAKEN" : "")}");
        }

        // The overload for templets returns early for NURT_INVALID, so units without a role do not
        // fill the log.
        Log.Error($"not implemented type : {type}");
        return "";
    }

    public static string GetMoveTypeText(bool bAirUnit) =>
        ZVCStringTable.GetString(bAirUnit ? "SI_DP_MOVE_TYPE_TEXT_MT_AIR" : "SI_DP_MOVE_TYPE_TEXT_MT_LAND");

    /// <summary>Players are not told whether the near or the far enemy comes first.</summary>
    public static string GetAtkTypeText(ZVM_FIND_TARGET_TYPE type) =>
        type switch
        {
            NFTT_NEAR_ENEMY or NFTT_NEAR_ENEMY_AIR_FIRST or NFTT_FAR_ENEMY_BOSS_LAST => GetAtkTypeText(NFTT_FAR_ENEMY),
            NFTT_NEAR_ENEMY_LAND or NFTT_NEAR_ENEMY_LAND_RANGER_SUPPORTER_SNIPER_FIRST or NFTT_FAR_ENEMY_LAND_BOSS_LAST => GetAtkTypeText(
                NFTT_FAR_ENEMY_LAND
            ),
            NFTT_NEAR_ENEMY_AIR or NFTT_FAR_ENEMY_AIR_BOSS_LAST => GetAtkTypeText(NFTT_FAR_ENEMY_AIR),
            NFTT_ENEMY_BOSS_ONLY => GetAtkTypeText(NFTT_ENEMY_BOSS),
            >= NFTT_NO and <= NFTT_NEAR_MY_TEAM_LOW_HP_AIR => ZVCStringTable.GetString($"SI_DP_ATK_TYPE_TEXT_{type}"),
            _ => "",
        };

    /// <summary>
    /// Anything outside R to SSR, unknown values included, is shown as NUG_N, so this has no empty
    /// result of its own and logs nothing.
    /// </summary>
    public static string GetGradeString(ZVM_UNIT_GRADE grade) =>
        ZVCStringTable.GetString(
            $"SI_DP_UNIT_GRADE_STRING_{(grade is >= ZVM_UNIT_GRADE.NUG_R and <= ZVM_UNIT_GRADE.NUG_SSR ? grade : ZVM_UNIT_GRADE.NUG_N)}"
        );

    public static string GetSkillTypeName(ZVM_SKILL_TYPE type)
    {
        if (type is >= ZVM_SKILL_TYPE.NST_PASSIVE and <= ZVM_SKILL_TYPE.NST_LEADER)
        {
            // The leader skill lies inside the range but has a key that does not follow the
            // pattern, so it is picked out before the key is built.
            return ZVCStringTable.GetString(
                type == ZVM_SKILL_TYPE.NST_LEADER ? "SI_PF_REARM_LEADER_SKILL" : $"SI_DP_SKILL_TYPE_NAME_{type}"
            );
        }

        Log.Error("Unknown skill type");
        return "";
    }

    /// <summary>
    /// An unknown id and a unit without any of the tags both give an empty text.
    /// </summary>
    public static string GetUnitAbilityName(int unitID)
    {
        if (ZVMUnitManager.GetUnitTempletBase(unitID) is not { } unit)
        {
            return "";
        }

        (bool Has, string Key)[] tags =
        [
            (unit.m_bRespawnFreePos, "SI_DP_UNIT_ABILITY_NAME_TAG_RESPAWN_FREE_POS"),
            (unit.m_bTagRevenge, "SI_DP_UNIT_ABILITY_NAME_TAG_REVENGE"),
            (unit.m_bTagPatrol, "SI_DP_UNIT_ABILITY_NAME_TAG_PATROL"),
            (unit.m_bTagSwingby, "SI_DP_UNIT_ABILITY_NAME_TAG_SWINGBY"),
            (unit.m_StopDefaultCoolTime, "SI_PF_POPUP_UNIT_INFOPOPUP_FURY"),
        ];
        // Keeps the order of the array and looks up only the tags the unit has. With revenge and
        // patrol set, the two names stand three spaces apart.
        return string.Join("   ", tags.Where(static tag => tag.Has).Select(static tag => ZVCStringTable.GetString(tag.Key)));
    }

    /// <summary>Empty for a unit that comes alone.</summary>
    public static string GetRespawnCountText(int unitID) =>
        ZVMUnitManager.GetUnitStatTemplet(unitID) is { m_RespawnCount: > 1 } stats ? $" ×{stats.m_RespawnCount}" : "";

    /// <summary>Whom a slot of a ship's module serves, and with what.</summary>
    /// <param name="format">Takes the stat's name and its value.</param>
    public static string GetSlotOptionString(ZVMShipCmdSlot? slot, string format = "{0} {1}")
    {
        if (slot is null)
        {
            return "";
        }

        // The name is chosen by the sum of value and factor, so 0 and -5 pass on -5 and the sign
        // is kept. The value text below gets the two separately.
        var name = GetStatShortName(slot.statType, slot.statValue + slot.statFactor);
        // Styles come first, then roles, then the stat, as in "[A, B] [C] Name Value". Only the
        // last part follows the caller's format.
        return Bracketed([.. slot.targetStyleType.Select(GetUnitStyleName)])
            + Bracketed([.. slot.targetRoleType.Select(static role => GetRoleText(role))])
            + string.Format(
                System.Globalization.CultureInfo.CurrentCulture,
                format,
                name,
                GetShipModuleStatValue(slot.statType, slot.statValue, slot.statFactor)
            );

        // No targets leave no empty brackets, and the space at the end parts the group from what
        // follows.
        static string Bracketed(string[] names) => names.Length == 0 ? "" : $"[{string.Join(", ", names)}] ";
    }

    /// <summary>
    /// The player's name is passed before the unit's, and the table text has to number its slots in
    /// that order.
    /// </summary>
    public static string GetLifetimeContractDesc(ZVMUnitTempletBase unitTempletBase, string playerName) =>
        ZVCStringTable.GetString("SI_DP_LIFETIME_CONTRACT_DESC_UNIT_TITLE", unitTempletBase.GetUnitTitle())
        + "\n\n"
        + ZVCStringTable.GetString("SI_DP_LIFETIME_CONTRACT_DESC_UNIT_NAME", playerName, unitTempletBase.GetUnitName());

    /// <summary>
    /// NUST_INVALID as second style means there is none, and then no space is added either. The two
    /// functions let the second style look different from the first.
    /// </summary>
    static string BothStyles(ZVMUnitTempletBase? unit, Func<ZVM_UNIT_STYLE_TYPE, string> main, Func<ZVM_UNIT_STYLE_TYPE, string> second) =>
        unit is null ? ""
        : unit.m_ZVM_UNIT_STYLE_TYPE_SUB == NUST_INVALID ? main(unit.m_ZVM_UNIT_STYLE_TYPE)
        : $"{main(unit.m_ZVM_UNIT_STYLE_TYPE)} {second(unit.m_ZVM_UNIT_STYLE_TYPE_SUB)}";
}
