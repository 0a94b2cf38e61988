/*
 * Holds the item, amount and daily cap tied to receiving a name card, filled in steps whose order
 * matters: Load copies the raw numbers, Join turns the stored id into a templet, and Validate
 * checks the ranges.
 */
namespace Veltrane.Model;

public sealed partial class ZVMOfficeConst
{
    /// <summary>What a player gets for a name card received.</summary>
    public sealed class NameCardConst
    {
        int itemId;

        public ZVMItemMiscTemplet? ItemTemplet { get; private set; }

        public int ItemValue { get; private set; }

        public int DailyLimit { get; private set; }

        internal void Load(ZVMLua lua)
        {
            itemId = lua.GetInt32("ItemId");
            ItemValue = lua.GetInt32("ItemValue");
            DailyLimit = lua.GetInt32("DayLimit");
        }

        /// <summary>
        /// An unknown id leaves the templet null, and Found reports it under this label.
        /// </summary>
        internal void Join() => ItemTemplet = FindItem(itemId, "명함 수령시 교환 아이템");

        internal void Validate()
        {
            if (ItemValue < 1)
            {
                ZVMTempletError.Add($"[Office] 명함 수령시 교환 아이템 개수가 유효하지 않음: {ItemValue}");
            }

            // Both ends are allowed: 1 and 100 pass, 0 and 101 are reported.
            if (DailyLimit is < 1 or > 100)
            {
                ZVMTempletError.Add($"[Office] 수령 가능 명함 일일 제한 수량이 유효하지 않음: {DailyLimit}");
            }
        }
    }
}
