namespace Veltrane.Client;

public static class PvpTexts
{
    public static string GetLeagueName(this PvpTier tier) => ZVCStringTable.GetString(tier.LeagueName);

    public static string GetSeasonStrID(this PvpSeason season) => ZVCStringTable.GetString(season.SeasonStrID);
}
