namespace Veltrane.LocalServer;

/// <summary>How made-up mentees get on with the season's missions: steadily, for one to four days.</summary>
static class Apprentices
{
    public static DateTime GraduatesAt(Company company, DateTime since) => since + Length(company);

    /// <param name="missions">The number of missions in the season.</param>
    public static int MissionsDone(Company company, DateTime since, int missions) =>
        (int)Math.Clamp((ServiceTime.UtcNow - since) / Length(company) * missions, 0, missions);

    static TimeSpan Length(Company company) => TimeSpan.FromDays(1 + (3 * company.Draw("learns")));
}
