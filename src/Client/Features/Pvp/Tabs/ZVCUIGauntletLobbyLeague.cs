namespace Veltrane.Client;

/// <summary>The tab of the league.</summary>
public sealed class ZVCUIGauntletLobbyLeague : GauntletTab
{
    // TODO(ZVCUIGauntletLobbyLeague): the ranking, the own season and the way into the draft
    static bool m_bAlertDemotion;

    public static void SetAlertDemotion(bool isAtStake) => m_bAlertDemotion = isAtStake;
}
