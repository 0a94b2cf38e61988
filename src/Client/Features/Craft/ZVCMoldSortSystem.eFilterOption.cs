/*
 * Lists the filter options for molds; the filtering takes ranges and differences of these values,
 * so the order within each run of parts, tiers, types, units and grades must stay.
 */
namespace Veltrane.Client;

public sealed partial class ZVCMoldSortSystem
{
    public enum eFilterOption
    {
        Mold_Parts_All,
        Mold_Parts_Weapon,
        Mold_Parts_Defence,
        Mold_Parts_Acc,
        Mold_Tier_1,
        Mold_Tier_2,
        Mold_Tier_3,
        Mold_Tier_4,
        Mold_Tier_5,
        Mold_Tier_6,
        Mold_Tier_7,
        Mold_Type_Normal,
        Mold_Type_Raid,
        Mold_Type_Etc,
        Mold_Status_Enable,
        Mold_Status_Disable,
        Mold_Unit_Counter,
        Mold_Unit_Soldier,
        Mold_Unit_Mechanic,
        Mold_Unit_Etc,
        Mold_Grade_SSR,
        Mold_Grade_SR,
        Mold_Grade_R,
        Mold_Grade_N,
    }
}
