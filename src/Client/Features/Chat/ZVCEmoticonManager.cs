namespace Veltrane.Client;

/// <summary>The player's emoticons, and those at hand in battles. The server tells them when a screen first asks.</summary>
public static class ZVCEmoticonManager
{
    /// <summary>Whether the server has sent the emoticons since the sign-in.</summary>
    public static bool m_bReceivedEmoticonData { get; set; }

    /// <summary>By slot.</summary>
    public static List<int> m_lstAniPreset { get; private set; } = [];

    /// <inheritdoc cref="m_lstAniPreset"/>
    public static List<int> m_lstTextPreset { get; private set; } = [];

    public static HashSet<int> m_hsEmoticonCollection { get; private set; } = [];

    public static bool HasEmoticon(int emoticonID) => m_hsEmoticonCollection.Contains(emoticonID);

    public static List<int> GetAllEmoticonID() =>
        [.. ZVMTempletContainer<ZVMEmoticonTemplet>.Values.Select(static emoticon => emoticon.m_EmoticonID)];

    public static void SetData(EmoticonPresetData presetData, HashSet<int> collections)
    {
        m_bReceivedEmoticonData = true;
        m_lstAniPreset = presetData.animationList;
        m_lstTextPreset = presetData.textList;
        m_hsEmoticonCollection = collections;
    }

    [DropsPlayer]
    public static void DoAfterLogout() =>
        (m_bReceivedEmoticonData, m_lstAniPreset, m_lstTextPreset, m_hsEmoticonCollection) = (false, [], [], []);

    /// <summary>Before the server's data has come there is nothing to add to: it will hold these too.</summary>
    public static void Add(IEnumerable<int> emoticonIDs)
    {
        if (m_bReceivedEmoticonData)
        {
            m_hsEmoticonCollection.UnionWith(emoticonIDs);
        }
    }

    /// <param name="preset">One of the two lists here.</param>
    public static void ChangeSlot(List<int> preset, int presetIndex, int emoticonID)
    {
        if (m_bReceivedEmoticonData && presetIndex >= 0 && presetIndex < preset.Count)
        {
            preset[presetIndex] = emoticonID;
        }
    }
}
