namespace Veltrane.LocalServer;

/// <summary>What some of the made-up companies have said, so that a server for one has no empty boards.</summary>
static class Regulars
{
    static readonly (string Nickname, string Content)[] opinions =
    [
        ("NightOwl", "Took a while to grow on me. After the second limit break this one never left my squad again."),
        ("TramDriver", "Train the special skill first. The basic attack can wait."),
        ("LampOil", "Fine in the story, struggles on the toll bridge without somebody to hide behind."),
        ("밤산책", "초반에 키워 두면 끝까지 씁니다. 스킬 훈련은 꼭 하세요."),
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
