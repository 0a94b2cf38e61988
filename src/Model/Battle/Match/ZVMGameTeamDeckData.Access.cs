/*
 * Keeps a team's deck in encoded form: setters encode with the current seed through Hide or
 * SimpleEncrypt, and getters decode with the same seed. Stored values are readable only under the
 * seed that wrote them, so the seed and the values must change together, as Init does. Code that
 * touches the fields directly bypasses this.
 */
namespace Veltrane.Model;

// Callers see true ids and indexes; the seed stays in here.
public sealed partial class ZVMGameTeamDeckData
{
    /// <summary>
    /// Fixes how many slots a new deck has; the deal reads the actual count from the list.
    /// </summary>
    const int SlotCount = 4;

    /// <summary>
    /// The zeros added here only give the list its length. They are not encoded until Init writes
    /// them again, so Init must come last.
    /// </summary>
    public ZVMGameTeamDeckData()
    {
        for (var slot = 0; slot < SlotCount; slot++)
        {
            m_listUnitDeck.Add(0);
        }

        Init();
    }

    /// <summary>Everything empty under a new seed.</summary>
    public void Init()
    {
        // The seed comes first because all writes below use it. It lies between 10 and 99, as the
        // upper bound of Next is exclusive.
        m_DataEncryptSeed = NewSeed();
        SetNextDeck(0);
        for (var slot = 0; slot < m_listUnitDeck.Count; slot++)
        {
            SetListUnitDeck(slot, 0);
        }

        // Waiting line and graveyard hold values of the old seed, so they are emptied, while the
        // slots are overwritten to keep their number.
        m_listUnitDeckUsed.Clear();
        m_listUnitDeckTomb.Clear();
        SetAutoRespawnIndex(0);
        SetAutoRespawnIndexAssist(0);
    }

    /// <summary>
    /// Adds a further slot behind the existing ones; SetListUnitDeck replaces the content of one
    /// that exists.
    /// </summary>
    public void AddListUnitDeck(long unitUID) => m_listUnitDeck.Add(Hide(unitUID));

    public void SetListUnitDeck(int index, long unitUID) => m_listUnitDeck[index] = Hide(unitUID);

    public long GetListUnitDeck(int index) => Show(m_listUnitDeck[index]);

    public int GetListUnitDeckCount() => m_listUnitDeck.Count;

    public void AddListUnitDeckUsed(long unitUID) => m_listUnitDeckUsed.Add(Hide(unitUID));

    public void SetListUnitDeckUsed(int index, long unitUID) => m_listUnitDeckUsed[index] = Hide(unitUID);

    public long GetListUnitDeckUsed(int index) => Show(m_listUnitDeckUsed[index]);

    /// <summary>
    /// The later entries move up, so after removing index 0 the new front is again at 0.
    /// </summary>
    public void RemoveAtListUnitDeckUsed(int index) => m_listUnitDeckUsed.RemoveAt(index);

    public void ClearListUnitDeckUsed() => m_listUnitDeckUsed.Clear();

    public int GetListUnitDeckUsedCount() => m_listUnitDeckUsed.Count;

    public void AddListUnitDeckTomb(long unitUID) => m_listUnitDeckTomb.Add(Hide(unitUID));

    public int GetListUnitDeckTombCount() => m_listUnitDeckTomb.Count;

    public void SetNextDeck(long nextDeck) => m_NextDeck = Hide(nextDeck);

    public long GetNextDeck() => Show(m_NextDeck);

    /// <summary>
    /// The indexes are int fields and can be passed by ref directly, so they do not go through
    /// Hide.
    /// </summary>
    public void SetAutoRespawnIndex(int autoRespawnIndex) =>
        ZVMUtil.SimpleEncrypt(m_DataEncryptSeed, ref m_AutoRespawnIndex, autoRespawnIndex);

    public int GetAutoRespawnIndex() => ZVMUtil.SimpleDecrypt(m_DataEncryptSeed, m_AutoRespawnIndex);

    public void SetAutoRespawnIndexAssist(int autoRespawnIndexAssist) =>
        ZVMUtil.SimpleEncrypt(m_DataEncryptSeed, ref m_AutoRespawnIndexAssist, autoRespawnIndexAssist);

    public int GetAutoRespawnIndexAssist() => ZVMUtil.SimpleDecrypt(m_DataEncryptSeed, m_AutoRespawnIndexAssist);

    // Not from the battle's own generator: how many records are made depends on what messages were sent before, and the
    // same battle must draw the same numbers.
    static byte NewSeed() => (byte)Random.Shared.Next(10, 100);

    /// <summary>
    /// A list element cannot be passed by ref, so the value is encoded into a local and returned.
    /// </summary>
    long Hide(long value)
    {
        long hidden = 0;
        ZVMUtil.SimpleEncrypt(m_DataEncryptSeed, ref hidden, value);
        return hidden;
    }

    long Show(long hidden) => ZVMUtil.SimpleDecrypt(m_DataEncryptSeed, hidden);
}
