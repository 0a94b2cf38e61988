namespace Veltrane.LocalServer;

/// <summary>
/// What some of the made-up companies have said, so that a server for one has no empty boards. About half of it is Korean: whoever reads only
/// one of the languages still finds a page.
/// </summary>
static class Regulars
{
    static readonly (string Nickname, string Content)[] opinions =
    [
        ("NightOwl", "Took a while to grow on me. After the second limit break this one never left my squad again."),
        ("TramDriver", "Train the special skill first. The basic attack can wait."),
        ("LampOil", "Fine in the story, struggles on the toll bridge without somebody to hide behind."),
        ("밤산책", "초반에 키워 두면 끝까지 씁니다. 스킬 훈련은 꼭 하세요."),
        ("막차", "처음엔 별로였는데 두 번째 한계돌파 이후로는 소대에서 뺀 적이 없어요."),
        ("은방울", "혼자 내보내지 마세요. 2초만 기다렸다가 한 명 더 같이 보내면 됩니다."),
        ("새벽반", "레벨 다섯 개 올리는 것보다 장비 세트 맞추는 게 먼저예요."),
        ("물안개", "제일 세지는 않지만 안개 속이라면 이 사람을 따라갑니다."),
        ("골목대장", "아껴 둔 커피가 하나도 안 아까웠습니다."),
        ("초승달", "연습 전투부터 해 보세요. 나가는 타이밍이 사람을 좀 가립니다."),
        ("야간조", "스토리에서는 든든한데 앞에 세울 사람이 없으면 힘들어요."),
        ("오르골", "대사가 좋아서 사무실에서도 늘 같은 방에 둡니다."),
        ("보온병", "종신 계약까지 갔는데 후회는 없습니다."),
        ("Kipper", "Do not deploy this one alone. Wait two seconds, send a friend along, thank me later."),
        ("Moth_7", "Not the strongest, but I would follow this one into any fog."),
        ("OldHarbour", "Worth every can of coffee."),
        ("Semaphore", "A full set of equipment matters more here than five more levels."),
        ("등대지기", "비용에 비해 제 몫을 합니다. 리더로 두면 더 좋아요."),
        ("Curfew", "Try the practice battle before you spend anything. The timing is not for everybody."),
        ("RoofCat", "Signed this one for life and I regret nothing."),
        ("Ledger", "Good value until level 70. After that the duplicates get expensive."),
        ("Foghorn", "Carried me through the night shift when nobody else would."),
    ];

    public static ReviewBoard BoardFor(ZVMUnitTempletBase unit, People people)
    {
        var random = new Random(unit.m_UnitID);
        var board = new ReviewBoard();
        var writers = Enumerable.Range(0, opinions.Length).OrderBy(_ => random.Next()).ToList();
        foreach (var (place, opinion) in writers.Index())
        {
            var writer = people.Companies.First(one => one.Nickname == opinions[opinion].Nickname);
            board.Add(
                new()
                {
                    AuthorUid = writer.Uid,
                    Nickname = writer.Nickname,
                    Level = writer.Level,
                    Content = opinions[opinion].Content,
                    Written = ServiceTime.UtcNow.AddDays(3 * (place - writers.Count)),
                    LikedBy = [.. people.Companies.Skip(opinions.Length).Take(random.Next(24)).Select(static reader => reader.Uid)],
                }
            );
            board.Scores[writer.Uid] = Math.Min(5, random.Next(2, 5) + ((int)unit.m_ZVM_UNIT_GRADE + 1) / 2);
        }

        // Everybody is known for something: the first tag drawn gets most of the votes.
        foreach (var (place, tag) in ZVMTempletContainer<ZVMCollectionTagTemplet>.Values.OrderBy(_ => random.Next()).Index())
        {
            var voters = Enumerable.Range(1, random.Next(20) * 8 / (place + 1)).Select(static voter => (long)-voter);
            board.Tags[(short)tag.TagOrder] = [.. voters];
        }

        return board;
    }
}
