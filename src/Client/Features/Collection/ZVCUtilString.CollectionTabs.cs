using static Veltrane.Client.ZVCCollectionManager;
using static Veltrane.Client.ZVCUICollection;

namespace Veltrane.Client;

public static partial class ZVCUtilString
{
    public static string GetCollectionStoryCategory(COLLECTION_STORY_CATEGORY category) =>
        category switch
        {
            COLLECTION_STORY_CATEGORY.MAINSTREAM => GetEpisodeCategory(EPISODE_CATEGORY.EC_MAINSTREAM),
            COLLECTION_STORY_CATEGORY.SIDESTORY => GetEpisodeCategory(EPISODE_CATEGORY.EC_SIDESTORY),
            COLLECTION_STORY_CATEGORY.EVENT => GET_STRING_EPISODE_CATEGORY_EC_EVENT,
            COLLECTION_STORY_CATEGORY.WORLDMAP => GET_STRING_WORLDMAP,
            _ => GetEpisodeCategory(EPISODE_CATEGORY.EC_COUNT),
        };

    public static string GetCollectionRateStrByType(CollectionType type) =>
        ZVCStringTable.GetString(
            $"SI_DP_COLLECTION_RATE_STRING_BY_TYPE_{(type is >= CollectionType.CT_UNIT and <= CollectionType.CT_STORY ? type : CollectionType.CT_TEAM_UP)}"
        );
}
