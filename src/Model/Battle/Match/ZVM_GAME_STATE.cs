/*
 * NGS_INVALID is the zero value, but runtime data starts in NGS_STOP.
 */
namespace Veltrane.Model;

public enum ZVM_GAME_STATE : byte
{
    NGS_INVALID,
    NGS_STOP,
    NGS_START,
    NGS_PLAY,
    NGS_FINISH,
    NGS_END,
    NGS_LOBBY_MATCHING,
    NGS_LOBBY_GAME_SETTING,
}
