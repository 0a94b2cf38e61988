namespace Veltrane.Model;

/// <summary>
/// Game-wide numbers, most of them from the common constant table. Each has a usable value before the table is read,
/// and keeps it where the table says nothing.
/// </summary>
public static partial class ZVMCommonConst
{
    public const float m_fDELTA_TIME_FACTOR_1 = 1.1f;
    public const float m_fDELTA_TIME_FACTOR_2 = 1.5f;
    public const float m_fDELTA_TIME_FACTOR_05 = 0.6f;
    public const string ReplayFormatVersion = "RV004";

    public static int ENHANCE_CREDIT_COST_PER_UNIT = 300;
    public static float ENHANCE_CREDIT_COST_FACTOR = 0.05f;
    public static float ENHANCE_EXP_BONUS_FACTOR = 0.05f;

    /// <summary>How long an operator's skill stops the battle, in seconds.</summary>
    public static float OPERATOR_SKILL_STOP_TIME = 1.0f;

    public static float OPERATOR_SKILL_DELAY_START_TIME = 1.0f;

    public static int EQUIP_PRESET_BASIC_COUNT = 20;
    public static int EQUIP_PRESET_MAX_COUNT = 100;
    public static int EQUIP_PRESET_EXPAND_COST_ITEM_ID = 101;
    public static int EQUIP_PRESET_EXPAND_COST_VALUE = 50;
    public static int EQUIP_PRESET_NAME_MAX_LENGTH = 15;

    public static int FeaturedListExhibitCount = 4;
    public static double FeaturedListTotalPaymentThreshold = 119000;

    /// <summary>Between two recharges of eternium; the player's level says how much each brings.</summary>
    public static TimeSpan RECHARGE_TIME;

    public static int EVENT_RACE_PLAY_COUNT = 3;
    public static int SkipCostMiscItemId = 3;
    public static int SkipCostMiscItemCount;

    public static int MaxExtractUnitSelect = 5;
    public static int ExtractBonusRatePercent_Awaken = 80;
    public static int ExtractBonusRatePercent_SSR = 20;
    public static int ExtractBonusRatePercent_SR = 5;

    public static int RearmamentCostItemCount = 5;
    public static int RearmamentMaxGrade = 5;

    public static string ConvertTitle = "";
    public static string ConvertMessage = "";
    public static string DeleteTitle = "";
    public static string DeleteMessage = "";

    /// <summary>The share of the entry cost that comes back.</summary>
    public static float DungeonPaybackRatio = 0.5f;

    // Above 0 an inventory can be expanded by watching an advertisement.
    public static int INVENTORY_UNIT_EXPAND_COUNT;
    public static int INVENTORY_EQUIP_EXPAND_COUNT;
    public static int INVENTORY_SHIP_EXPAND_COUNT;
    public static int INVENTORY_OPERATOR_EXPAND_COUNT;

    // How far a team may place its units, as shares of the map.
    public static float[] VALID_LAND_PVE = [0.4f, 0.6f, 0.8f];
    public static float[] VALID_LAND_PVP = [0.4f, 0.6f, 0.8f];

    public static float PVE_SUMMON_MIN_POS;
    public static float PVP_SUMMON_MIN_POS = 250;

    public static int ShipLimitBreakItemCount = 3;
    public static int ShipModuleReqItemCount = 4;
    public static int ShipCmdModuleSlotCount = 2;
    public static int ShipCmdModuleCount = 3;
    public static float RecallRewardUnitPieceToPoint = 16.67f;

    static int warfareRecoverItemCost;
    static int diveArtifactReturnItemId;
    static int subscriptionBuyCriteriaDate;

    public static int WarfareRecoverItemCost => warfareRecoverItemCost;

    public static int DiveArtifactReturnItemId => diveArtifactReturnItemId;

    public static int SubscriptionBuyCriteriaDate => subscriptionBuyCriteriaDate;

    public static NegotiationTemplet Negotiation { get; private set; } = new();

    public static GuildTemplet Guild { get; private set; } = new();

    public static ZVMOperatorConstTemplet OperatorConstTemplet { get; set; } = new();

    public static GuildDungeonConstTemplet GuildDungeonConstTemplet { get; private set; } = new();

    public static ZVMOfficeConst Office { get; } = new();

    public static ZVMDeckConst Deck { get; } = new();

    /// <summary>Finds what the constants refer to in other tables.</summary>
    public static void Join()
    {
        Negotiation.Join();
        Guild.Join();
        Office.Join();
    }
}
