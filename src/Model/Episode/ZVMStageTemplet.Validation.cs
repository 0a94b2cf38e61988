/*
 * Checks a stage's loaded values against each other and against the reward, unlock and dungeon
 * tables. Validate calls one method for each group of rules, and ValidateServerOnly adds the
 * chances of the drops. Join has to run first, since ValidateKind and ValidateEntryCost read
 * DungeonTempletBase, which the join sets for dungeon stages. Each rule is a Require that states
 * what must hold, with the offending values in its message.
 */
using static Veltrane.Model.ZVMTempletError;

namespace Veltrane.Model;

public sealed partial class ZVMStageTemplet
{
    string Position => $"m_EpisodeID:{episodeId} m_ActID:{actId} m_StageIndex:{m_StageIndex}";

    public void Validate()
    {
        var (type, value, text, date) = m_UnlockInfo;
        Require(
            ZVMContentUnlockManager.IsValidMissionUnlockType(m_UnlockInfo),
            $"[ZVMStageTemplet] 해제조건이 유효하지 않음 {Position} m_UnlockReqType:{type} m_UnlockReqValue:{value}"
                + $" m_UnlockReqValueStr:{text} m_UnlockDateTime:{date:s}"
        );
        // AddStageTemplet files a stage whose difficulty has no layer under the normal one without
        // a word, so an undefined difficulty has to be reported here.
        Require(
            Enum.IsDefined(m_Difficulty),
            $"[ZVMStageTemplet] 난이도가 유효하지 않음 m_EpisodeID:{episodeId} m_Difficulty:{m_Difficulty}"
        );
        ValidateWarfareCost();
        ValidateRewards();
        ValidateLimits();
        firstRewardData.Validate();
        MainRewardData?.Validate();
        ValidateKind();
        ValidateEntryCost();
    }

    public void ValidateServerOnly()
    {
        MainRewardData?.ValidateServerOnly();
        // Empty slots are null and are skipped.
        Array.ForEach(onetimeRewards, static reward => reward?.ValidateServerOnly());
        foreach (var (group, probability) in m_EventDrop)
        {
            // LoadRewards stores 0 if the probability column is missing, so this also finds a
            // group given without its chance.
            Require(probability > 0, $"[Stage] 이벤트드랍 확률 수치 이상 rewardGroupId:{group} prob:{probability}");
        }
    }

    void ValidateWarfareCost()
    {
        // A warfare stage must cost all three: an item, a count of it and supply, each at least 1.
        // Other stage types are not held to this.
        if (m_STAGE_TYPE == STAGE_TYPE.ST_WARFARE)
        {
            Given("m_StageReqItemId", m_StageReqItemID);
            Given("m_StageReqItemCount", m_StageReqItemCount);
            Given("m_StageReqSupply", m_StageReqSupply);
        }

        void Given(string column, int value) =>
            Require(value >= 1, $"[ZVMStageTemplet] {column} is empty, episodeId: {episodeId}, value: {value}");
    }

    void ValidateRewards()
    {
        // Runs for every stage, so the RT_NONE that a missing column leaves has to pass
        // IsValidReward too.
        Require(
            ZVMRewardTemplet.IsValidReward(missionReward.rewardType, missionReward.ID),
            $"[ZVMStageTemplet] 도전과제 보상이 유효하지 않음 m_EpisodeID:{episodeId} rewardType:{missionReward.rewardType} ID:{missionReward.ID}"
        );
        foreach (var reward in onetimeRewards)
        {
            // A null slot passes, as a stage need not fill all of them.
            Require(reward?.IsValid() ?? true, $"[ZVMStageTemplet] 일회성 보상 데이터가 유효하지 않음 {Position}");
        }
    }

    void ValidateLimits()
    {
        var limit = $"m_RestoreLimit:{m_RestoreLimit}";
        // Restoring gives back entries, so it makes sense only with an enter limit above 0. The
        // two checks after this one tie the limit to its price: a stage has both or neither.
        Require(
            !Restorable || m_EnterLimit > 0,
            $"[{DebugName}] 입장 횟수 제한이 없으나 작전 복원 횟수 제한이 설정됨. m_EnterLimit:{m_EnterLimit} {limit}"
        );
        Require(
            !Restorable || RestoreReqItem is not null,
            $"[{DebugName}] 작전 복원 횟수 제한이 설정되었으나 복원 관련 값이 지정되지 않음. {limit}"
        );
        Require(
            Restorable || RestoreReqItem is null,
            $"[{DebugName}] 작전 복원 횟수 제한이 설정되지 않았으나 복원 아이템이 지정됨. {limit} m_RestoreLimitReqItem:{RestoreReqItem}"
        );
    }

    void ValidateKind()
    {
        // Stages of this category may have no unlock item, or IMI_INFORMATION; in other categories
        // any item passes.
        Require(
            EpisodeCategory != EPISODE_CATEGORY.EC_VELTRANECASE || UnlockReqItem is null or { ItemId: ZVMMain.IMI_INFORMATION },
            $"{DebugName} 벨트레인케이스에 언락은 '정보'로만 설정 가능"
        );
        // A stage without a dungeon asks with id 0. That answer cannot let a time attack through,
        // because the rule below also demands the dungeon type.
        var isTutorial = ZVMDungeonManager.IsTutorialDungeon(DungeonTempletBase?.m_DungeonID ?? 0);
        Require(
            m_STAGE_SUB_TYPE != STAGE_SUB_TYPE.SST_TIMEATTACK || (m_STAGE_TYPE == STAGE_TYPE.ST_DUNGEON && !isTutorial),
            $"[StageTemplet] 타임어택은 던전타입에서만 셋팅 가능. m_STAGE_TYPE: {m_STAGE_TYPE} isTutorialDungeon: {isTutorial}"
        );
    }

    /// <summary>What is free must not pay, or it could be farmed.</summary>
    void ValidateEntryCost()
    {
        var dungeon = DungeonTempletBase;
        // Free means that both the item id and the count are 0; an item id with count 0 is not
        // treated as free here.
        if (m_StageReqItemID == 0 && m_StageReqItemCount == 0)
        {
            Require(MainRewardData is null, $"[StageTemplet:{id}] 입장 재화가 없지만 MainReward 정보가 존재함. reqItemId:0 reqItemCount:0");
            // No dungeon passes. A dungeon passes only if it gives no user experience and its
            // least credit is below 1.
            Require(
                dungeon is null or { m_RewardUserEXP: <= 0, m_RewardCredit_Min: < 1 },
                $"[StageTemplet:{id}] 입장 재화가 없지만 던전 보상이 존재함. DungeonId:{dungeon?.m_DungeonID}"
                    + $" m_RewardUserEXP:{dungeon?.m_RewardUserEXP} m_RewardCredit_Min:{dungeon?.m_RewardCredit_Min}"
            );
        }

        // A stage that can be skipped must name an entry item. A count of 0 passes this check, a
        // negative one does not.
        Require(
            !m_bActiveBattleSkip || (m_StageReqItemID != 0 && m_StageReqItemCount >= 0),
            $"[StageTemplet:{id}] 스킵 가능한 던전은 입장재화가 있어야합니다. DungeonId:{dungeon?.m_DungeonID}"
                + $" m_StageReqItemID:{m_StageReqItemID} m_StageReqItemCount:{m_StageReqItemCount}"
        );
    }
}
