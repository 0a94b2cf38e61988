/*
 * Works out how far the player's room for equipment, units, ships, operators and trophies can
 * grow, and what a step costs. The current caps live in the user's inventory and army data; the
 * constants and the expansions table give step sizes and limits. The Can methods and
 * ExpandInventory only calculate, with Fits comparing the new cap to the limit.
 * UpdateInventoryCount is what writes a cap back, so a change takes a check first and a store
 * afterwards.
 */
namespace Veltrane.Model;

/// <summary>How many units and pieces of equipment the player has room for, and what more room costs.</summary>
public static partial class ZVMInventoryManager
{
    /// <summary>The item with which each step is paid.</summary>
    public const int INVENTORY_EXPAND_ITEM_ID = 101;

    // Room that one step adds.
    public const int EQUIP_EXPAND_COUNT = 5;
    public const int UNIT_EXPAND_COUNT = 5;
    public const int SHIP_EXPAND_COUNT = 1;
    public const int OPERATOR_EXPAND_COUNT = 5;
    public const int TROPHY_EXPAND_COUNT = 10;

    /// <summary>
    /// The most room each kind may reach. The limit itself is still allowed: 1995 places for
    /// equipment can grow by one step to 2000.
    /// </summary>
    public const int MAX_EQUIP_EXPAND_COUNT = 2000;
    public const int MAX_UNIT_EXPAND_COUNT = 1100;
    public const int MAX_SHIP_EXPAND_COUNT = 60;
    public const int MAX_OPERATOR_EXPAND_COUNT = 500;
    public const int MAX_TROPHY_EXPAND_COUNT = 2000;

    // Price of one step.
    public const int EQUIP_EXPAND_ITEM_COUNT = 50;
    public const int UNIT_EXPAND_ITEM_COUNT = 100;
    public const int SHIP_EXPAND_ITEM_COUNT = 100;
    public const int OPERATOR_EXPAND_ITEM_COUNT = 100;
    public const int TROPHY_EXPAND_ITEM_COUNT = 50;

    // What everybody begins with.
    public const int MIN_EQUIP_EXPAND_COUNT = 300;
    /// <summary>
    /// From 200 to 1100 places in steps of 5 makes 180 steps for units, which at 100 each cost
    /// 18000 of the payment item.
    /// </summary>
    public const int MIN_UNIT_EXPAND_COUNT = 200;
    public const int MIN_SHIP_EXPAND_COUNT = 10;
    public const int MIN_OPERATOR_EXPAND_COUNT = 300;
    /// <summary>
    /// Equal to the trophy limit, so whoever has this much room cannot add a step: 2000 + 10 is
    /// above 2000.
    /// </summary>
    public const int MIN_TROPHY_EXPAND_COUNT = 2000;

    /// <summary>The size of one step and the most room, by kind. The first entry stands for no kind.</summary>
    static readonly (int Step, int Max)[] expansions =
    [
        (0, 0),
        (EQUIP_EXPAND_COUNT, MAX_EQUIP_EXPAND_COUNT),
        (UNIT_EXPAND_COUNT, MAX_UNIT_EXPAND_COUNT),
        (SHIP_EXPAND_COUNT, MAX_SHIP_EXPAND_COUNT),
        (OPERATOR_EXPAND_COUNT, MAX_OPERATOR_EXPAND_COUNT),
        (TROPHY_EXPAND_COUNT, MAX_TROPHY_EXPAND_COUNT),
    ];

    /// <summary>
    /// No kind counts as valid here, as it has a row of zeros in the table. Callers that need a
    /// real kind must rule it out themselves.
    /// </summary>
    public static bool IsValidExpandType(ZVM_INVENTORY_EXPAND_TYPE type) =>
        type is >= ZVM_INVENTORY_EXPAND_TYPE.NIET_NONE and < ZVM_INVENTORY_EXPAND_TYPE.NEIT_MAX;

    /// <summary>How much room there is, not how much of it is used.</summary>
    public static int GetCurrentInventoryCount(ZVM_INVENTORY_EXPAND_TYPE type, ZVMUserData user) =>
        type switch
        {
            ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP => user.m_InventoryData.m_MaxItemEqipCount,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT => user.m_ArmyData.m_MaxUnitCount,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP => user.m_ArmyData.m_MaxShipCount,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR => user.m_ArmyData.m_MaxOperatorCount,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_TROPHY => user.m_ArmyData.m_MaxTrophyCount,
            _ => 0,
        };

    /// <summary>
    /// The type is the index into expansions, so the rows must keep the order of the enum, and a
    /// new kind before NEIT_MAX needs a row of its own. The test comes before the indexing, and an
    /// invalid type gives 0 and 0 instead of an exception.
    /// </summary>
    public static void GetInventoryExpandData(ZVM_INVENTORY_EXPAND_TYPE type, out int expandCount, out int maxCount) =>
        (expandCount, maxCount) = IsValidExpandType(type) ? expansions[(int)type] : default;

    /// <summary>The price of one step.</summary>
    public static int GetExpandPrice(ZVM_INVENTORY_EXPAND_TYPE type) =>
        type switch
        {
            ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP => EQUIP_EXPAND_ITEM_COUNT,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT => UNIT_EXPAND_ITEM_COUNT,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP => SHIP_EXPAND_ITEM_COUNT,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR => OPERATOR_EXPAND_ITEM_COUNT,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_TROPHY => TROPHY_EXPAND_ITEM_COUNT,
            _ => 0,
        };

    /// <summary>The places that an advertisement brings; 0 for a kind that has none.</summary>
    public static int GetAdExpandCount(ZVM_INVENTORY_EXPAND_TYPE type) =>
        type switch
        {
            ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP => ZVMCommonConst.INVENTORY_EQUIP_EXPAND_COUNT,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT => ZVMCommonConst.INVENTORY_UNIT_EXPAND_COUNT,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP => ZVMCommonConst.INVENTORY_SHIP_EXPAND_COUNT,
            ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR => ZVMCommonConst.INVENTORY_OPERATOR_EXPAND_COUNT,
            _ => 0,
        };

    /// <summary>The room after one step, also beyond the last.</summary>
    public static int GetExpandInventoryCount(ZVM_INVENTORY_EXPAND_TYPE type, ZVMUserData user, int maxCount = 0)
    {
        // The limit is dropped here on purpose of the result: 2000 places for equipment give 2005,
        // so use CanExpandInventory to learn whether the step is allowed.
        GetInventoryExpandData(type, out var step, out _);
        return GetCurrentInventoryCount(type, user) + step;
    }

    public static bool CanExpandInventory(ZVM_INVENTORY_EXPAND_TYPE type, ZVMUserData user, int count, out int resultCount)
    {
        // The count is in steps, and Fits expects places: 3 steps for equipment with room for 300
        // ask for 15 more and give 315.
        GetInventoryExpandData(type, out var step, out _);
        return Fits(type, user, count * step, out resultCount);
    }

    /// <summary>An advertisement brings single places, not steps.</summary>
    public static bool CanExpandInventoryByAd(ZVM_INVENTORY_EXPAND_TYPE type, ZVMUserData user, int count, out int resultCount) =>
        Fits(type, user, count, out resultCount);

    /// <summary>Changes none of the player's data: the caller stores the results.</summary>
    public static bool ExpandInventory(
        ZVM_INVENTORY_EXPAND_TYPE type,
        ZVMUserData user,
        int count,
        out int equipCount,
        out int unitCount,
        out int shipCount,
        out int trophyCount,
        out int expandedCount
    )
    {
        // Start from the present caps, so that the kinds not being expanded come back unchanged
        // and the caller can store all the results.
        equipCount = user.m_InventoryData.m_MaxItemEqipCount;
        unitCount = user.m_ArmyData.m_MaxUnitCount;
        shipCount = user.m_ArmyData.m_MaxShipCount;
        trophyCount = user.m_ArmyData.m_MaxTrophyCount;
        expandedCount = 0;
        // Both no kind and an unknown one count as success with nothing to change, and
        // expandedCount stays 0. CanExpandInventory would refuse an unknown one.
        if (type == ZVM_INVENTORY_EXPAND_TYPE.NIET_NONE || !IsValidExpandType(type))
        {
            return true;
        }

        // The new cap is filled in even when it does not fit: 60 ships and one step give 61 and
        // false. The caller must look at the returned value before storing anything.
        var fits = CanExpandInventory(type, user, count, out expandedCount);
        // Copies the new cap to the output of its kind. For operators it comes back in
        // expandedCount alone.
        switch (type)
        {
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP:
                equipCount = expandedCount;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT:
                unitCount = expandedCount;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP:
                shipCount = expandedCount;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_TROPHY:
                trophyCount = expandedCount;
                break;
        }

        return fits;
    }

    /// <summary>Stores a cap that the server raised.</summary>
    public static void UpdateInventoryCount(ZVM_INVENTORY_EXPAND_TYPE type, int count, ZVMUserData userData)
    {
        // The count is the new cap as a whole, not an increase, and is stored without a comparison
        // to the limit. Other types are ignored.
        switch (type)
        {
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_EQUIP:
                userData.m_InventoryData.m_MaxItemEqipCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_UNIT:
                userData.m_ArmyData.m_MaxUnitCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP:
                userData.m_ArmyData.m_MaxShipCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_OPERATOR:
                userData.m_ArmyData.m_MaxOperatorCount = count;
                break;
            case ZVM_INVENTORY_EXPAND_TYPE.NIET_TROPHY:
                userData.m_ArmyData.m_MaxTrophyCount = count;
                break;
        }
    }

    /// <summary>
    /// Takes places, not steps; both ways to expand end here.
    /// </summary>
    static bool Fits(ZVM_INVENTORY_EXPAND_TYPE type, ZVMUserData user, int addCount, out int resultCount)
    {
        resultCount = 0;
        // Must come before the table is indexed. The result is then 0, unlike a refusal for lack
        // of room, which still reports the cap that was asked for.
        if (!IsValidExpandType(type))
        {
            return false;
        }

        resultCount = GetCurrentInventoryCount(type, user) + addCount;
        return resultCount <= expansions[(int)type].Max;
    }
}
