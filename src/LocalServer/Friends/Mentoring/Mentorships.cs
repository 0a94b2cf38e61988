namespace Veltrane.LocalServer;

/// <summary>Who teaches whom. Both sides are written; of made-up companies only what they have to do with players.</summary>
sealed class Mentorships
{
    /// <summary>By uid.</summary>
    public Dictionary<long, Mentorship> ByPerson { get; set; } = [];

    /// <summary>What made-up mentees are going to do, the next first.</summary>
    public List<MenteeStep> Steps { get; set; } = [];

    /// <summary>The person's mentorship. Callers may change it.</summary>
    public Mentorship Of(IPerson person) =>
        ByPerson.TryGetValue(person.Uid, out var mentorship) ? mentorship : ByPerson[person.Uid] = new();

    public void Plan(MenteeStep step)
    {
        var place = Steps.FindIndex(other => other.Due > step.Due);
        Steps.Insert(place < 0 ? Steps.Count : place, step);
    }
}
