namespace Veltrane.Client;

/// <summary>What the last move has changed. It is shown when the ship gets there.</summary>
/// <param name="m_ZVMDiveSlot">Where the ship goes.</param>
/// <param name="m_bOpenEvent">Something has been met there that is no battle.</param>
/// <param name="m_bSectorAddEvent">The scan finds another column.</param>
readonly record struct ZVCDGArrival(
    ZVMDiveSlot? m_ZVMDiveSlot,
    ZVMRewardData? m_RewardData,
    bool m_bOpenEvent,
    bool m_bSectorAddEvent,
    bool m_bUpdateSquadListUI
);
