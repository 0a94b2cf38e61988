namespace Veltrane.LocalServer;

/// <summary>What made-up companies say about themselves, in no more letters than a profile holds.</summary>
static class CompanyTexts
{
    static readonly string[] english =
    [
        "On duty until dawn",
        "Tea first, then work",
        "Add me, I'm friendly",
        "Gone fishing",
        "Back after the tide",
        "Collecting bells",
        "Maren fan club",
        "No rush, no losses",
        "Looking for a guild",
        "Daily player",
        "I like trams",
        "One more stage",
        "Weekends only",
        "Ask me about boats",
        "Still on the bridge",
        "Rain again",
        "Saving for a ship",
        "Slow but steady",
        "Lights on, door shut",
        "Hello neighbour!",
        "Lost my umbrella",
        "Night shift, day nap",
        "Happy to lend a hand",
        "Beware of the cat",
    ];

    static readonly string[] korean =
    [
        "친구 신청 환영합니다",
        "매일 접속해요",
        "느긋하게 합니다",
        "야간 근무 중",
        "오늘도 안개가 짙네요",
        "길드 구합니다",
        "주말에만 와요",
        "커피 한 잔 하고 시작",
        "전차를 좋아합니다",
        "잘 부탁드려요",
        "우산을 잃어버렸어요",
        "한 판만 더",
        "배 사려고 저축 중",
        "등대 앞에서 만나요",
        "고양이 키웁니다",
        "초보입니다, 도와주세요",
    ];

    /// <summary>What a company says of itself; some say nothing.</summary>
    public static string CommentOf(Company company) =>
        company.Draw("silence") < 0.15 ? "" : company.Pick("comment", company.IsKorean ? korean : english);
}
