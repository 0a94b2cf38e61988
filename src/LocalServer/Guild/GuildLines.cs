namespace Veltrane.LocalServer;

/// <summary>What made-up members say to their guild, a line each.</summary>
static class GuildLines
{
    const string EnglishHello = """
        Evening, all!
        Hello! Who else is on tonight?
        Back again. What did I miss?
        Hi everybody. The tram was late.
        Good morning! Or is it evening?
        Here. Only for a moment, though.
        Ahoy! Is there still soup?
        Hello from the roof.
        I'm in. Somebody left the light on.
        Hey! Long day, short legs.
        Hi! Who moved my chair?
        Checking in before the fog does.
        """;

    const string EnglishDonated = """
        Coffee is on me today.
        I put something into the tin.
        Donated. Spend it on something silly.
        My share is in. Who's next?
        That was my umbrella money, so no rain please.
        Paid up. Don't tell my crew.
        A little something for the hall.
        Done my bit. Now, where is the cake?
        We are getting closer to the next level!
        The tin is heavier than I am.
        """;

    const string EnglishThanks = """
        Thanks, everybody!
        Thank you! You're the best guild on this side of the canal.
        Well done, all of you.
        Cheers! That helps a lot.
        Thanks for the points!
        Wow, so many of us today.
        I love this guild.
        Thank you, I needed that buff.
        """;

    const string EnglishWelcome = """
        Welcome! The chair by the stove is yours.
        A new face! Welcome aboard.
        Welcome! Soup is at two, bosses are at midnight.
        Hello and welcome. Take any mug but the blue one.
        Welcome to the table!
        Oh good, somebody tall. Welcome!
        Welcome! Ask anything, we make up the rest.
        """;

    const string KoreanWelcome = """
        환영해요! 난로 옆자리가 비어 있어요.
        새 얼굴이네요! 반가워요.
        어서 오세요. 파란 컵만 빼고 아무거나 쓰세요.
        우리 길드에 잘 왔어요!
        환영합니다! 궁금한 건 뭐든 물어보세요.
        """;

    const string KoreanHello = """
        다들 안녕하세요!
        오늘 밤 누구 계세요?
        다시 왔어요. 무슨 일 있었어요?
        안녕하세요, 전차가 늦었어요.
        좋은 아침… 아니, 저녁인가요?
        잠깐 들렀어요.
        아직 국물 남았나요?
        옥상에서 인사드려요.
        """;

    const string KoreanDonated = """
        오늘 커피는 제가 살게요.
        모금함에 조금 넣었어요.
        기부 완료! 좋은 데 써 주세요.
        제 몫은 했어요. 다음은 누구죠?
        우산 살 돈이었는데, 비 오지 마라.
        다음 레벨이 얼마 안 남았어요!
        """;

    const string KoreanThanks = """
        모두 고마워요!
        우리 길드가 최고예요.
        다들 수고하셨어요.
        덕분에 큰 도움이 됐어요!
        오늘 많이들 오셨네요.
        """;

    static readonly (string[] English, string[] Korean) hello = (Split(EnglishHello), Split(KoreanHello));
    static readonly (string[] English, string[] Korean) donated = (Split(EnglishDonated), Split(KoreanDonated));
    static readonly (string[] English, string[] Korean) welcome = (Split(EnglishWelcome), Split(KoreanWelcome));
    static readonly (string[] English, string[] Korean) thanks = (Split(EnglishThanks), Split(KoreanThanks));

    public static string Of(GuildVisit visit, long message) => Pick(visit.Company, visit.Donations.Count > 0 ? donated : hello, message);

    public static string Welcome(Company company, long message) => Pick(company, welcome, message);

    /// <summary>Something to say when nobody else is talking.</summary>
    public static string Idle(Company company, long message) =>
        Pick(company, company.Draw("guild mood", message) < 0.5 ? hello : thanks, message);

    static string Pick(Company company, (string[] English, string[] Korean) lines, long message) =>
        company.Pick("guild talk", company.IsKorean ? lines.Korean : lines.English, message);

    static string[] Split(string lines) => lines.Split('\n', StringSplitOptions.TrimEntries);
}
