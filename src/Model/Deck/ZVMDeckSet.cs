/*
 * Keeps the decks of one type in a list where the position is the deck's number, so adding,
 * replacing and searching must keep that order. GetAvailableDeckIndex walks the list from the
 * front and returns the first deck that is free and passes ZVMMain.IsValidDeck.
 */
namespace Veltrane.Model;

/// <summary>The numbered decks of one type.</summary>
public sealed partial class ZVMDeckSet : ISerializable
{
    public ZVM_DECK_TYPE type;
    public List<ZVMDeckData> decks = [];

    public ZVMDeckSet() { }

    public ZVMDeckSet(ZVM_DECK_TYPE type)
    {
        this.type = type;
        if (type == ZVM_DECK_TYPE.NDT_RAID)
        {
            // Raid decks exist from the start; a set of another type begins empty and grows
            // through AddDeck.
            decks.AddRange(Enumerable.Range(0, ZVMCommonConst.Deck.DefaultRaidDeckCount).Select(_ => new ZVMDeckData(type)));
        }
    }

    public int Count => decks.Count;

    /// <summary>
    /// The list itself and not a copy, so later changes show through.
    /// </summary>
    public IReadOnlyList<ZVMDeckData> Values => decks;

    public ZVM_DECK_TYPE DeckType => type;

    public void AddDeck(ZVMDeckData deck) => decks.Add(deck);

    public void SetDeck(int index, ZVMDeckData deck) => decks[index] = deck;

    /// <summary>-1 when every deck is busy or may not fight.</summary>
    public int GetAvailableDeckIndex(ZVMArmyData armyData)
    {
        for (var number = 0; number < decks.Count; number++)
        {
            if (!ZVMMain.IsBusyDeck(decks[number]) && ZVMMain.IsValidDeck(armyData, type, number) == ZVM_ERROR_CODE.NEC_OK)
            {
                return number;
            }
        }

        return -1;
    }

    /// <summary>
    /// Removes the decks themselves, whereas ClearDeck keeps them and empties each one.
    /// </summary>
    public void Clear()
    {
        if (type != ZVM_DECK_TYPE.NDT_FRIEND)
        {
            throw new InvalidOperationException($"[ZVMDeckSet] only friend deck can clear. DeckType:{type}");
        }

        decks.Clear();
    }

    public void ClearDeck() => decks.ForEach(deck => deck.Clear());
}
