using System.Globalization;

namespace Veltrane.Client;

// Which events run, and which of them the player has been shown on this device.
public sealed partial class ZVCUIEvent
{
    const char Separator = ';';

    static string SeenEventsKey => KeyOf("ZVCUIEvent_LAST_EVENT_LIST");
    static string SeenVersionKey => KeyOf("ZVCUIEvent_LAST_VERSION");
    static string ContentsVersion => ZVMContentsVersionManager.CurrentVersion?.Literal ?? "";

    public static List<ZVMEventTabTemplet> GetActiveEventTabList() =>
        [
            .. ZVMTempletContainer<ZVMEventTabTemplet>.Values.Where(static tab =>
                tab.IsAvailable
                && tab.m_EventType switch
                {
                    ZVM_EVENT_TYPE.BINGO => ZVMEventManager.GetBingoData(tab.m_EventID) is not null,
                    ZVM_EVENT_TYPE.KAKAOEMOTE => ZVCScenManager.CurrentUserData()?.IsKakaoMissionOngoing() == true,
                    _ => true,
                }
            ),
        ];

    /// <summary>The tab to show without being asked: a new event, or the first one after an update.</summary>
    public static ZVMEventTabTemplet? GetRequiredEventTemplet()
    {
        var running = GetActiveEventTabList();
        var seen = Stored(SeenEventsKey).Split(Separator);
        return running.Find(tab => !seen.Contains(IdOf(tab)))
            ?? (Stored(SeenVersionKey) == ContentsVersion ? null : running.FirstOrDefault());
    }

    public static void RememberSeen(IEnumerable<ZVMEventTabTemplet> tabs)
    {
        // Saving takes a good part of a frame, and mostly nothing is new.
        var seen = string.Concat(tabs.Select(static tab => IdOf(tab) + Separator));
        if (Stored(SeenEventsKey) != seen || Stored(SeenVersionKey) != ContentsVersion)
        {
            StoredSettings.Store.SetString(SeenEventsKey, seen);
            StoredSettings.Store.SetString(SeenVersionKey, ContentsVersion);
            StoredSettings.Store.Save();
        }
    }

    static string Stored(string key) => StoredSettings.Store.GetString(key);

    static string IdOf(ZVMEventTabTemplet tab) => tab.m_EventID.ToString(CultureInfo.InvariantCulture);

    static string KeyOf(string name) =>
        ZVCScenManager.CurrentUserData() is { } user ? FormattableString.Invariant($"{name}_{user.m_UserUID}") : name;
}
