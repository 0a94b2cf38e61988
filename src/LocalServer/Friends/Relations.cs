namespace Veltrane.LocalServer;

/// <summary>
/// Who knows whom, apart from the players' records, so that a long list of friends draws none of them into a change. Both sides are
/// written. Of made-up companies only their dealings with players are kept.
/// </summary>
sealed class Relations
{
    /// <summary>By uid.</summary>
    public Dictionary<long, Ties> ByPerson { get; set; } = [];

    /// <summary>What made-up companies are going to do, the next first.</summary>
    public List<Intention> Intentions { get; set; } = [];

    /// <summary>The person's ties. Callers may change them.</summary>
    public Ties Of(IPerson person) => ByPerson.TryGetValue(person.Uid, out var ties) ? ties : ByPerson[person.Uid] = new();

    /// <summary>False if there was none. A made-up company has nothing to answer any more.</summary>
    public bool EndRequest(IPerson asker, IPerson asked)
    {
        Intentions.RemoveAll(one => one.Player == asker.Uid && one.Company == asked.Uid);
        return Of(asker).Asked.Remove(asked.Uid) & Of(asked).AskedBy.Remove(asker.Uid);
    }

    public void Intend(Intention intention)
    {
        var place = Intentions.FindIndex(other => other.Due > intention.Due);
        Intentions.Insert(place < 0 ? Intentions.Count : place, intention);
    }
}
