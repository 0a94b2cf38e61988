/*
 * Selects whose ranking is listed; COUNT stays last so that its value, 3, equals the number of
 * kinds before it.
 */
namespace Veltrane.Model;

public enum RANK_TYPE
{
    MY_LEAGUE,
    ALL,
    FRIEND,
    COUNT,
}
