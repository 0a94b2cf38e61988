namespace Veltrane.Client;

/// <summary>The rules about operators, asked for those of the signed-in player, and how operators are shown.</summary>
public static class OperatorRules
{
    const string SpriteBundle = "ab_ui_zvm_ui_operator_deck_sprite";

    extension(ZVCOperatorUtil)
    {
        public static Color BAN_COLOR_RED => ZVCUtil.GetColor("#EC2020");

        public static ZVMOperator? GetOperatorData(long operatorUID) => Army?.GetOperatorFromUId(operatorUID);

        public static bool IsMyOperator(long uid) => ZVCOperatorUtil.GetOperatorData(uid) is not null;

        public static bool IsContractFromUnit(long uid) => ZVCOperatorUtil.GetOperatorData(uid) is { fromContract: true };

        public static bool IsLock(long uid) => ZVCOperatorUtil.GetOperatorData(uid) is { bLock: true };

        public static void UpdateLockState(long uid, bool bLock)
        {
            if (ZVCOperatorUtil.GetOperatorData(uid) is { } operatorData)
            {
                operatorData.bLock = bLock;
            }
        }

        /// <summary>-1 for an operator that the player does not own.</summary>
        public static int GetPassiveGroupID(long operatorUID) =>
            ZVCOperatorUtil.GetOperatorData(operatorUID) is { } operatorData ? ZVCOperatorUtil.GetPassiveGroupID(operatorData.id) : -1;

        public static bool IsSameOperatorGroup(long operatorA, long operatorB) =>
            ZVCOperatorUtil.GetPassiveGroupID(operatorA) == ZVCOperatorUtil.GetPassiveGroupID(operatorB);

        /// <summary>The game has no operators at all.</summary>
        public static bool IsHide() => !ZVMContentsVersionManager.HasTag("OPERATOR");

        /// <summary>The player has come far enough to use them.</summary>
        public static bool IsActive() => ZVCContentManager.IsContentsUnlocked(ContentsType.OPERATOR);

        public static bool IsActiveCastingBan() => ZVMOpenTagManager.IsOpened("PVP_OPR_BAN");

        public static Sprite? GetSpriteEmptySlot() =>
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(SpriteBundle, "ZVM_UI_OPERATOR_DECK_SLOT_RARE_EMPTY");

        public static Sprite? GetSpriteLockSlot() =>
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(SpriteBundle, "ZVM_UI_OPERATOR_DECK_SLOT_RARE_LOCK");

        public static string GetStatPercentageString(ZVMOperator? operatorData, ZVM_STAT_TYPE type) =>
            operatorData is null ? "0%" : ZVCOperatorUtil.GetStatPercentageString(operatorData.id, operatorData.level, type);

        public static string GetStatPercentageString(int unitID, int level, ZVM_STAT_TYPE type) =>
            ZVCOperatorUtil.IsVailedStat(type) && ZVMUnitManager.GetUnitStatTemplet(unitID) is not null
                ? ZVCOperatorUtil.GetStatPercentageString(ZVCOperatorUtil.GetStateValue(unitID, level, type))
                : "0%";

        /// <param name="value">In hundredths of a percent.</param>
        public static string GetStatPercentageString(float value) => $"{value * 0.01f:N2}%";

        /// <summary>What the skill does at a level, a line for each of its buffs.</summary>
        public static string MakeOperatorSkillDesc(ZVMOperatorSkillTemplet? templet, int level) =>
            templet switch
            {
                null => "",
                { m_OperSkillType: OperatorSkillType.m_Passive } => DescribePassive(templet, level),
                _ => DescribeCommand(templet, level),
            };

        public static void PlayVoice(ZVMDeckIndex deckIdx, VOICE_TYPE type, bool bStopCurrentVoice)
        {
            if (Army?.GetDeckData(deckIdx) is { } deck && ZVCOperatorUtil.GetOperatorData(deck.m_OperatorUID) is { } operatorData)
            {
                ZVCUIVoiceManager.PlayVoice(type, operatorData, bShowCaption: false, bStopCurrentVoice);
            }
        }
    }

    static ZVMArmyData? Army => ZVCScenManager.CurrentUserData()?.m_ArmyData;

    static string DescribePassive(ZVMOperatorSkillTemplet skill, int level) =>
        ZVMBattleConditionManager.GetTempletByStrID(skill.m_OperSkillTarget)?.m_listAllyBuffStrID.FirstOrDefault() is { } buff
            ? WithBuff(ZVCStringTable.GetString(skill.m_OperSkillDescStrID), buff, level)
            : "";

    static string DescribeCommand(ZVMOperatorSkillTemplet skill, int level)
    {
        if (ZVMTacticalCommandManager.GetTacticalCommandTempletByStrID(skill.m_OperSkillTarget) is not { } command)
        {
            return "";
        }

        var own = command.m_lstBuffStrID_MyTeam.Select((buff, place) => WithBuff(command.GetTCDescMyTeam(place), buff, level));
        var enemy = command.m_lstBuffStrID_Enemy.Select((buff, place) => WithBuff(command.GetTCDescEnemy(place), buff, level));
        return string.Join('\n', own.Concat(enemy));
    }

    static string WithBuff(string text, string buffStrID, int level) =>
        ZVCUtilString.ApplyBuffValueToString(text, ZVMBuffManager.GetBuffTempletByStrID(buffStrID), level, level);
}
