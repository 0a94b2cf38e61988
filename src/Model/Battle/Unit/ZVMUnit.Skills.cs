/*
 * Decides whether a unit may start a hyper skill or a ship skill, and starts it. CanUseManualSkill
 * tests and, if asked, starts in one call. Ship skills split this: CanUseShipSkill answers with an
 * error code, and UseShipSkill does not repeat its tests, so it should follow only on NEC_OK.
 * ProcessAutoShipSkill makes both calls for teams with m_bAutoRespawn. All of them start a skill
 * by an immediate StateChange, which DoStateEndStart carries out later.
 */
namespace Veltrane.Model;

// Hyper skills by hand, and the skills of ships.
public partial class ZVMUnit
{
    /// <summary>Seconds between two skills that a ship uses by itself.</summary>
    const float AutoShipSkillGap = 1;

    /// <summary>Empty for all but ships.</summary>
    public List<ZVMShipSkillTemplet> m_listShipSkillTemplet = [];
    public List<int> m_listShipSkillStateID = [];

    /// <summary>Seconds until a ship may use a skill by itself again.</summary>
    protected float m_fCheckUseShipSkillAuto;

    /// <summary>Whether a hyper skill can start now; with bUse it does.</summary>
    public bool CanUseManualSkill(bool bUse, out bool bHyper, out byte skillStateID)
    {
        bHyper = false;
        skillStateID = 0;
        // The order of ZVM_SKILL_TYPE counts: a state above NST_SKILL refuses, while NST_SKILL
        // itself can be cut short by a hyper skill.
        if (
            m_UnitStateNow is not { } state
            || HasSurvived
            || IsOutOfSupply
            || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE)
            || state.m_ZVM_UNIT_STATE_TYPE == ZVM_UNIT_STATE_TYPE.NUST_DAMAGE
            || state.m_ZVM_SKILL_TYPE > ZVM_SKILL_TYPE.NST_SKILL
        )
        {
            return false;
        }

        var hypers = m_UnitTemplet!.m_listHyperSkillStateData;
        // Without a target, or with one that is not playing, this is false, as for a target on the
        // ground.
        var air = m_TargetUnit is { IsPlaying: true } target && target.IsAirUnit();
        // The second test runs only when the first fails, and index then comes from it. Past this
        // point index belongs to the test that succeeded.
        if (
            !CanUseAttack(hypers, ZVM_ATTACK_STATE_DATA_TYPE.NASDT_NORMAL, out var index)
            && !CanUseAttack(hypers, ZVM_ATTACK_STATE_DATA_TYPE.NASDT_NORMAL, air, fDistToTarget: 0, out index)
        )
        {
            return false;
        }

        if (bUse)
        {
            // At once, as a ship's: see UseShipSkill.
            StateChange(hypers[index].m_StateName, bImmediate: true);
        }

        bHyper = true;
        skillStateID = GetUnitState(hypers[index].m_StateName)?.m_StateID ?? 0;
        return true;
    }

    public ZVM_ERROR_CODE CanUseShipSkill(int m_ShipSkillID)
    {
        // The first test that fails gives the code, so their order decides what the caller is told
        // when several things are wrong.
        if (!IsPlaying || m_UnitSyncData.GetHP() <= 0)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_UNIT;
        }

        if (ZVMShipSkillManager.GetShipSkillTempletByID(m_ShipSkillID) is not { } skill)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SHIP_SKILL;
        }

        if (skill.m_ZVM_SKILL_TYPE != ZVM_SKILL_TYPE.NST_SHIP_ACTIVE)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SHIP_ACTIVE_TYPE;
        }

        if (!CheckStateCoolTime(skill.m_UnitStateName))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_GAME_STATE_COOL_TIME;
        }

        if (m_UnitStateNow is null)
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_UNIT;
        }

        return m_UnitStateNow.m_ZVM_SKILL_TYPE is ZVM_SKILL_TYPE.NST_SKILL or ZVM_SKILL_TYPE.NST_HYPER
            ? ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_ALREADY_USE_SKILL
            : CheckShipSkillStatus();
    }

    /// <summary>
    /// False only for an unknown skill ID. Cool time, status and HP are for the caller to check
    /// first.
    /// </summary>
    public bool UseShipSkill(int shipSkillID, float fPosX)
    {
        if (ZVMShipSkillManager.GetShipSkillTempletByID(shipSkillID) is not { } skill)
        {
            return false;
        }

        // Must be stored before the new state begins: TellStateChange compares this templet's
        // state name with the new state's to set m_bSyncShipSkill.
        m_UnitFrameData.m_ShipSkillTemplet = skill;
        m_UnitFrameData.m_fShipSkillPosX = fPosX;
        // At once: an attack that begins or ends in the same frame would take its place, after the player has been told that it is done.
        StateChange(skill.m_UnitStateName, bImmediate: true);
        // Set for skills used by hand too, so the automatic use waits after either kind.
        m_fCheckUseShipSkillAuto = AutoShipSkillGap;
        return true;
    }

    protected void ProcessAutoShipSkill()
    {
        // Outside the sides A and B there is no runtime team data, which fails the last test, so
        // such a ship uses nothing by itself.
        if (
            m_listShipSkillTemplet.Count == 0
            || !IsAuthority
            || m_ZVMGame.GetGameRuntimeData().m_ZVM_GAME_STATE != ZVM_GAME_STATE.NGS_PLAY
            || m_UnitStateNow?.m_ZVM_UNIT_STATE_TYPE
                is not (ZVM_UNIT_STATE_TYPE.NUST_ASTAND or ZVM_UNIT_STATE_TYPE.NUST_ATTACK or ZVM_UNIT_STATE_TYPE.NUST_DAMAGE)
            || GetRuntimeTeamData() is not { m_bAutoRespawn: true }
        )
        {
            return;
        }

        // Runs down only while the conditions above hold; time spent in other states does not
        // shorten the wait.
        m_fCheckUseShipSkillAuto = Math.Max(0, m_fCheckUseShipSkillAuto - m_DeltaTime);
        if (m_fCheckUseShipSkillAuto > 0)
        {
            return;
        }

        // The list's order is the priority, and one call uses at most one skill. UseShipSkill
        // stands last in the condition because it acts, while the two before it only ask.
        foreach (var skill in m_listShipSkillTemplet)
        {
            if (
                CanUseShipSkill(skill.m_ShipSkillID) == ZVM_ERROR_CODE.NEC_OK
                && FindShipSkillAim(skill.m_ZVM_SHIP_SKILL_USE_TYPE) is { } aim
                && UseShipSkill(skill.m_ShipSkillID, aim.m_UnitSyncData.m_PosX)
            )
            {
                return;
            }
        }
    }

    ZVM_ERROR_CODE CheckShipSkillStatus()
    {
        if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SILENCE))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SILENCE;
        }

        if (HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_SLEEP))
        {
            return ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SLEEP;
        }

        // Fear and freezing answer with the code for silence, so the caller cannot tell these
        // three apart.
        return HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FEAR) || HasStatus(ZVM_UNIT_STATUS_EFFECT.NUSE_FREEZE)
            ? ZVM_ERROR_CODE.NEC_FAIL_NPT_GAME_SHIP_SKILL_ACK_NO_SILENCE
            : ZVM_ERROR_CODE.NEC_OK;
    }

    /// <summary>Null when there is nothing to use the skill for.</summary>
    ZVMUnit? FindShipSkillAim(ZVM_SHIP_SKILL_USE_TYPE use) =>
        use switch
        {
            ZVM_SHIP_SKILL_USE_TYPE.NSSUT_ANY => this,
            ZVM_SHIP_SKILL_USE_TYPE.NSSUT_SHIP_ATTACKED => m_UnitFrameData.m_fDamageBeforeFrame > 0 ? this : null,
            ZVM_SHIP_SKILL_USE_TYPE.NSSUT_ENEMY => GetSortUnit(
                bNearFirst: true,
                bExceptMyTeam: true,
                bExceptEnemyTeam: false,
                0,
                0,
                bExceptMe: true,
                bExceptEnv: true,
                bExceptDie: true
            ),
            ZVM_SHIP_SKILL_USE_TYPE.NSSUT_MY_TEAM => GetSortUnit(
                bNearFirst: false,
                bExceptMyTeam: false,
                bExceptEnemyTeam: true,
                0,
                0,
                bExceptMe: true,
                bExceptEnv: true,
                bExceptDie: true
            ),
            _ => null,
        };
}
