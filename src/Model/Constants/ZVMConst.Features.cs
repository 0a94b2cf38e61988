/*
 * Groups small sets of fixed numbers and names in one nested class per feature, so that callers
 * write ZVMConst.Raid.MAX_RAID_BUFF_LEVEL. They are set in code and nothing loads them.
 */
namespace Veltrane.Model;

// The fixed numbers of features that have only a few.
public static partial class ZVMConst
{
    /// <summary>
    /// Not the Deck of ZVMCommonConst, which is an object with its own Validate; Negotiation below
    /// has a namesake there too.
    /// </summary>
    public static class Deck
    {
        public const int MaxUnitEnter = 8;
    }

    public static class Negotiation
    {
        public const int MaxMaterialCount = 3;
    }

    public static class Profile
    {
        public const int MaxEmblemCount = 3;
        public const int CommentLength = 20;
    }

    public static class Equip
    {
        public const int MaxPotentialOptionSocketCount = 3;
    }

    public static class Dungeon
    {
        /// <summary>
        /// Separate from Warfare.DEFAULT_SUPPLY_COUNT, which is also 2; changing one leaves the
        /// other.
        /// </summary>
        public const int DEFAULT_SUPPLY = 2;
    }

    public static class Raid
    {
        public const int MAX_RAID_RESULT_COUNT = 99;
        public const int MAX_RAID_BUFF_LEVEL = 5;
    }

    public static class Craft
    {
        public const int CASH_COST_UNLOCK_SLOT = 300;
        public const int MAX_CRAFT_START_COUNT = 10;
    }

    public static class Contract
    {
        public const int SelectableContractSlotCount = 10;
    }

    public static class Ship
    {
        public const int MaxUpgradeLevel = 6;
        /// <summary>
        /// A list cannot be const, hence static readonly.
        /// </summary>
        public static readonly IReadOnlyList<int> CoffinIds = [21001, 22001, 23001, 24001, 25001, 26001];
    }

    public static class RandomShop
    {
        public const int MaxSlotCount = 9;
        public const int RefreshCost = 15;
        public const int RefreshMaxCountPerDay = 5;
    }

    public static class Account
    {
        /// <summary>
        /// ZVMConst.Validate reports this id if the item table lacks it.
        /// </summary>
        public const int NicknameChangeItemId = 510;
    }

    public static class Background
    {
        public const int defaultID = 9001;
        public const string defaultAssetName = "AB_UI_BG_SPRITE_CITY_NIGHT";
        public const string FollowLobby = "FOLLOW_LOBBY";
        public const int MaxBackgroundUnitCount = 6;
    }

    public static class ShadowPalace
    {
        public const int dummyUnitID = 999;
        /// <summary>
        /// The same number as the last entry of Ship.CoffinIds, with nothing in code that links
        /// them.
        /// </summary>
        public const int dummyShipID = 26001;
        public const string ShadowPlaceTag = "UNLOCK_SHADOW_PALACE_ON";
    }

    public static class Operator
    {
        public const string OperatorTag = "OPERATOR";
    }

    public static class UserLevelUp
    {
        public const string UserLevelUpPostTitle = "SI_MAIL_ACCOUNT_LEVEL_UP_REWARD_TITLE";
        public const string UserLevelUpPostDesc = "SI_MAIL_ACCOUNT_LEVEL_UP_REWARD_DESC";
    }
}
