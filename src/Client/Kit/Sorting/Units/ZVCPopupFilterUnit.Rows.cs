/*
 * Declares the filter rows that units and ships have beyond those of the base class. Each AddRow
 * call takes a category, a title and pairs of an option and its label. AddRows hands over the rows
 * on kinds first, then those on a unit's life, and the base class's rows last.
 */
using static Veltrane.Client.ZVCUnitSortSystem;
using static Veltrane.Client.ZVCUnitSortSystem.eFilterOption;

namespace Veltrane.Client;

public sealed partial class ZVCPopupFilterUnit
{
    protected override void AddRows()
    {
        AddKinds();
        AddLife();
        // Called last, unlike in the operator popup, where the base class's rows go ahead of the
        // added one.
        base.AddRows();
    }

    void AddKinds()
    {
        // These two have a category of their own, apart from UnitType below, though their labels
        // are style names too.
        AddRow(
            eFilterCategory.MonsterType,
            "SI_FILTER_ENEMIES",
            (Unit_Replacer, "SI_DP_UNIT_STYLE_NAME_NUST_REPLACER"),
            (Unit_Corrupted, "SI_DP_UNIT_STYLE_NAME_NUST_CORRUPTED")
        );
        AddRow(
            eFilterCategory.UnitType,
            "SI_KIND_STYLES",
            (Unit_Counter, "SI_DP_UNIT_STYLE_NAME_NUST_COUNTER"),
            (Unit_Soldier, "SI_DP_UNIT_STYLE_NAME_NUST_SOLDIER"),
            (Unit_Mechanic, "SI_DP_UNIT_STYLE_NAME_NUST_MECHANIC"),
            (Unit_Trainer, "SI_DP_UNIT_STYLE_NAME_NUST_TRAINER")
        );
        // Has the same title key as the UnitType row, so the category is what tells the two apart.
        AddRow(
            eFilterCategory.ShipType,
            "SI_KIND_STYLES",
            (Ship_Assault, "SI_DP_UNIT_STYLE_NAME_NUST_SHIP_ASSAULT"),
            (Ship_Cruiser, "SI_DP_UNIT_STYLE_NAME_NUST_SHIP_CRUISER"),
            (Ship_Heavy, "SI_DP_UNIT_STYLE_NAME_NUST_SHIP_HEAVY"),
            (Ship_Special, "SI_DP_UNIT_STYLE_NAME_NUST_SHIP_SPECIAL")
        );
        AddRow(
            eFilterCategory.UnitRole,
            "SI_KIND_ROLES",
            (Role_Striker, "SI_DP_UNIT_ROLE_TYPE_NURT_STRIKER"),
            (Role_Defender, "SI_DP_UNIT_ROLE_TYPE_NURT_DEFENDER"),
            (Role_Ranger, "SI_DP_UNIT_ROLE_TYPE_NURT_RANGER"),
            (Role_Sniper, "SI_DP_UNIT_ROLE_TYPE_NURT_SNIPER"),
            (Role_Supporter, "SI_DP_UNIT_ROLE_TYPE_NURT_SUPPORTER"),
            (Role_Siege, "SI_DP_UNIT_ROLE_TYPE_NURT_SIEGE"),
            (Role_Tower, "SI_DP_UNIT_ROLE_TYPE_NURT_TOWER")
        );
        AddRow(
            eFilterCategory.UnitMoveType,
            "SI_FILTER_MOVES",
            (Unit_Move_Ground, "SI_DP_MOVE_TYPE_TEXT_MT_LAND"),
            (Unit_Move_Air, "SI_DP_MOVE_TYPE_TEXT_MT_AIR")
        );
        // Unit_Target_All is an option in its own right: choosing it is a different selection from
        // choosing ground and air together.
        AddRow(
            eFilterCategory.UnitTargetType,
            "SI_KIND_TARGETS",
            (Unit_Target_Ground, "SI_DP_ATK_TYPE_TEXT_NFTT_FAR_ENEMY_LAND"),
            (Unit_Target_Air, "SI_DP_ATK_TYPE_TEXT_NFTT_FAR_ENEMY_AIR"),
            (Unit_Target_All, "SI_DP_ATK_TYPE_TEXT_NFTT_FAR_ENEMY")
        );
        // Builds ten options by name: cost 3 gives Unit_Cost_3 with the label 3. Each name from
        // Unit_Cost_1 to Unit_Cost_10 has to exist in eFilterOption, since Enum.Parse throws on an
        // unknown one and the compiler does not notice a rename. The labels are plain numbers
        // where other rows pass string keys.
        AddRow(
            eFilterCategory.Cost,
            "SI_DP_SORT_COST",
            [.. Enumerable.Range(1, 10).Select(static cost => (Enum.Parse<eFilterOption>($"Unit_Cost_{cost}"), $"{cost}"))]
        );
        AddRow(
            eFilterCategory.SpecialType,
            "SI_FILTER_SPECIAL",
            (SpecialType_Awaken, "SI_CARD_AWAKENED"),
            (SpecialType_Rearm, "SI_CARD_REARMED")
        );
    }

    void AddLife()
    {
        // The two opposites are separate options, so a selection can hold either, both or neither.
        AddRow(eFilterCategory.Scout, "SI_FILTER_SCOUT", (CanScout, "SI_FILTER_CAN_SCOUT"), (NoScout, "SI_FILTER_NO_SCOUT"));
        AddRow(eFilterCategory.InRoom, "SI_FILTER_DORM", (InRoom, "SI_FILTER_IN_ROOM"), (OutRoom, "SI_FILTER_OUT_ROOM"));
        // The labels are literal text and divide loyalty into three bands: 99 belongs to the
        // middle one, 100 to Loyalty_Max. Changing a label does not move the limits that the
        // filter itself tests.
        AddRow(eFilterCategory.Loyalty, "SI_DP_LOYALTY", (Loyalty_Zero, "0"), (Loyalty_Intermediate, "1–99"), (Loyalty_Max, "100"));
        AddRow(
            eFilterCategory.LifeContract,
            "SI_FILTER_LIFETIME",
            (LifeContract_Unsigned, "SI_FILTER_UNSIGNED"),
            (LifeContract_Signed, "SI_FILTER_SIGNED")
        );
    }
}
