/*
 * Answers questions about the decks held on this machine. Readers look a deck up through Deck,
 * which gives null for an unknown index, and each turns that into its own empty value: 0,
 * NoLeaderIndex, false or a list of zeros. Loading fills the shared dictionary and the slot count,
 * and edits change the same deck objects, so a reader sees unsaved edits at once.
 */
namespace Veltrane.Client;

/// <summary>
/// Decks that the server does not keep: the player arranges them on this machine, and they go along whole when the content
/// starts. One set is held at a time, numbered from 0. A deck that is not loaded reads as empty and takes no edits.
/// </summary>
public static partial class ZVCLocalDeckDataManager
{
    public const int NoLeaderIndex = -1;

    static readonly Dictionary<int, ZVMEventDeckData> m_localDeckData = [];
    /// <summary>
    /// Comes from the latest load and is 0 after Clear. It gives the length of the zero list for a
    /// deck that is not loaded.
    /// </summary>
    static int m_unitSlotCount;

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    /// <summary>
    /// Hands out the live dictionary, so whatever a caller changes in it changes the decks.
    /// </summary>
    public static Dictionary<int, ZVMEventDeckData> GetAllLocalDeckData() => m_localDeckData;

    public static List<long> GetLocalUnitDeckData(int deckIndex) =>
        Deck(deckIndex) is { } deck ? [.. deck.m_dicUnit.Values] : [.. new long[m_unitSlotCount]];

    /// <summary>
    /// A uid that is not found leaves a null in its place, so that the index in the list still
    /// matches the slot.
    /// </summary>
    public static List<ZVMUnitData?> GetLocalUnitDeckUnitData(int deckIndex) =>
        [.. GetLocalUnitDeckData(deckIndex).Select(static uid => Army?.GetUnitFromUID(uid))];

    public static long GetLocalUnitData(int deckIndex, int slotIndex) => Deck(deckIndex)?.GetUnitUID(slotIndex) ?? 0;

    /// <summary>
    /// After the last slot the answer is false, not true: with 8 slots, index 7 asks for slot 8,
    /// which has no entry.
    /// </summary>
    public static bool IsNextLocalSlotEmpty(int deckIndex, int currentIndex) =>
        Deck(deckIndex) is { } deck && deck.m_dicUnit.TryGetValue(currentIndex + 1, out var uid) && uid == 0;

    public static int GetLocalLeaderIndex(int deckIndex) => Deck(deckIndex)?.m_LeaderIndex ?? NoLeaderIndex;

    public static long GetLocalLeaderUnitUId(int deckIndex) => GetLocalUnitData(deckIndex, GetLocalLeaderIndex(deckIndex));

    public static long GetShipUId(int deckIndex) => Deck(deckIndex)?.m_ShipUID ?? 0;

    public static long GetOperatorUId(int deckIndex) => Deck(deckIndex)?.m_OperatorUID ?? 0;

    /// <summary>Whether the slot holds a form of that unit.</summary>
    public static bool IsSameUnitIdInUnitDeckSlot(int deckIndex, int slotIndex, ZVMUnitTempletBase? unitTempletBase) =>
        Army?.GetUnitFromUID(GetLocalUnitData(deckIndex, slotIndex)) is { } unit && unitTempletBase?.IsSameBaseUnit(unit.m_UnitID) == true;

    public static HashSet<int> GetAllUnitDeckUnitIdList() =>
        [.. m_localDeckData.Keys.SelectMany(GetLocalUnitDeckUnitData).OfType<ZVMUnitData>().Select(static unit => unit.m_UnitID)];

    public static int GetOperationPower(int deckIndex, bool bPVP, bool bPossibleShowBan, bool bPossibleShowUp)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return 0;
        }

        // The ban and boost tables are passed only on request, and a missing operator adds 0.
        return ZVMOperationPower.Calculate(
            user.m_ArmyData.GetShipFromUID(GetShipUId(deckIndex)),
            GetLocalUnitDeckUnitData(deckIndex),
            GetLocalLeaderUnitUId(deckIndex),
            user.m_InventoryData,
            bPVP,
            bPossibleShowBan ? ZVCBanManager.GetBanData() : null,
            bPossibleShowUp ? ZVCBanManager.m_dicZVMUpData : null,
            user.m_ArmyData.GetOperatorFromUId(GetOperatorUId(deckIndex))?.CalculateOperatorOperationPower() ?? 0
        );
    }

    static ZVMEventDeckData? Deck(int deckIndex) => m_localDeckData.GetValueOrDefault(deckIndex);
}
