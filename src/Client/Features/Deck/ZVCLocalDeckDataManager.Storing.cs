namespace Veltrane.Client;

// Each deck lies in the stored settings under a key that its screen gives, as Base64 of its wire form.
public static partial class ZVCLocalDeckDataManager
{
    static readonly Dictionary<int, string> m_deckKey = [];

    /// <summary>Set by the screen once it has loaded all its decks; until the next <see cref="Clear"/> loading does nothing.</summary>
    public static bool DataLoaded { get; private set; }

    public static void SetDataLoadedState(bool value) => DataLoaded = value;

    /// <summary>Edits that were not saved are lost.</summary>
    [DropsPlayer]
    public static void Clear()
    {
        m_localDeckData.Clear();
        m_deckKey.Clear();
        m_unitSlotCount = 0;
        DataLoaded = false;
    }

    public static void LoadLocalDeckData(string localDeckKey, int deckIndex, int unitSlotCount)
    {
        if (DataLoaded)
        {
            return;
        }

        if (!m_deckKey.TryAdd(deckIndex, localDeckKey))
        {
            Log.Error($"Load Error: local deck {deckIndex} is loaded already, from {m_deckKey[deckIndex]}");
            return;
        }

        m_unitSlotCount = unitSlotCount;
        m_localDeckData[deckIndex] =
            Read(localDeckKey)
            ?? new() { m_dicUnit = Enumerable.Range(0, unitSlotCount).ToDictionary(static slot => slot, static _ => 0L) };
    }

    public static void SaveLocalDeck()
    {
        foreach (var (deckIndex, deck) in m_localDeckData)
        {
            if (m_deckKey.TryGetValue(deckIndex, out var key))
            {
                StoredSettings.Store.SetString(key, deck.ToBase64());
            }
        }

        StoredSettings.Store.Save();
    }

    /// <summary>Whether the player owns it.</summary>
    public static bool IsValideUnit(ZVM_UNIT_TYPE unitType, long uid)
    {
        switch (unitType)
        {
            case ZVM_UNIT_TYPE.NUT_NORMAL:
                return UnitIDOfUnit(uid) is not null;
            case ZVM_UNIT_TYPE.NUT_SHIP:
                return UnitIDOfShip(uid) is not null;
            case ZVM_UNIT_TYPE.NUT_OPERATOR:
                return UnitIDOfOperator(uid) is not null;
            default:
                Log.Error("Invalid Unit Type");
                return false;
        }
    }

    /// <summary>Takes out whatever the player no longer owns.</summary>
    public static void ValidateDeck(ZVMEventDeckData eventDeckData)
    {
        eventDeckData.m_dicUnit = eventDeckData.m_dicUnit.ToDictionary(
            static slot => slot.Key,
            static slot => Owned(ZVM_UNIT_TYPE.NUT_NORMAL, slot.Value)
        );
        eventDeckData.m_LeaderIndex = LeaderFor(eventDeckData, eventDeckData.m_LeaderIndex);
        eventDeckData.m_ShipUID = Owned(ZVM_UNIT_TYPE.NUT_SHIP, eventDeckData.m_ShipUID);
        eventDeckData.m_OperatorUID = Owned(ZVM_UNIT_TYPE.NUT_OPERATOR, eventDeckData.m_OperatorUID);

        static long Owned(ZVM_UNIT_TYPE type, long uid) => IsValideUnit(type, uid) ? uid : 0;
    }

    /// <summary>Null when nothing is stored or the entry is damaged; the next save replaces it.</summary>
    static ZVMEventDeckData? Read(string key)
    {
        if (StoredSettings.Store.GetString(key) is not { Length: > 0 } text)
        {
            return null;
        }

        var deck = new ZVMEventDeckData();
        try
        {
            deck.FromBase64(text);
            if (deck.m_dicUnit.Count == 0 || !deck.m_dicUnit.Keys.SequenceEqual(Enumerable.Range(0, deck.m_dicUnit.Count)))
            {
                throw new InvalidDataException("its slots are not numbered from 0");
            }
        }
        catch (Exception fault) when (fault is FormatException or IOException or InvalidDataException or ArgumentException)
        {
            Log.Warn($"The local deck {key} is damaged and counts as empty: {fault.Message}");
            return null;
        }

        ValidateDeck(deck);
        return deck;
    }
}
