namespace Veltrane.LocalServer;

/// <summary>
/// What the regional publisher's servers would add for its players: their id there, what they paid in its trial season, a survey each
/// month, and the thanks for a rating.
/// </summary>
sealed class RegionalPublisher : Feature
{
    const int SurveyLevel = 5;

    /// <summary>In the publisher's currency. Nothing is sold for money any more, so it stays at that.</summary>
    const double PaidInTrial = 1_280;

    const int MonthsOfYear = 100;

    public RegionalPublisher(GameServer server)
        : base(server)
    {
        Change<ZVMPacket_SURVEY_COMPLETE_REQ>(TakeSurvey);
        Change<ZVMPacket_UPDATE_MARKET_REVIEW_REQ>(TakeRating);
    }

    public override void OnJoin(Player player, ZVMPacket_JOIN_LOBBY_ACK reply)
    {
        if (IsItsPlayer(player))
        {
            reply.pirrekUserData = new() { userId = $"PK{player.User.m_UserUID}" };
            player.User.m_ShopData.SetTotalPayment(PaidInTrial);
        }
    }

    public override void OnJoined(Player player)
    {
        var survey = Survey();
        if (IsItsPlayer(player) && player.Peek<AnsweredSurveys>().Last != survey.surveyId)
        {
            player.Send(new ZVMPacket_SURVEY_UPSERT_NOT { surveyInfos = [survey] });
        }
    }

    static bool IsItsPlayer(Player player) => player.Peek<AccountOrigin>().Publisher == ZVM_PUBLISHER_TYPE.NPT_PIRREK_CHINA;

    static SurveyInfo Survey()
    {
        var now = ServiceTime.UtcNow;
        var start = new DateTime(now.Year, now.Month, 1, 0, 0, 0, DateTimeKind.Utc);
        return new()
        {
            surveyId = now.Year * MonthsOfYear + now.Month,
            userLevel = SurveyLevel,
            startDate = start,
            endDate = start.AddMonths(1),
        };
    }

    static ZVMPacket_SURVEY_COMPLETE_ACK TakeSurvey(Player player, ZVMPacket_SURVEY_COMPLETE_REQ request)
    {
        var survey = Survey();
        var answered = player.State<AnsweredSurveys>();
        RefusedException.Unless(
            IsItsPlayer(player)
                && player.User.m_UserLevel >= survey.userLevel
                && request.surveyId == survey.surveyId
                && answered.Last != survey.surveyId,
            ZVM_ERROR_CODE.NEC_FAIL_SURVEY_COMPLETE
        );
        answered.Last = survey.surveyId;
        return new();
    }

    /// <summary>The store tells nobody who has rated, so the player is asked once and believed.</summary>
    static ZVMPacket_UPDATE_MARKET_REVIEW_ACK TakeRating(Player player, ZVMPacket_UPDATE_MARKET_REVIEW_REQ request)
    {
        player.Record.Lobby.marketReviewCompletion = true;
        return new();
    }

    sealed class AnsweredSurveys
    {
        public long Last { get; set; }
    }
}
