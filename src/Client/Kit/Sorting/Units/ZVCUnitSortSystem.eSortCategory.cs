/*
 * Names what a roster can be ordered by, numbered implicitly from None at 0, so a new entry in the
 * middle shifts the later ones.
 */
namespace Veltrane.Client;

public abstract partial class ZVCUnitSortSystem
{
    public enum eSortCategory
    {
        None,
        Level,
        Rarity,
        UnitSummonCost,
        UnitPower,
        UID,
        ID,
        IDX,
        UnitAttack,
        UnitHealth,
        UnitDefense,
        UnitCrit,
        UnitHit,
        UnitEvade,
        UnitReduceSkillCool,
        Decked,
        PlayerLevel,
        LoginTime,
        ScoutProgress,
        SetOption,
        LimitBreakPossible,
        Transcendence,
        UnitLoyalty,
        Squad_Dungeon,
        Squad_Warfare,
        Squad_Gauntlet,
        GuildGrade,
        GuildWeeklyPoint,
        GuildTotalPoint,
        Favorite,
        /// <summary>
        /// Custom1 to Custom3 have no fixed meaning: lstCustomSortFunc in the list's options
        /// supplies it.
        /// </summary>
        Custom1,
        Custom2,
        Custom3,
    }
}
