/*
 * Supplies the effect's events with conditions and times, and moves the animation clock forward,
 * looping it where the state asks for that.
 */
namespace Veltrane.Model;

// The clocks of the state and of its animation.
public partial class ZVMDamageEffect
{
    /// <summary>
    /// Without a master no condition holds. The phase passed is the one stored in the effect.
    /// </summary>
    public override bool CheckEventCondition(ZVMEventCondition cCondition) =>
        GetMasterUnit() is { } master
        && master.CheckEventCondition(
            cCondition,
            m_MasterUnitPhase,
            asksSkills: master.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP
        );

    protected override (float Before, float Now) GetClock(bool anim) =>
        anim ? (m_DEData.m_fAnimTimeBack, m_DEData.m_fAnimTime) : (m_DEData.m_fStateTimeBack, m_DEData.m_fStateTime);

    protected override bool IsStart(float now) => m_DEData.m_bStateFirstFrame;

    void AnimTimeUpdate()
    {
        if (m_EffectStateNow is not { } state)
        {
            return;
        }

        // The end is noticed one frame late and the overshoot is lost: with a maximum of 1, a time
        // of 1.1 restarts at 0, not at 0.1.
        if (m_DEData.m_fAnimTime >= m_DEData.m_fAnimTimeMax)
        {
            if (state.m_bAnimLoop)
            {
                m_DEData.m_fAnimTime = 0;
                RestartEvents(allClocks: false);
            }

            // Without a loop every further frame counts as a play.
            m_DEData.m_AnimPlayCount++;
        }

        // Taken after the restart and before the step, so the earlier time is never ahead of the
        // current one after a loop.
        m_DEData.m_fAnimTimeBack = m_DEData.m_fAnimTime;
        m_DEData.m_fAnimTime += m_fDeltaTime * GetAnimSpeed(state);
    }

    float GetAnimSpeed(ZVMDamageEffectState state) =>
        m_DETemplet is { m_UseMasterAnimSpeed: true } && GetMasterUnit() is { } master
            ? master.m_UnitFrameData.m_fAnimSpeed
            : state.m_fAnimSpeed;
}
