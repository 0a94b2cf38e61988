namespace Veltrane.LocalServer;

/// <summary>What a made-up company does in its guild on one day.</summary>
/// <param name="Time">In service time.</param>
public sealed record GuildVisit(Company Company, DateTime Time, IReadOnlyList<GuildDonationTemplet> Donations)
{
    const double LeastDiligent = 0.42;
    const double Diligence = 0.5;

    /// <summary>Hours of the day, from the renewal on, in which companies visit. Nobody comes in the last hours of the night.</summary>
    const double BusyHours = 21;

    /// <summary>Null if it stays away: of all days a company comes on about two thirds, and then most donate.</summary>
    /// <param name="day">The renewal with which it begins.</param>
    public static GuildVisit? Of(Company company, DateTime day)
    {
        var number = (day - DateTime.MinValue).Days;
        var diligence = LeastDiligent + (Diligence * company.Draw("diligence"));
        var hour = company.Draw("guild day", number) / diligence;
        return hour > 1 ? null : new(company, day.AddHours(BusyHours * hour), DonationsOf(company, number));
    }

    /// <summary>What it brings the guild on an average day.</summary>
    public static long UsualPoints(Company company) =>
        ZVMCommonConst.Guild.AttendanceExp
        + (long)(company.Draw("diligence") * ZVMTempletContainer<GuildDonationTemplet>.Values.Min(static one => one.RewardGuildExp));

    static List<GuildDonationTemplet> DonationsOf(Company company, int day)
    {
        var kinds = ZVMTempletContainer<GuildDonationTemplet>.Values.OrderBy(static one => one.RewardGuildExp).ToList();
        var count = (int)(
            (1 + ZVMCommonConst.Guild.DailyDonationCount) * company.Draw("donations", day) * (0.5 + company.Draw("open hand"))
        );
        return
        [
            .. Enumerable
                .Range(0, Math.Min(count, ZVMCommonConst.Guild.DailyDonationCount))
                // Most pick the first kinds of donation, hardly anybody the last.
                .Select(number => kinds[(int)(kinds.Count * Math.Pow(company.Draw("donation", (day * 10) + number), 6))]),
        ];
    }
}
