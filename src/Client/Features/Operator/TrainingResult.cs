using static Veltrane.Client.ZVCOperatorInfoPopupSkillResult;

namespace Veltrane.Client;

/// <summary>One attempt of a training, and the skill before and after it.</summary>
public sealed record TrainingResult(RESULT_EVENT_TYPE Type, ZVMOperatorSkill? Before, ZVMOperatorSkill? After)
{
    public bool IsSuccess =>
        Type is RESULT_EVENT_TYPE.MAIN_SKILL_UP_OK or RESULT_EVENT_TYPE.SUB_SKILL_UP_OK or RESULT_EVENT_TYPE.SUB_SKILL_TRANSFER_OK;

    /// <summary>The reply only brings the new record: what was tried follows from the two old ones.</summary>
    public static List<TrainingResult> Of(OperatorTraining training, ZVMOperator trained, bool transferred)
    {
        var (main, sub) = (training.Host.mainSkill?.DeepCopy(), training.Host.subSkill?.DeepCopy());
        var results = new List<TrainingResult>();
        if (training.RaisesMain)
        {
            var rose = trained.mainSkill?.level > main?.level;
            results.Add(new(rose ? RESULT_EVENT_TYPE.MAIN_SKILL_UP_OK : RESULT_EVENT_TYPE.MAIN_SKILL_UP_FAIL, main, trained.mainSkill));
        }

        if (training.RaisesSub)
        {
            var rose = trained.subSkill?.level > sub?.level;
            results.Add(new(rose ? RESULT_EVENT_TYPE.SUB_SKILL_UP_OK : RESULT_EVENT_TYPE.SUB_SKILL_UP_FAIL, sub, trained.subSkill));
        }

        if (transferred)
        {
            var took = trained.subSkill?.id != sub?.id;
            results.Add(
                new(took ? RESULT_EVENT_TYPE.SUB_SKILL_TRANSFER_OK : RESULT_EVENT_TYPE.SUB_SKILL_TRANSFER_FAIL, sub, trained.subSkill)
            );
        }

        return results;
    }
}
