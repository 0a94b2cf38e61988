namespace Veltrane.Client;

/// <summary>The tab of ranked matches.</summary>
public sealed class ZVCUIGauntletLobbyRank : GauntletTab
{
    // TODO(ZVCUIGauntletLobbyRank): the ranking, the own season and the way into a match
    /// <summary>The next defeat costs the tier; set by the last match.</summary>
    static bool m_bAlertDemotion;

    public static void SetAlertDemotion(bool isAtStake) => m_bAlertDemotion = isAtStake;
}
