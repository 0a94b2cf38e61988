namespace Veltrane.LocalServer;

/// <summary>Some of the made-up companies have said something everywhere, so that a server for one has no empty boards.</summary>
static class Regulars
{
    /// <summary>Each of them has an opinion among the texts.</summary>
    static readonly string[] names = """
        NightOwl TramDriver LampOil 밤산책 막차 은방울 새벽반 물안개 골목대장 초승달 야간조 오르골 보온병 Kipper Moth_7 OldHarbour Semaphore
        등대지기 Curfew RoofCat Ledger Foghorn
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public static ReviewBoard BoardFor(ZVMUnitTempletBase unit, People people)
    {
        var random = new Random(unit.m_UnitID);
        var board = new ReviewBoard();
        var writers = Enumerable.Range(0, names.Length).OrderBy(_ => random.Next()).ToList();
        foreach (var (place, opinion) in writers.Index())
        {
            var writer = people.Companies.First(one => one.Nickname == names[opinion]);
            board.Add(
                new()
                {
                    AuthorUid = writer.Uid,
                    Nickname = writer.Nickname,
                    Level = writer.Level,
                    Content = CompanyLines.Key("REVIEW", opinion + 1),
                    Written = ServiceTime.UtcNow.AddDays(3 * (place - writers.Count)),
                    LikedBy = [.. people.Companies.Skip(names.Length).Take(random.Next(24)).Select(static reader => reader.Uid)],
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
