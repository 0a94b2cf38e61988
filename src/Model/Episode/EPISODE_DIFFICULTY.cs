/*
 * Names the difficulty of an episode layer, with NORMAL as the zero value.
 */
namespace Veltrane.Model;

public enum EPISODE_DIFFICULTY
{
    NORMAL,
    HARD,
}
