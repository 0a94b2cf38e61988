namespace Veltrane.LocalServer;

/// <summary>
/// Everybody whom a player may meet. All lists that show others (friends, guilds, rankings, opponents, guests) ask here, and so hold real
/// players and made-up companies alike.
/// </summary>
public sealed class People(PlayerStore players)
{
    /// <summary>Of the made-up companies. Players begin at 100,001, and what lies between them is free for guilds.</summary>
    const long FirstUid = 1001;

    /// <summary>The made-up ones, by uid. Each is its own for as long as the server runs.</summary>
    public IReadOnlyList<Company> Companies { get; } =
    [.. CompanyNames.All.Select(static (name, place) => new Company(FirstUid + place, name))];

    public IEnumerable<IPerson> All => players.All.Concat<IPerson>(Companies);

    /// <summary>Filled by the guilds, once there are any: the guild that somebody belongs to, if any.</summary>
    public Func<IPerson, ZVMGuildSimpleData?> GuildOf { get; set; } = static _ => null;

    /// <summary>Filled by the offices: whether there is one to visit.</summary>
    public Func<IPerson, bool> HasOffice { get; set; } = static _ => false;

    /// <summary>By uid or, which is the same, by friend code.</summary>
    public IPerson? Find(long uid) =>
        players.Find(uid) ?? (IPerson?)Companies.ElementAtOrDefault((int)Math.Clamp(uid - FirstUid, -1, int.MaxValue));

    public IPerson? Find(string nickname) => All.FirstOrDefault(person => person.Nickname == nickname);

    /// <summary>By a friend code, with or without the mark that profiles put before it, or by part of a name.</summary>
    public IEnumerable<IPerson> Search(string word)
    {
        var byCode = long.TryParse(word.TrimStart('#'), out var code) ? Find(code) : null;
        var byName = All.Where(person => person.Nickname.Contains(word, StringComparison.OrdinalIgnoreCase))
            .OrderBy(static person => person.Nickname.Length);
        return byName.Prepend(byCode).OfType<IPerson>().Distinct();
    }

    /// <summary>Everybody who has a score, the best first; among equals, whoever came to the city first.</summary>
    public IEnumerable<(IPerson Person, T Record)> Ranked<T>(Func<IPerson, T> record, Func<T, long> score) =>
        All.Select(person => (Person: person, Record: record(person)))
            .Where(one => score(one.Record) > 0)
            .OrderByDescending(one => score(one.Record))
            .ThenBy(static one => one.Person.Uid);

    /// <summary>For the entries of most lists.</summary>
    public FriendListData Entry(IPerson person) =>
        new()
        {
            commonProfile = Card(person),
            lastLoginDate = person.LastVisit,
            guildData = Guild(person),
            hasOffice = HasOffice(person),
        };

    public ZVMUserSimpleProfileData SimpleProfile(IPerson person)
    {
        var (unit, skin) = person.Face;
        return new()
        {
            userUid = person.Uid,
            friendCode = person.Uid,
            nickname = person.Nickname,
            level = person.Level,
            lastLoginDate = person.LastVisit,
            mainUnitId = unit,
            mainUnitSkinId = skin,
            selfieFrameId = person.FrameId,
            guildData = Guild(person),
        };
    }

    /// <summary>A person's whole profile page. Ranks and the squads that go with them are filled in by the arena.</summary>
    public ZVMUserProfileData Profile(IPerson person) =>
        new()
        {
            commonProfile = Card(person),
            friendIntro = person.Comment,
            profileDeck = person.Squad,
            defenceDeck = Squads.Opponent(person.Sheet, new(ZVM_DECK_TYPE.NDT_PVP_DEFENCE, 0)),
            emblems =
            [
                .. person.Emblems.Select(id => new ZVMEmblemData { id = id, count = person.Sheet.m_InventoryData.GetCountMiscItem(id) }),
            ],
            selfiFrameId = person.FrameId,
            guildData = Guild(person),
            hasOffice = HasOffice(person),
        };

    public ZVMGuildSimpleData Guild(IPerson person) => GuildOf(person) ?? new();

    public static ZVMCommonProfile Card(IPerson person)
    {
        var (unit, skin) = person.Face;
        return new()
        {
            userUid = person.Uid,
            friendCode = person.Uid,
            nickname = person.Nickname,
            level = person.Level,
            mainUnitId = unit,
            mainUnitSkinId = skin,
            frameId = person.FrameId,
        };
    }
}
