/*
 * Keeps the rolled results that wait for the player's choice: one for equipment and one for ship
 * modules, each setter replacing the one before. An equipment candidate has three independent
 * parts, two stat options and a set option, and the queries test them separately or together.
 */
namespace Veltrane.Model;

/// <remarks>NST_RANDOM marks an option of which nothing is pending.</remarks>
public sealed partial class ZVMUserData
{
    /// <summary>
    /// Null drops the candidate, after which all the tuning queries answer false or 0.
    /// </summary>
    public void SetEquipTuningData(ZVMEquipTuningCandidate? tuningData) => m_EquipTuningCandidate = tuningData;

    public ZVMEquipTuningCandidate? GetTuiningData() => m_EquipTuningCandidate;

    public void SetShipCandidateData(ZVMShipModuleCandidate? candidateData) => m_ShipCmdModuleCandidate = candidateData;

    public ZVMShipModuleCandidate? GetShipCandidateData() => m_ShipCmdModuleCandidate;

    /// <summary>Position 0 or 1.</summary>
    public bool IsPossibleTuning(long itemUID, int idx) =>
        m_EquipTuningCandidate is { } candidate
        && candidate.equipUid == itemUID
        && idx switch
        {
            0 => IsPending(candidate.option1),
            1 => IsPending(candidate.option2),
            _ => false,
        };

    /// <summary>
    /// Does not ask whether the piece is still held; hasReservedEquipCandidate adds that check.
    /// </summary>
    public bool hasReservedEquipTuningData() =>
        m_EquipTuningCandidate is { } candidate && (IsPending(candidate.option1) || IsPending(candidate.option2));

    public bool hasReservedSetOptionData() => m_EquipTuningCandidate is { setOptionId: not 0 };

    /// <summary>Whether a rolled option waits for a choice. It is void once the piece is gone.</summary>
    public bool hasReservedEquipCandidate() =>
        m_EquipTuningCandidate is { } candidate
        && m_InventoryData.EquipItems.ContainsKey(candidate.equipUid)
        && (hasReservedEquipTuningData() || hasReservedSetOptionData());

    /// <summary>
    /// 0 means no candidate, a candidate for another piece, or no set option pending.
    /// </summary>
    public int GetReservedSetOption(long ItemUID) =>
        m_EquipTuningCandidate is { } candidate && candidate.equipUid == ItemUID ? candidate.setOptionId : 0;

    static bool IsPending(ZVM_STAT_TYPE option) => option != ZVM_STAT_TYPE.NST_RANDOM;
}
