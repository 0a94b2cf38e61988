/*
 * Finds and counts decks in deckSets, an array indexed by the number of the deck type. Questions
 * about a type go through GetDeckSet, those about a single deck through GetDeckData.
 * IsValidDeckIndex, CanSetLeader and CanModifyOrPlayDeck build on these to tell whether a deck
 * exists and whether its state allows the action.
 */
namespace Veltrane.Model;

public sealed partial class ZVMArmyData
{
    /// <summary>Whether a unit may stand in several decks of the type at once.</summary>
    public static bool IsAllowedSameUnitInMultipleDeck(ZVM_DECK_TYPE eType) => eType != ZVM_DECK_TYPE.NDT_NORMAL;

    /// <summary>Unknown types share the set that holds no decks.</summary>
    public ZVMDeckSet GetDeckSet(ZVM_DECK_TYPE eType) => deckSets[(int)eType < deckSets.Length ? (int)eType : 0];

    public IReadOnlyList<ZVMDeckData> GetDeckList(ZVM_DECK_TYPE eType) => GetDeckSet(eType).Values;

    public int GetDeckCount(ZVM_DECK_TYPE eType) => GetDeckSet(eType).Count;

    /// <summary>
    /// Locked decks are not stored, so the size of the set is the number unlocked.
    /// </summary>
    public byte GetUnlockedDeckCount(ZVM_DECK_TYPE eType) => (byte)GetDeckCount(eType);

    /// <summary>
    /// Types without a case have a maximum of 0, which keeps UnlockDeck from adding decks to them.
    /// </summary>
    public int GetMaxDeckCount(ZVM_DECK_TYPE type) =>
        type switch
        {
            ZVM_DECK_TYPE.NDT_NORMAL => ZVMCommonConst.Deck.MaxNormalDeckCount,
            ZVM_DECK_TYPE.NDT_PVP => ZVMCommonConst.Deck.MaxPvpDeckCount,
            ZVM_DECK_TYPE.NDT_DAILY => ZVMCommonConst.Deck.MaxDailyDeckCount,
            ZVM_DECK_TYPE.NDT_RAID => ZVMCommonConst.Deck.MaxRaidDeckCount,
            ZVM_DECK_TYPE.NDT_FRIEND => ZVMCommonConst.Deck.MaxFriendDeckCount,
            ZVM_DECK_TYPE.NDT_PVP_DEFENCE => ZVMCommonConst.Deck.MaxPvpDefenceDeckCount,
            ZVM_DECK_TYPE.NDT_TRIM => ZVMCommonConst.Deck.MaxTrimingDeckCount,
            _ => 0,
        };

    /// <summary>
    /// Numbers start again at 0 in each set, so the type is part of the key. ToDictionary throws on
    /// a repeated key, so the sets must differ in DeckType.
    /// </summary>
    public Dictionary<ZVMDeckIndex, ZVMDeckData> GetAllDecks() =>
        deckSets
            .SelectMany(set => set.Values.Select((deck, number) => (Index: new ZVMDeckIndex(set.DeckType, number), deck)))
            .ToDictionary(one => one.Index, one => one.deck);

    /// <summary>
    /// Decks are numbered before the filter and limited after it: if decks 0, 2 and 5 are in the
    /// state, a limit of 2 gives 0 and 2.
    /// </summary>
    public List<int> GetDeckIndexList(ZVM_DECK_TYPE deckType, ZVM_DECK_STATE deckState, int limit) =>
        [.. GetDeckList(deckType).Index().Where(one => one.Item.GetState() == deckState).Select(one => one.Index).Take(limit)];

    /// <summary>
    /// Null means that the category has no deck type assigned here; an empty list means that no
    /// deck is in the wanted state.
    /// </summary>
    public List<int>? GetAmryIndexListByCategory(EPISODE_CATEGORY episodeCategory, int limitCount) =>
        episodeCategory switch
        {
            EPISODE_CATEGORY.EC_MAINSTREAM or EPISODE_CATEGORY.EC_FIELD => GetDeckIndexList(
                ZVM_DECK_TYPE.NDT_NORMAL,
                ZVM_DECK_STATE.DECK_STATE_WARFARE,
                limitCount
            ),
            EPISODE_CATEGORY.EC_DAILY => GetDeckIndexList(ZVM_DECK_TYPE.NDT_DAILY, ZVM_DECK_STATE.DECK_STATE_NORMAL, limitCount),
            _ => null,
        };

    public bool IsValidDeckIndex(ZVMDeckIndex deckIndex) => IsValidDeckIndex(deckIndex.m_eDeckType, deckIndex.m_iIndex);

    /// <summary>
    /// With 3 decks unlocked, 0 to 2 are valid, while -1 and 3 are not.
    /// </summary>
    public bool IsValidDeckIndex(ZVM_DECK_TYPE eType, int deckIndex) =>
        eType != ZVM_DECK_TYPE.NDT_NONE && deckIndex >= 0 && deckIndex < GetUnlockedDeckCount(eType);

    public ZVMDeckData? GetDeckData(ZVMDeckIndex deckIndex) => GetDeckData(deckIndex.m_eDeckType, deckIndex.m_iIndex);

    /// <summary>
    /// A negative or too large index gives null instead of an exception, so callers can pass an
    /// unchecked one and test the result.
    /// </summary>
    public ZVMDeckData? GetDeckData(ZVM_DECK_TYPE type, int index) => GetDeckSet(type).Values.ElementAtOrDefault(index);

    /// <summary>
    /// A missing deck makes the left side null, which never equals NEC_OK, so the answer is false.
    /// </summary>
    public bool CanSetLeader(ZVMDeckIndex deckIndex) =>
        IsValidDeckIndex(deckIndex) && GetDeckData(deckIndex)?.IsValidState() == ZVM_ERROR_CODE.NEC_OK;

    public ZVM_ERROR_CODE CanModifyOrPlayDeck(ZVMDeckIndex deckIndex)
    {
        if (!IsValidDeckIndex(deckIndex))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID;
        }

        if (GetDeckData(deckIndex) is { } deck)
        {
            return deck.IsValidState();
        }

        // Reached only when an index that passed the check above still yields no deck. That is
        // unexpected and therefore logged, while a plainly invalid index returns the same code
        // without a log entry.
        Log.Error($"Invalid DeckIndex. userUid:{owner?.m_UserUID}, deckType:{deckIndex.m_eDeckType}, deckIndex:{deckIndex.m_iIndex}");
        return ZVM_ERROR_CODE.NEC_FAIL_DECK_DATA_INVALID;
    }
}
