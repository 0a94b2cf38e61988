namespace Veltrane.Client;

public sealed partial class ZVCUIOperatorInfo
{
    /// <summary>The operators that the player can leaf through from the one that is opened. A list of one counts as none.</summary>
    public sealed class OpenOption
    {
        public OpenOption(List<long>? UnitUIDList, int SlotIdx = 0)
        {
            if (UnitUIDList?.Count > 1)
            {
                (m_lstOperatorUID, m_SelectSlotIndex) = (UnitUIDList, SlotIdx);
            }
        }

        public OpenOption(List<ZVMOperator>? lstOperatorData, int SlotIdx = 0)
            : this(lstOperatorData?.ConvertAll(static one => one.uid), SlotIdx) =>
            m_lstOperatorData = m_lstOperatorUID.Count > 0 ? lstOperatorData! : [];

        public List<long> m_lstOperatorUID { get; } = [];

        /// <summary>For operators that are not the player's own.</summary>
        public List<ZVMOperator> m_lstOperatorData { get; } = [];

        public int m_SelectSlotIndex { get; }

        public bool m_bShowFierceInfo { get; set; }
    }
}
