namespace Veltrane.Client;

// How the map is found: before the start, under way, after a battle, or over.
public sealed partial class ZVCWarfareGame
{
    public void SetWarfareStrID(string strID) => m_WarfareStrID = strID;

    /// <param name="bAfterBattle">The scene comes back from a battle of this map.</param>
    /// <param name="retryData">Where the squads stood, when the same is begun again.</param>
    public void Open(bool bAfterBattle, DataBeforeBattle? dataBeforeBattle, RetryData? retryData)
    {
        // TODO(ZVCWarfareGame): shows the map as its state asks: PrepareWarfareGameReady, PrepareWarfareGameIntrude, cutscenes, result
        UIOpened();
        m_ZVCWarfareGameHUD.Open();
    }

    /// <summary>Raised by each request, lowered by its answer; lowering always works.</summary>
    public void SetPause(bool bSet)
    {
        // TODO(ZVCWarfareGame): raising is refused by CheckEnablePause; units, camera and banners stand still meanwhile
        m_RefPause = Math.Max(0, m_RefPause + (bSet ? 1 : -1));
    }

    /// <summary>To the list of stages that this one is in: the map is over or has expired.</summary>
    public void ForceBack()
    {
        // TODO(ZVCWarfareGame): the warfare scene's SetEpisodeID with its details reserved
        Operations.GoTo(ZVM_SCEN_ID.NSI_EPISODE);
    }

    void PrepareWarfareGameReady()
    {
        // TODO(ZVCWarfareGame): landing points, enemies, containers and weather before the start
    }

    void PrepareWarfareGameIntrude()
    {
        // TODO(ZVCWarfareGame): all units and marks of a map that is under way
    }
}
