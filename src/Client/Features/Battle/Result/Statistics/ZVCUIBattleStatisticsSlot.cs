namespace Veltrane.Client;

/// <summary>A row of the table: a unit of each side.</summary>
public sealed class ZVCUIBattleStatisticsSlot : Component
{
    public BattleStatisticsUnit m_slotA = null!;
    public BattleStatisticsUnit m_slotB = null!;
}
