/*
 * Holds the fixed loyalty, contract and level numbers of units.
 */
namespace Veltrane.Model;

public static partial class ZVMConst
{
    public static class Unit
    {
        /// <summary>
        /// In record units: 10000 / LoyaltyPerPoint is 100 points on screen.
        /// </summary>
        public const int LoyaltyMax = 10000;

        /// <summary>Records count loyalty in hundredths of the points that players see.</summary>
        public const int LoyaltyPerPoint = 100;
        /// <summary>
        /// The five item ids from here to ShipContractDoc must exist in the item table;
        /// ZVMConst.Validate checks them.
        /// </summary>
        public const int PermanentContractDocumentId = 1024;
        public const int ContractDocumentId = 1001;
        public const int ContractInstantCouponId = 1002;
        public const int ContractMilesageItemId = 401;
        public const int ShipContractDoc = 1015;
        public const float BonusExpRateOfPermanentContract = 0.2f;
        public const int MaxLevel = 100;
    }
}
