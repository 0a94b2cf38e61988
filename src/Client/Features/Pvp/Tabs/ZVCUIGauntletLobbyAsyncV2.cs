namespace Veltrane.Client;

/// <summary>The tab of strategy matches: opponents, house opponents, revenge, rankings.</summary>
public sealed class ZVCUIGauntletLobbyAsyncV2 : GauntletTab
{
    // TODO(ZVCUIGauntletLobbyAsyncV2): all of it
    /// <summary>The tab to open on; <see cref="PVP_ASYNC_TYPE.MAX"/> for none in particular.</summary>
    [NotInLayout]
    public PVP_ASYNC_TYPE m_reservedAsyncTab = PVP_ASYNC_TYPE.MAX;

    /// <summary>Of the house opponents, opened by the last battle; 0 for none.</summary>
    [NotInLayout]
    public int m_iNewOpendNpcTier;

    public enum PVP_ASYNC_TYPE
    {
        PAT_BATTLE,
        PAT_NPC,
        PAT_REVENGE,
        PAT_RANK,
        MAX,
    }
}
