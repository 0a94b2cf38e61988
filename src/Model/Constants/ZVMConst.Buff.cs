/*
 * Names the effects of company buffs in an enum nested in ZVMConst.
 */
namespace Veltrane.Model;

public static partial class ZVMConst
{
    public static class Buff
    {
        /// <summary>The effects that a company buff can have.</summary>
        public enum BuffType
        {
            /// <summary>
            /// The members are numbered by position, from NONE as 0 to the last one as 11, so one
            /// inserted in between shifts the numbers of all that follow.
            /// </summary>
            NONE,
            WARFARE_DUNGEON_REWARD_CREDIT,
            WARFARE_DUNGEON_REWARD_EXP_UNIT,
            WARFARE_DUNGEON_REWARD_EXP_COMPANY,
            WARFARE_ZERODUZE_DISCOUNT,
            WARFARE_DUNGEON_ZERODUZE_DISCOUNT,
            PVP_POINT_CHARGE,
            ALL_PVP_POINT_REWARD,
            WORLDMAP_MISSION_COMPLETE_RATIO_BONUS,
            BASE_PERSONNAL_NEGOTIATION_CREDIT_DISCOUNT,
            BASE_FACTORY_CRAFT_CREDIT_DISCOUNT,
            BASE_FACTORY_ENCHANT_TUNING_CREDIT_DISCOUNT,
        }
    }
}
