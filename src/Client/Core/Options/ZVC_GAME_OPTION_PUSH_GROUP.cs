/*
 * Index of the push flags and of their stored positions; MAX sizes the array.
 */
namespace Veltrane.Client;

public enum ZVC_GAME_OPTION_PUSH_GROUP
{
    PUSH,
    MAX,
}
