/*
 * Tells three kinds of cut-in apart; the default value is CUTIN_EMPTY.
 */
namespace Veltrane.Model;

public enum SKIN_CUTIN
{
    CUTIN_EMPTY,
    CUTIN_NORMAL,
    CUTIN_PRIVATE,
}
