namespace Veltrane.Model;

public static class GameSpeedSteps
{
    public static (int Count, float Factor) Steps(this ZVM_GAME_SPEED_TYPE speed) =>
        speed switch
        {
            ZVM_GAME_SPEED_TYPE.NGST_1 => (1, 1.1f),
            ZVM_GAME_SPEED_TYPE.NGST_2 => (1, 1.5f),
            ZVM_GAME_SPEED_TYPE.NGST_3 => (2, 1.1f),
            ZVM_GAME_SPEED_TYPE.NGST_05 => (1, 0.6f),
            ZVM_GAME_SPEED_TYPE.NGST_10 => (10, 1.1f),
            _ => (1, 1),
        };
}
