namespace Veltrane.Client;

// TODO(ZVCUIResult): a stub of what the battle's end calls; no screen opens, and each closes at once
public static class ZVCUIResult
{
    public enum BATTLE_RESULT_TYPE
    {
        BRT_WIN,
        BRT_LOSE,
        BRT_DRAW,
    }

    public static BattleResultData MakePvEBattleResultData(
        ZVM_GAME_TYPE gameType,
        ZVCGameClient gameClient,
        ZVMPacket_GAME_END_NOT notice,
        int dungeonID,
        int stageID
    ) => new() { m_stageID = stageID, m_BATTLE_RESULT_TYPE = notice.win ? BATTLE_RESULT_TYPE.BRT_WIN : BATTLE_RESULT_TYPE.BRT_LOSE };

    public static void OpenBattleResult(BattleResultData data, Action onClose, bool bAutoSkip) => onClose();

    public sealed class BattleResultData
    {
        public int m_stageID { get; set; }

        public BATTLE_RESULT_TYPE m_BATTLE_RESULT_TYPE { get; set; }

        public ZVMRewardData? m_RewardData { get; set; }

        public long m_OrgDoubleToken { get; set; }

        public bool m_bShadowAllClear { get; set; }

        public int m_ShadowCurrLife { get; set; }
    }
}
