namespace Veltrane.Model;

/// <summary>What dungeon events count and remember.</summary>
public partial class ZVMGame
{
    public List<ZVMDungeonEventData> m_listDungeonEventDataTeamA = [];
    public List<ZVMDungeonEventData> m_listDungeonEventDataTeamB = [];

    readonly Dictionary<string, int> m_EventStatusTag = new(StringComparer.Ordinal);

    public void AddEventTag(string tag, int value) => throw new NotImplementedException();

    public void SetEventTag(string tag, int value) => throw new NotImplementedException();

    public int GetEventTag(string tag) => throw new NotImplementedException();

    public void AddDieUnitRespawnTag(string tag) => throw new NotImplementedException();

    public int GetDieUnitRespawnTag(string tag) => throw new NotImplementedException();

    public void AddDieDeckRespawnTag(string tag) => throw new NotImplementedException();

    public int GetDieDeckRespawnTag(string tag) => throw new NotImplementedException();

    public void InitDungeonEventData() => throw new NotImplementedException();

    public void ProcessEventDataCache(ref ZVMDungeonEventData cZVMDungeonEventData) => throw new NotImplementedException();
}
