/*
 * Sorts entries onto the board's tabs; NONE is on neither.
 */
namespace Veltrane.Client;

public enum eNewsFilterType
{
    NONE,
    NEWS,
    NOTICE,
}
