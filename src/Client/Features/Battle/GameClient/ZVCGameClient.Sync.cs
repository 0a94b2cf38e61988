using static Veltrane.Model.ZVM_GAME_EVENT_TYPE;

namespace Veltrane.Client;

// What is seen and heard when a record of the host takes effect.
public sealed partial class ZVCGameClient
{
    /// <summary>The HUD leaves out the two best latency levels and counts the others from 1.</summary>
    const int HiddenLatencyLevels = 2;

    public override void SetNetworkLatencyLevel(float fLatencyLevel)
    {
        base.SetNetworkLatencyLevel(fLatencyLevel);
        Hud.SetNetworkLatencyLevel((int)m_fLatencyLevel - HiddenLatencyLevels);
    }

    public override ZVMUnit? RespawnUnit(ZVMUnitSyncData cZVMUnitSyncData)
    {
        if (base.RespawnUnit(cZVMUnitSyncData) is not { } unit)
        {
            return null;
        }

        var data = unit.GetUnitData()!;
        var home = unit.m_UnitDataGame.m_ZVM_TEAM_TYPE_ORG;
        CompleteCard(data.m_UnitUID, IsMyAssist(data.m_UnitUID));
        RemoveUnitViewer(cZVMUnitSyncData.m_GameUnitUID);
        if (home == m_MyTeam)
        {
            ReleaseCost(data);
            m_bRespawnUnit |= unit.m_UnitTemplet?.m_UnitTempletBase?.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL;
        }
        else if (IsEnemy(m_MyTeam, home))
        {
            (unit as ZVCUnitClient)?.MiniMapFaceWarrning();
        }

        Log.Debug($"RespawnUnit: {unit.m_UnitTemplet?.m_UnitTempletBase?.m_UnitStrID}");
        m_bSortUnitZDirty = true;
        return unit;
    }

    /// <summary>Called when a scripted event that a dungeon has started is over.</summary>
    public void EventFinished(bool bUnpause)
    {
        if (bUnpause)
        {
            Send_Packet_GAME_PAUSE_REQ(bPause: false);
        }
    }

    protected override void SetNetworkWeak(bool bWeak) => Hud.SetNetworkWeak(bWeak);

    /// <summary>The host has fired the skill: mark and card need not show the request any more.</summary>
    protected override void ShipSkillSynced(ZVMShipSkillTemplet? cShipSkillTemplet)
    {
        if (cShipSkillTemplet is not null)
        {
            Hud.ReturnDeckByShipSkillID(cShipSkillTemplet.m_ShipSkillID);
        }

        m_ShipSkillMark.SetShow(false);
    }

    protected override void DeckSynced(ZVMGameTeamData team, ZVMGameSyncData_Deck cSyncData)
    {
        if (cSyncData.m_DeckTombAddUnitUID != -1)
        {
            Hud.UpdateRemainUnitCount(team.m_listUnitData.Count - team.m_DeckData.GetListUnitDeckTombCount());
        }

        Hud.SetSyncDeck(cSyncData);
    }

    protected override void AssistDeckSynced(ZVMGameTeamData team, ZVMGameSyncData_DeckAssist cSyncData) => Hud.SetAssistDeck(team);

    protected override void RemainGameTimeSynced(float fRemainGameTime)
    {
        if (m_ZVMGameData is not { } game || IsWaveDungeon)
        {
            return;
        }

        if (GameType != ZVM_GAME_TYPE.NGT_PRACTICE && HasFasterLastMinute && Passes(game.m_fDoubleCostTime))
        {
            AnnounceDoubleCost();
        }

        if (HasTimeLimit() && Passes(0))
        {
            Hud.SetTimeOver(true);
        }

        bool Passes(float mark) => m_fRemainGameTimeBeforeSync > mark && mark >= fRemainGameTime;
    }

    protected override void RespawnCostSynced()
    {
        Hud.SetRespawnCost();
        Hud.SetRespawnCostAssist();
    }

    protected override ZVM_GAME_SPEED_TYPE ChooseSpeed(ZVM_GAME_SPEED_TYPE told) =>
        ZVCReplayMgr.IsPlayingReplay() && ZVCReplayMgr.GetZVCReplaMgr() is { } replay ? replay.GetPlayingGameSpeedType() : told;

    protected override void ScoreSynced(ZVMGameSyncData_Base cSyncData)
    {
        if (GameType == ZVM_GAME_TYPE.NGT_FIERCE && cSyncData.m_ZVMGameSyncData_Fierce is { } fierce)
        {
            Hud.SetFierceBattleScore(fierce.m_fFiercePoint);
            Log.Debug($"<color=green>fierce point : {fierce.m_fFiercePoint}</color>");
        }
        else if (GameType == ZVM_GAME_TYPE.NGT_TRIM && cSyncData.m_ZVMGameSyncData_Trim is { } trim)
        {
            Hud.SetTrimBattleScore(trim.m_fTrimPoint);
            Log.Debug($"<color=green>trim point : {trim.m_fTrimPoint}</color>");
        }
    }

    protected override void ProcessGameEventSync(ZVMGameSyncData_GameEvent cSyncData)
    {
        switch (cSyncData.m_ZVM_GAME_EVENT_TYPE)
        {
            case >= NGET_TC_COMBO_SUCCESS and <= NGET_TC_COMBO_COOL_TIME_ON:
                ProcessGameEventTC_Combo(cSyncData);
                break;
            case NGET_KILL_COUNT when ConcernsMyTeam(cSyncData):
                ZVCKillCountManager.CurrentStageKillCount = (long)Math.Round(cSyncData.m_fValue);
                Hud.SetKillCount(ZVCKillCountManager.CurrentStageKillCount);
                break;
            case NGET_TACTICAL_COMMAND when ConcernsMyTeam(cSyncData):
                ProcessGameEventTCSync(cSyncData);
                break;
        }
    }

    protected override void ProcessDungeonEventSync(ZVMGameSyncData_DungeonEvent cSyncData)
    {
        base.ProcessDungeonEventSync(cSyncData);
        if (cSyncData.m_bPause)
        {
            PauseForEvent();
            if (ZVCUIGameOption.IsInstanceOpen)
            {
                Log.Warn("Pause was open, forcing event");
                ZVCUIGameOption.Dismiss();
            }
        }

        switch (cSyncData.m_eEventActionType)
        {
            case ZVM_EVENT_ACTION_TYPE.GAME_EVENT:
                ZVCGameEventManager.PlayGameEvent(
                    ZVCTutorialManager.GetBattleLesson(cSyncData.m_EventID),
                    cSyncData.m_bPause,
                    EventFinished
                );
                break;
            case ZVM_EVENT_ACTION_TYPE.UNLOCK_TUTORIAL_GAME_RE_RESPAWN:
                Log.Debug("Gameevent : 튜토리얼 재출격 활성화");
                UnlockTutorialReRespawn();
                break;
            case ZVM_EVENT_ACTION_TYPE.CHANGE_BGM or ZVM_EVENT_ACTION_TYPE.CHANGE_BGM_TRACK:
                ChangeMusic(cSyncData);
                break;
        }
    }

    /// <summary>The event takes over a pause of the player's, and ends it.</summary>
    void PauseForEvent()
    {
        Send_Packet_GAME_PAUSE_REQ(bPause: true, bPauseEvent: true);
        SetPause(true, isLesson: true);
        Hud.ClosePause();
    }

    bool ConcernsMyTeam(ZVMGameSyncData_GameEvent told) =>
        told.m_ZVM_TEAM_TYPE == ZVM_TEAM_TYPE.NTT_INVALID || told.m_ZVM_TEAM_TYPE == GetMyTeamData()?.m_eZVM_TEAM_TYPE;

    void AnnounceDoubleCost()
    {
        PlayBanner(DoubleCostEffect, DoubleCostEffect);
        Hud.SetTimeWarningFX(true);
        if (!m_bCostSpeedVoicePlayed && State == ZVM_GAME_STATE.NGS_PLAY)
        {
            m_bCostSpeedVoicePlayed = true;
            PlayOperatorVoiceMyTeam(VOICE_TYPE.VT_COST_SPEED);
        }
    }
}
