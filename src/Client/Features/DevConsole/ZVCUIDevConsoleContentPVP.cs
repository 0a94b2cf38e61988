/*
 * Builds its lines anew whenever the page is activated, so leaving and returning refreshes them.
 * The three standings come first, then the bans, then the boosts, all from data already on this
 * device.
 */
namespace Veltrane.Client;

/// <summary>The player's standing in each kind of match, and who is banned or boosted.</summary>
public sealed class ZVCUIDevConsoleContentPVP : ZVCUIDevConsoleContentBase2
{
    public DevConsoleLines m_Lines = null!;

    public override ConsoleMainMenu Menu => new(DEV_CONSOLE_MENU_TYPE.PVP, "Matches");

    protected override void OnActivated()
    {
        var user = ZVCScenManager.CurrentUserData();
        m_Lines.Show([
            Describe("Ranked", user?.m_PvpData),
            Describe("Asynchronous", user?.m_AsyncData),
            Describe("League", user?.m_LeagueData),
            .. ZVCBanManager.GetBanData().Values.Select(static ban => $"Banned: unit {ban.m_UnitID}, level {ban.m_BanLevel}"),
            .. ZVCBanManager.m_dicZVMUpData.Values.Select(static up => $"Boosted: unit {up.unitId}, level {up.upLevel}"),
        ]);
    }

    /// <summary>
    /// A missing state and a season of 0 are treated alike: both give the line without figures.
    /// </summary>
    static string Describe(string mode, PvpState? state) =>
        state is { SeasonID: > 0 }
            ? $"{mode}   season {state.SeasonID}, week {state.WeekID}, score {state.Score}, {state.WinCount} won, {state.LoseCount} lost"
            : $"{mode}   <color=muted>no standing</color>";
}
