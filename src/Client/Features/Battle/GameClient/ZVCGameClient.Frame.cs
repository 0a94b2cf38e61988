using static Veltrane.Model.ZVM_GAME_STATE;

namespace Veltrane.Client;

// A frame of the battle. Nothing here may allocate.
public sealed partial class ZVCGameClient
{
    const float SecondsBetweenCollections = 60;

    /// <summary>Furthest first.</summary>
    readonly List<ZVCUnitClient> m_listSortUnitZ = [];
    bool m_bSortUnitZDirty = true;
    float m_fGCTime = SecondsBetweenCollections;

    public void Update(float deltaTime)
    {
        var (steps, factor) = m_ZVMGameRuntimeData.m_ZVM_GAME_SPEED_TYPE.Steps();
        for (var i = 0; i < steps; i++)
        {
            UpdateInner(deltaTime * factor);
        }

        ResumeLesson();
        ProcessDeveloperKeys();
    }

    public override void ProcessUnit()
    {
        MovingTexts.Clear();
        Formation.Step(m_fDeltaTime);
        FindPointedAt();
        base.ProcessUnit();
        UpdateUnitViewers();
        GetSortUnitListByZ();
    }

    public void SetSortUnitZDirty(bool bDirty) => m_bSortUnitZDirty = bDirty;

    /// <summary>The last unit's touch area ends on top.</summary>
    public static void SortUnitSkillTouchObject(List<ZVCUnitClient> unitList)
    {
        foreach (var unit in unitList)
        {
            unit.MoveToLastTouchObject();
        }
    }

    /// <summary>Reads the battle's tables anew and ends the battle, which begins again with them.</summary>
    public static void KeyDownF6()
    {
        GameTables.ReloadBattleRules();
        ZVCGameServerLocal.GameEndFlush();
    }

    void UpdateInner(float deltaTime)
    {
        CollectGarbage(deltaTime);
        if (IsPause() && State < NGS_FINISH)
        {
            UpdatePause(deltaTime);
            return;
        }

        m_ZVMGameRuntimeData.m_bPause = false;
        m_fDeltaTime = m_GameSpeed.GetNowValue() * deltaTime;
        m_GameSpeed.Update(deltaTime);
        m_ZVCEffectManager.Update(m_fDeltaTime);
        PlayWaitingCutIns();
        if (State == NGS_FINISH)
        {
            UpdateFinish(deltaTime);
        }
        else if (State == NGS_PLAY)
        {
            UpdatePlay();
        }

        if (State is NGS_START or NGS_PLAY or NGS_FINISH)
        {
            UpdateField();
        }

        ProcessShipVoices();
    }

    void UpdateField()
    {
        AdvanceGameTime();
        ProcessStopTime();
        if (ZVCReplayMgr.IsPlayingReplay())
        {
            m_fLastRecvTime = 0;
            ZVCReplayMgr.GetZVCReplaMgr()?.Update(m_ZVMGameRuntimeData);
        }

        ProcessSyncData();
        ProcessTacticalCommand();
        ProcessCamera();
        ProcessMap();
        ProcessUnit();
        if (GetWorldStopTime() <= 0)
        {
            ProcessReAttack();
        }

        m_DEManager.Update(m_fDeltaTime);
        ProcessBloomPoint();
        ProcessUI();
    }

    void UpdatePause(float deltaTime)
    {
        if (IsCameraStopRequired)
        {
            UpdateUnitViewers();
            Hud.UpdateCardMotion(deltaTime);
            if (ZVCUIOverlayTutorialGuide.OpenedInstance is { IsShowingInvalidMap: true })
            {
                m_Map.SetRespawnValidLandAlpha(1, 0);
            }
        }
        else
        {
            ProcessCamera();
        }

        ProcessMap();
        m_fDeltaTime = deltaTime;
    }

    /// <summary>In the background: a collection that blocks would cost several frames.</summary>
    void CollectGarbage(float deltaTime)
    {
        if (Options is { UseVideoTexture: false } && RunsOut(ref m_fGCTime, deltaTime))
        {
            m_fGCTime = SecondsBetweenCollections;
            SpareTime.ClearMemory(atOnce: false);
        }
    }

    /// <summary>Once a frame, however many steps it has.</summary>
    void ProcessDeveloperKeys()
    {
        if (ZVCDefineManager.DEFINE_SERVICE)
        {
            return;
        }

        if (Input.IsPressed(Key.F2))
        {
            SetShowUI(!m_bShowUI, bDev: true);
        }
        else if (IsLocal && Input.IsPressed(Key.F5))
        {
            GameTables.ReloadBattleRules();
        }
        else if (IsLocal && Input.IsPressed(Key.F6))
        {
            KeyDownF6();
        }
    }

    void GetSortUnitListByZ()
    {
        if (!m_bSortUnitZDirty)
        {
            return;
        }

        m_listSortUnitZ.Clear();
        foreach (var unit in m_listZVMUnit)
        {
            if (unit is ZVCUnitClient shown && !unit.IsEnv)
            {
                m_listSortUnitZ.Add(shown);
            }
        }

        m_listSortUnitZ.Sort(static (first, second) => second.BodyPoint.Z.CompareTo(first.BodyPoint.Z));
        m_bSortUnitZDirty = false;
        SortUnitSkillTouchObject(m_listSortUnitZ);
    }
}
