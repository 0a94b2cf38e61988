/*
 * Holds fixed ids, city prices and mail dates of the world features.
 */
namespace Veltrane.Model;

public static partial class ZVMConst
{
    public static class Episode
    {
        public const int DAILYMISSION_ATTACK = 101;
        public const int DAILYMISSION_SEARCH = 102;
        public const int DAILYMISSION_DEFENCE = 103;
        public const int DAILYMISSION_TACTICAL = 104;
        public const int MAX_ONE_TIME_REWARD_COUNT = 3;
    }

    public static class Worldmap
    {
        public const int RaidBuildingId = 21;
        public const int DiveBuildingId = 22;

        // The cost of each further city, by position.
        public static readonly IReadOnlyList<int> CITY_OPEN_CASH_COST = [0, 800, 2400, 4500, 8000, 12500];
        /// <summary>
        /// Matches CITY_OPEN_CASH_COST by position: index 2 is 2400 cash and 200000 credit, so both
        /// lists need the same length.
        /// </summary>
        public static readonly IReadOnlyList<int> CITY_OPEN_CREDIT_COST = [0, 100000, 200000, 400000, 800000, 1600000];
    }

    public static class Post
    {
        /// <summary>
        /// Compare these with UTC times, since DateTime comparisons ignore the kind.
        /// </summary>
        public static readonly DateTime MaxExpirationUtcDate = new(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        public static readonly DateTime UnlimitedExpirationUtcDate = new(2100, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    }
}
