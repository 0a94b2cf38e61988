namespace Veltrane.Client;

public sealed partial class ZVCUIResult
{
    public enum BATTLE_RESULT_TYPE
    {
        BRT_WIN,
        BRT_LOSE,
        BRT_DRAW,
    }

    /// <summary>What a battle has brought, seen from the player's record as it stood before. Its rewards are copies.</summary>
    public sealed class BattleResultData
    {
        public int m_stageID;
        public BATTLE_RESULT_TYPE m_BATTLE_RESULT_TYPE = BATTLE_RESULT_TYPE.BRT_LOSE;
        public ZVM_GAME_TYPE m_ZVM_GAME_TYPE = ZVM_GAME_TYPE.NGT_PVP_RANK;
        public List<ZVCUIResultSubUIDungeon.MissionData> m_lstMissionData = [];
        public bool m_bShowMedal;
        public bool m_bShowBonus;
        public List<ZVCUIResultSubUIUnitExp.UnitLevelupUIData> m_lstUnitLevelupData = [];
        public int m_iUnitExpBonusRate;
        public ZVMRewardData? m_firstRewardData;
        public ZVMRewardData? m_RewardData;
        public ZVMRewardData? m_OnetimeRewardData;
        public ZVMRewardData? m_firstAllClearData;
        public ZVMAdditionalReward? m_additionalReward;
        public int m_OrgPVPScore;
        public int m_OrgPVPTier;
        public long m_OrgDoubleToken;
        public ZVMRaidBossResultData? m_RaidBossResultData;
        public bool m_bShadowAllClear;
        public int m_ShadowPrevLife;
        public int m_ShadowCurrLife;

        /// <summary>In seconds; also of a stage that is played against the clock.</summary>
        public int m_ShadowBestClearTime;
        public int m_ShadowCurrClearTime;
        public int m_iFierceScore;
        public int m_iFierceBestScore;
        public float m_fFierceLastBossHPPercent;
        public float m_fFierceRestTime;
        public bool m_bShowClearPoint;
        public float m_fArenaClearPoint;
        public long m_KillCountGain;
        public long m_KillCountTotal;
        public long m_KillCountStageRecord;
        public ZVCUIBattleStatistics.BattleData? m_battleData;
        public int m_multiply = 1;
    }
}
