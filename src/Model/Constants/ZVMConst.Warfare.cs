/*
 * Holds the warfare numbers and mail names that are fixed in code; the recover cost comes from the
 * table instead, through ZVMCommonConst.WarfareRecoverItemCost.
 */
namespace Veltrane.Model;

public static partial class ZVMConst
{
    public static class Warfare
    {
        public const int DEFAULT_SUPPLY_COUNT = 2;
        /// <summary>
        /// Equal to the default, so raising DEFAULT_SUPPLY_COUNT alone would put it above the
        /// maximum.
        /// </summary>
        public const int MAX_SUPPLY_COUNT = 2;
        public const int SERVICE_COST_ITEM_ID = 2;
        public const int EXPIRE_TIME = 12;
        public const int FriendshipPointItemId = 8;
        public const int RECOVERY_COST_MULTIPLE = 2;
        /// <summary>
        /// The names below come in pairs of title and text, which belong to the same mail.
        /// </summary>
        public const string MyFriendhipPointMailTitle = "SI_MAIL_ASSIST_ME_TITLE_V2";
        public const string MyFriendhipPointMailText = "SI_MAIL_ASSIST_ME_DESC_V2";
        public const string FriendFriendhipPointMailTitle = "SI_MAIL_ASSIST_OTHER_TITLE_V2";
        public const string FriendFriendhipPointMailText = "SI_MAIL_ASSIST_OTHER_DESC_V2";
        public const string MyGuestUsageMailTitle = "SI_MAIL_AST_GUEST_ME_TITLE";
        public const string MyGuestUsageMailText = "SI_MAIL_AST_GUEST_ME_DESC";
        public const string GuestUsageMailTitle = "SI_MAIL_AST_GUEST_OTHER_TITLE";
        public const string GuestUsageMailText = "SI_MAIL_AST_GUEST_OTHER_DESC";
    }
}
