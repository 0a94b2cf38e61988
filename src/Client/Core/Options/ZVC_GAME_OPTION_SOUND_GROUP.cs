/*
 * Index of the volumes and of their stored positions, so the order matters.
 */
namespace Veltrane.Client;

public enum ZVC_GAME_OPTION_SOUND_GROUP
{
    BGM,
    SE,
    VOICE,
    ALL,
    MAX,
}
