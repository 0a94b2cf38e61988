using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.LocalServer;

/// <summary>Runs the races. Each day is a race of its own: the player backs a team, and the result comes by mail after the day's end.</summary>
sealed class Races : Feature
{
    const int Lanes = 2;
    static readonly TimeSpan MailLasts = TimeSpan.FromDays(14);

    public Races(GameServer server)
        : base(server)
    {
        Change<ZVMPACKET_RACE_TEAM_SELECT_REQ>(SelectTeam);
        Change<ZVMPACKET_RACE_START_REQ>(Start);
    }

    /// <summary>The hoarder has run all races of the day.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Hoarder && Running(player) is { } race)
        {
            Enter(player, race, RaceTeam.TeamB).Plays = ZVMCommonConst.EVENT_RACE_PLAY_COUNT;
        }
    }

    public override void OnNewDay(Player player, DateTime lastDay)
    {
        if (player.State<RaceBook>().Day is { } day && day.End <= ServiceTime.Now)
        {
            SendResult(player, day);
            player.State<RaceBook>().Day = null;
        }

        TellStandings(player);
    }

    public override void OnJoined(Player player) => TellStandings(player);

    static void TellStandings(Player player)
    {
        if (Running(player) is not { } race)
        {
            return;
        }

        var (start, now) = (StartOfToday(race), ServiceTime.Now);
        var own = Entered(player, race);
        player.Send(
            new ZVMPACKET_RACE_RESET_NOT
            {
                currentRaceId = race.eventId,
                currentRaceIndex = race.GetRaceIndex(now),
                summary = new()
                {
                    racePrivate = own?.Private,
                    raceResult = new()
                    {
                        RaceIndex = race.GetRaceIndex(now),
                        TeamAPoint = PointsOf(RaceTeam.TeamA),
                        TeamBPoint = PointsOf(RaceTeam.TeamB),
                    },
                },
            }
        );

        long PointsOf(RaceTeam team) => RaceDay.CrowdPoints(start, now, team) + (own?.Team == team ? own.Points : 0);
    }

    static ZVMEventRaceTemplet? Running(Player player)
    {
        if (ZVMEventRaceTemplet.Values.Count == 0)
        {
            ZVMEventRaceTemplet.Load();
        }

        return player.Events(ZVM_EVENT_TYPE.RACE).Select(static tab => ZVMEventRaceTemplet.Find(tab.m_EventID)).FirstOrDefault();
    }

    static DateTime StartOfToday(ZVMEventRaceTemplet race) => race.StartDate.AddDays(race.GetRaceIndex(ServiceTime.Now));

    static RaceDay? Entered(Player player, ZVMEventRaceTemplet race) =>
        player.State<RaceBook>().Day is { } day && day.RaceId == race.eventId && day.Start == StartOfToday(race) ? day : null;

    static RaceDay Enter(Player player, ZVMEventRaceTemplet race, RaceTeam team) =>
        player.State<RaceBook>().Day = new()
        {
            RaceId = race.eventId,
            Index = race.GetRaceIndex(ServiceTime.Now),
            Start = StartOfToday(race),
            Team = team,
        };

    static void SendResult(Player player, RaceDay day)
    {
        if (ZVMEventRaceTemplet.Find(day.RaceId) is { } race)
        {
            var (title, text, reward) = day.HasWon()
                ? (race.TeamWinMailTitle, race.TeamWinMailDesc, race.GetTeamWinReward())
                : (race.TeamLoseMailTitle, race.TeamLoseMailDesc, race.GetTeamLoseReward());
            Posts.Deliver(player, title, text, MailLasts, reward);
        }
    }

    static ZVMPACKET_RACE_TEAM_SELECT_ACK SelectTeam(Player player, ZVMPACKET_RACE_TEAM_SELECT_REQ request)
    {
        var race = Running(player) ?? throw new RefusedException(NEC_FAIL_EVENT_END);
        RefusedException.Unless(Entered(player, race) is null, NEC_FAIL_EVENT_RACE_ALREADY_SELECT_TEAM);
        RefusedException.Unless(Enum.IsDefined(request.selectTeam), ZVM_FAIL_EVENT_RACE_INVALID_TEAM_ID);
        return new() { racePrivate = Enter(player, race, request.selectTeam).Private };
    }

    static ZVMPACKET_RACE_START_ACK Start(Player player, ZVMPACKET_RACE_START_REQ request)
    {
        var race = Running(player) ?? throw new RefusedException(NEC_FAIL_EVENT_END);
        var day = Entered(player, race) ?? throw new RefusedException(NEC_FAIL_EVENT_RACE_INVALID_DATA);
        RefusedException.Unless(day.Plays < ZVMCommonConst.EVENT_RACE_PLAY_COUNT, NEC_FAIL_EVENT_RACE_INVALID_DATA);
        RefusedException.Unless(request.selectLine is >= 0 and < Lanes, NEC_FAIL_EVENT_RACE_INVALID_LIEN);
        var cost = player.Pay(race.RaceTryItemId, race.RaceTryItemValue);
        var isWin = RandomGenerator.Next(2) == 0;
        day.Plays++;
        day.Points += race.GetRacePoint(isWin);
        // The reply has no room for what the teams have now.
        TellStandings(player);
        return new()
        {
            isWin = isWin,
            selectLine = request.selectLine,
            racePrivate = day.Private,
            costItemList = [cost],
            rewardData = player.Grant(
                isWin
                    ? Grants.Of(race.RaceWinRewardType, race.RaceWinRewardItemId, (int)race.RaceWinRewardItemValue)
                    : Grants.Of(race.RaceLoseRewardType, race.RaceLoseRewardItemId, (int)race.RaceLoseRewardItemValue)
            ),
        };
    }
}
