/*
 * NGST_AUTO is the zero value, but runtime team data starts with NGST_OFF_HYPER.
 */
namespace Veltrane.Model;

public enum ZVM_GAME_AUTO_SKILL_TYPE : byte
{
    NGST_AUTO,
    NGST_OFF_HYPER,
}
