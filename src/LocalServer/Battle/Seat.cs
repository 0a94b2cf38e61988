namespace Veltrane.LocalServer;

/// <summary>A player's place in a battle.</summary>
/// <param name="team">NTT_INVALID for somebody who only watches.</param>
public sealed class Seat(Player player, HostedBattle battle, ZVM_TEAM_TYPE team)
{
    bool isPlayedFor;

    public Player Player => player;

    public HostedBattle Battle => battle;

    public ZVM_TEAM_TYPE Team => team;

    public bool IsWatching => team == ZVM_TEAM_TYPE.NTT_INVALID;

    public bool HasGivenUp { get; internal set; }

    public bool HasWon => !IsWatching && battle.Runtime.m_WinTeam == team;

    /// <summary>Where a boss keeps its wounds: what it has left.</summary>
    /// <param name="before">What it had at the start.</param>
    public float BossHealthLeft(float before)
    {
        var body = battle.Game.m_ZVMGameTeamDataB.m_MainShip?.m_listGameUnitUID is [var uid, ..]
            ? battle.GetUnit(uid, bChain: true, bPool: true)
            : null;
        return HasWon ? 0
            : battle.HasStarted ? body?.GetNowHP() ?? before
            : before;
    }

    /// <summary>What the player was told at the end.</summary>
    internal ISerializable? Outcome { get; set; }

    /// <summary>The connection whose client has loaded the battle. After a new join the client has to load it again.</summary>
    internal Session? LoadedBy { get; set; }

    /// <summary>In a match nobody waits for somebody who is gone, whose team would stand idle meanwhile.</summary>
    internal void PlayByItself()
    {
        if (battle.IsPVP() && battle.Runtime.GetMyRuntimeTeamData(team) is { m_bAutoRespawn: false } own)
        {
            own.m_bAutoRespawn = isPlayedFor = true;
        }
    }

    internal void TakeOver()
    {
        if (isPlayedFor)
        {
            isPlayedFor = battle.Runtime.GetMyRuntimeTeamData(team)!.m_bAutoRespawn = false;
        }
    }

    internal bool IsFollowing => LoadedBy is not null && LoadedBy == player.Session;
}
