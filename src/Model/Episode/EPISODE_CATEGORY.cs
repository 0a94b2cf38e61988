/*
 * Sorts episodes into categories; EC_COUNT must stay last, since IsPossibleEpisode uses it as the
 * upper bound.
 */
namespace Veltrane.Model;

public enum EPISODE_CATEGORY
{
    EC_MAINSTREAM,
    EC_DAILY,
    EC_VELTRANECASE,
    EC_SIDESTORY,
    EC_FIELD,
    EC_EVENT,
    EC_SUPPLY,
    EC_CHALLENGE,
    EC_COUNT,
}
