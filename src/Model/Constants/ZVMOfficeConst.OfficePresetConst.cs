/*
 * Room preset limits and the price of expansion: the counts and the price come from Load, the
 * paying item from Join, and Validate then checks the price.
 */
namespace Veltrane.Model;

public sealed partial class ZVMOfficeConst
{
    /// <summary>How many room presets a player may keep, and what more of them cost.</summary>
    public sealed class OfficePresetConst
    {
        /// <summary>
        /// The item is fixed in code and the table gives only its amount, so Join here does not
        /// depend on Load.
        /// </summary>
        const int expandCostItemId = ZVMMain.IMI_QUARTZ;

        public int MaxNameLength => 20;

        public int BaseCount { get; private set; }

        public int MaxCount { get; private set; }

        public int ExpandCostValue { get; private set; }

        public ZVMItemMiscTemplet? ExpandCostItem { get; private set; }

        internal void Load(ZVMLua lua)
        {
            BaseCount = lua.GetInt32("FREE_PRESET");
            MaxCount = lua.GetInt32("MAX_PRESET");
            ExpandCostValue = lua.GetInt32("PRESET_PRICE_QUARTZ");
        }

        internal void Join() => ExpandCostItem = FindItem(expandCostItemId, "기숙사 확장 아이템");

        internal void Validate()
        {
            // A price of 0 is reported too, so expansion cannot be configured as free without a
            // report.
            if (ExpandCostValue < 1)
            {
                ZVMTempletError.Add($"[Office] 기숙사 확장 아이템 개수가 유효하지 않음: {ExpandCostValue}");
            }
        }
    }
}
