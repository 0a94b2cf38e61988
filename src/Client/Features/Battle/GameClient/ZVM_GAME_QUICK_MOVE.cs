namespace Veltrane.Client;

public enum ZVM_GAME_QUICK_MOVE
{
    NGCQM_LEFT_END,
    NGCQM_LEFT,
    NGCQM_RIGHT,
    NGCQM_RIGHT_END,
}
