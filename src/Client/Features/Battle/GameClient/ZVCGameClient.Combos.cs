/*
 * Carries synchronised tactical command events into the client's data and onto the screen. A plain
 * command is settled by CompleteCommand. A combo event goes one of two ways: when the combo's
 * skill is applied, PlayCombo stops time and shows effect, voice and cut-in; otherwise CountCombo
 * writes combo count and cool time into the command data of the team concerned.
 */
using static Veltrane.Model.ZVM_GAME_EVENT_TYPE;

namespace Veltrane.Client;

// Tactical commands, and the operator's combo that deployments fill.
public sealed partial class ZVCGameClient
{
    /// <summary>Seconds. The command's own effect comes after it.</summary>
    const float OperatorCutInTime = 1;
    const float CommandEffectY = -200;

    public void ProcessGameEventTCSync(ZVMGameSyncData_GameEvent cSyncData) => CompleteCommand((short)cSyncData.m_EventID);

    public void ProcessGameEventTC_Combo(ZVMGameSyncData_GameEvent cSyncData)
    {
        var templet = ZVMTacticalCommandManager.GetTacticalCommandTempletByID((short)cSyncData.m_EventID);
        if (cSyncData.m_ZVM_GAME_EVENT_TYPE == NGET_TC_COMBO_SKILL_REAL_APPLY_AFTER_SUCCESS)
        {
            PlayCombo(cSyncData.m_ZVM_TEAM_TYPE, templet);
            return;
        }

        // A watcher follows both sides, so the event names the team. A player follows only his
        // own, and an event that does not concern it ends up as null and is dropped.
        var team =
            IsWatching ? m_ZVMGameData?.GetTeamData(cSyncData.m_ZVM_TEAM_TYPE)
            : ConcernsMyTeam(cSyncData) ? GetMyTeamData()
            : null;
        if (templet is not null && team?.GetTacticalCommandDataByID(cSyncData.m_EventID) is { } command)
        {
            CountCombo(command, templet, cSyncData);
        }
    }

    void CountCombo(ZVMTacticalCommandData command, ZVMTacticalCommandTemplet templet, ZVMGameSyncData_GameEvent told)
    {
        // m_fValue changes its meaning with the event: the new combo count in the first three
        // cases, a switch in the last, where exactly 1 is on. Other events leave the command as it
        // is.
        switch (told.m_ZVM_GAME_EVENT_TYPE)
        {
            case NGET_TC_COMBO_SUCCESS:
                (command.m_ComboCount, command.m_fComboResetCoolTimeNow) = ((byte)told.m_fValue, templet.m_fComboResetCoolTime);
                break;
            case NGET_TC_COMBO_FAIL:
                command.m_ComboCount = (byte)told.m_fValue;
                break;
            case NGET_TC_COMBO_SKILL_SUCCESS:
                (command.m_ComboCount, command.m_bCoolTimeOn) = ((byte)told.m_fValue, false);
                // The time is filled while m_bCoolTimeOn has just been set to false;
                // NGET_TC_COMBO_COOL_TIME_ON with a value of 1 turns it on.
                command.m_fCoolTimeNow = m_ZVMGameData!.GetCommandCoolTime(templet, told.m_ZVM_TEAM_TYPE);
                break;
            case NGET_TC_COMBO_COOL_TIME_ON:
                command.m_bCoolTimeOn = told.m_fValue == 1;
                break;
        }
    }

    void PlayCombo(ZVM_TEAM_TYPE side, ZVMTacticalCommandTemplet? command)
    {
        // Set before the checks below, so time stops even when the command or the operator is
        // missing.
        SetStopTime(ZVMCommonConst.OPERATOR_SKILL_STOP_TIME, ZVM_STOP_TIME_INDEX.NSTI_OPERATOR_SKILL);
        var isMine = IsSameTeam(m_MyTeam, side);
        if (command is not null)
        {
            PlayCommandEffect(command, isMine);
        }

        // A side without an operator still gets the stop and the command's effect, but neither
        // voice nor cut-in.
        if (m_ZVMGameData?.GetTeamData(side)?.m_Operator is not { } leader)
        {
            return;
        }

        ZVCUIVoiceManager.PlayVoice(VOICE_TYPE.VT_COMBO_COMPLETE, leader, bShowCaption: false, bStopCurrentVoice: true);
        if (ZVMUnitManager.GetUnitTempletBase(leader) is { } person)
        {
            PlayOperatorSkillCutinEffect(
                isMine,
                OperatorCutInTime,
                person.GetUnitName(),
                command?.GetTCName() ?? "",
                "AB_FX_SKILL_CUTIN_COMMON_A",
                GetFinalOperatorCutinEffectName(leader.id),
                BaseAnimation
            );
        }
    }
}
