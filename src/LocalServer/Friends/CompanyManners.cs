namespace Veltrane.LocalServer;

/// <summary>How made-up companies deal with the players who turn to them. Towards the same player one always behaves alike.</summary>
static class CompanyManners
{
    const double Refusing = 0.1;
    const double Hasty = 0.75;

    public static bool Accepts(Company company, IPerson asker) => company.Draw("refuses", asker.Uid) >= Refusing;

    /// <summary>How long a company takes to answer a request: minutes for most, hours for the others.</summary>
    public static TimeSpan TimeToAnswer(Company company, IPerson asker)
    {
        var share = company.Draw("hurry", asker.Uid);
        return company.Draw("answers", asker.Uid) < Hasty ? TimeSpan.FromSeconds(20 + (400 * share)) : TimeSpan.FromHours(1 + (23 * share));
    }
}
