namespace Veltrane.Client;

public sealed partial class ZVCUIUnitInfo
{
    /// <summary>The units or ships that the player can leaf through from the one that is opened. A list of one counts as none.</summary>
    public sealed class OpenOption
    {
        public OpenOption(List<long>? UnitUIDList, int SlotIdx = 0)
        {
            if (UnitUIDList?.Count > 1)
            {
                (m_UnitUIDList, m_SelectSlotIndex) = (UnitUIDList, SlotIdx);
            }
        }

        public OpenOption(List<ZVMUnitData>? lstUnitData, int SlotIdx = 0)
        {
            if (lstUnitData?.Count > 1)
            {
                (m_lstUnitData, m_SelectSlotIndex) = (lstUnitData, SlotIdx);
            }
        }

        public List<long> m_UnitUIDList { get; } = [];

        public List<ZVMUnitData> m_lstUnitData { get; } = [];

        public int m_SelectSlotIndex { get; }

        /// <summary>Marks the equipment that has been used in the boss battle already.</summary>
        public bool m_bShowFierceInfo { get; set; }
    }
}
