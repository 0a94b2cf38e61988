namespace Veltrane.Model;

public static class GameSpeedSteps
{
    /// <summary>
    /// How often a battle is stepped in a frame, and by which multiple of the frame's time. Host and followers must agree on it, or the
    /// followers starve for packs.
    /// </summary>
    public static (int Count, float Factor) Steps(this ZVM_GAME_SPEED_TYPE speed) =>
        speed switch
        {
            ZVM_GAME_SPEED_TYPE.NGST_1 => (1, ZVMCommonConst.m_fDELTA_TIME_FACTOR_1),
            ZVM_GAME_SPEED_TYPE.NGST_2 => (1, ZVMCommonConst.m_fDELTA_TIME_FACTOR_2),
            ZVM_GAME_SPEED_TYPE.NGST_3 => (2, ZVMCommonConst.m_fDELTA_TIME_FACTOR_1),
            ZVM_GAME_SPEED_TYPE.NGST_05 => (1, ZVMCommonConst.m_fDELTA_TIME_FACTOR_05),
            ZVM_GAME_SPEED_TYPE.NGST_10 => (10, ZVMCommonConst.m_fDELTA_TIME_FACTOR_1),
            _ => (1, 1),
        };
}
