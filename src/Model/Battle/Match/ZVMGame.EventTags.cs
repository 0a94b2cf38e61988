namespace Veltrane.Model;

/// <summary>What dungeon events count and remember.</summary>
public partial class ZVMGame
{
    public List<ZVMDungeonEventData> m_listDungeonEventDataTeamA = [];
    public List<ZVMDungeonEventData> m_listDungeonEventDataTeamB = [];

    readonly Dictionary<string, int> m_EventStatusTag = new(StringComparer.Ordinal);

    public void AddEventTag(string tag, int value) => m_EventStatusTag[tag] = GetEventTag(tag) + value;

    public void SetEventTag(string tag, int value) => m_EventStatusTag[tag] = value;

    public int GetEventTag(string tag) => m_EventStatusTag.GetValueOrDefault(tag);

    public void AddDieUnitRespawnTag(string tag) => AddEventTag(UNIT_DIE_PREFIX + tag, 1);

    public int GetDieUnitRespawnTag(string tag) => GetEventTag(UNIT_DIE_PREFIX + tag);

    public void AddDieDeckRespawnTag(string tag) => AddEventTag(DECK_DIE_PREFIX + tag, 1);

    public int GetDieDeckRespawnTag(string tag) => GetEventTag(DECK_DIE_PREFIX + tag);

    public void InitDungeonEventData() => throw new NotImplementedException();

    public void ProcessEventDataCache(ref ZVMDungeonEventData cZVMDungeonEventData) => throw new NotImplementedException();
}
