/*
 * Plays one sortie per skipped run and adds each run's loot to the grid as its shot lands. Open
 * resets the state and starts the Play routine, which moves forward through Reveal, the one place
 * where m_iFightCount grows and loot is added. Touching the panel shortens the present sortie,
 * while OnConfirm, reached by button, background or held Ctrl, first reveals all that is left and
 * closes only on a later press. Play and OnConfirm share m_iFightCount, so the routine must be
 * stopped before OnConfirm reveals the rest.
 */
using System.Collections;
using System.Numerics;

namespace Veltrane.Client;

/// <summary>Skipped runs, shown as the ship's short sorties: each brings its loot to the pile.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_UI_POPUP_OPERATION_SKIP", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCPopupOpSkipProcess : Popup<ZVCPopupOpSkipProcess>
{
    readonly List<Tween> m_lstTweenSlot = [];
    List<ZVMDungeonRewardSet> runs = [];
    SkipLoot loot = new();
    /// <summary>
    /// Number of runs already revealed, and so also the index of the next one; it runs from 0 to
    /// runs.Count.
    /// </summary>
    int m_iFightCount;
    float m_fPressSkipTimer;

    public Animator m_Animator = null!;
    public RewardGrid m_Rewards = null!;
    public Label m_lbCount = null!;
    public Image m_imgShip = null!;
    public Image m_imgEnemy = null!;
    public PointerTriggers m_etBG = null!;
    public PointerTriggers m_etPanel = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;
    public float m_fIdleTime = 0.4f;

    /// <summary>The share of a sortie after which its shot lands; a touch leaps there.</summary>
    public float m_fStepSkipAniTime = 0.5f;

    /// <summary>
    /// Seconds that Ctrl must be held to count as a confirm.
    /// </summary>
    public float PressSkipTime = 0.5f;

    /// <summary>A slot whose count grows shakes and swells.</summary>
    public float m_fShakeItemDuration = 0.25f;
    public float m_fShakeItemStrength = 6;
    public float m_fPunchItemDuration = 0.25f;
    public float m_fPunchItemScale = 0.15f;

    public override string MenuName => "Operaion Skip";

    public override bool IgnoreBackButtonWhenOpen => true;

    public void Open(List<ZVMDungeonRewardSet>? rewardSets)
    {
        if (rewardSets is null)
        {
            return;
        }

        (runs, loot, m_iFightCount, m_fPressSkipTimer) = (rewardSets, new(), 0, 0);
        UIOpened();
        // The first run stands for all; without one the id is 0, and if no stage is found the
        // enemy image is disabled.
        var stage = ZVMDungeonManager.GetDungeonTempletBase(runs.FirstOrDefault()?.dungeonClearData?.dungeonId ?? 0)?.StageTemplet;
        SetImageSprite(m_imgEnemy, stage?.Icon, bDisableIfSpriteNull: true);
        SetShipImage();
        // Adds no loot, but sets the counter and empties the grid of what an earlier opening left
        // there.
        Reveal(0);
        StartRoutine(Play());
    }

    protected override void InitUI()
    {
        Bind(m_csbtnConfirm, OnConfirm, HotkeyEventType.Confirm);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, OnConfirm);
        ZVCUtil.SetEventTriggerDelegate(m_etPanel, OnStepSkip);
        ZVCUtil.SetScrollHotKey(m_Rewards.m_List, this);
    }

    protected override void OnFrame()
    {
        m_fPressSkipTimer = Input.IsHeld(Key.LeftControl) ? m_fPressSkipTimer + Time.Delta : 0;
        if (m_fPressSkipTimer >= PressSkipTime)
        {
            // Starting again from 0 makes a key that stays down confirm once per PressSkipTime:
            // first to reveal the rest, then to close.
            m_fPressSkipTimer = 0;
            OnConfirm();
        }
    }

    /// <summary>The squad screen has done its work, and leads back to the stages.</summary>
    static void Leave() => ZVCPopupUserLevelUp.OpenIfLevelChanged(ZVCUIManager.OnBackButton);

    /// <summary>That of the deck that would have fought; any of the player's where the stage lends one.</summary>
    void SetShipImage()
    {
        var army = Operations.User?.m_ArmyData;
        var uid = ZVCUIDeckViewer.OpenedInstance is { } squads
            ? army?.GetDeckData(squads.GetSelectDeckIndex())?.m_ShipUID
            : ZVCUIPrepareEventDeck.OpenedInstance?.Draft.ShipUid;
        // The first ship in the army also steps in when the deck names none or its uid is not
        // found.
        var ship = army?.GetShipFromUID(uid ?? 0) ?? army?.m_dicMyShip.Values.FirstOrDefault();
        SetImageSprite(m_imgShip, ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, ship), true);
    }

    IEnumerator Play()
    {
        m_Animator.Play("BASE");
        yield return Wait.Seconds(m_fIdleTime);
        // The last run needs no sortie: the closing brings its loot.
        while (m_iFightCount < runs.Count - 1)
        {
            m_Animator.Play("FIGHT");
            yield return Wait.NextFrame;
            yield return Wait.Until(() => m_Animator.Current.NormalizedTime >= m_fStepSkipAniTime);
            Reveal(1);
            yield return Wait.Until(() => m_Animator.Current.HasEnded);
        }

        m_Animator.Play("END");
        // With 3 runs the loop reveals two and this brings the third; with one run the loop is
        // skipped.
        Reveal(runs.Count - m_iFightCount);
    }

    void Reveal(int count)
    {
        // ToList makes the loot be added here and just once. Left lazy, the query would run during
        // the search below, after the grid was filled, and again for each slot.
        var grown = runs.Skip(m_iFightCount).Take(count).SelectMany(run => loot.Add(run.dungeonClearData)).ToList();
        m_iFightCount += count;
        m_lbCount.Object.SetActive(m_iFightCount < runs.Count);
        m_lbCount.Text = ZVCStringTable.GetString("SI_DP_OPERATION_SKIP_COUNT", m_iFightCount, runs.Count);
        // Earlier shakes must be finished before the grid refills its slots, or a new one would
        // start from a displaced or swollen slot.
        CompleteSlotTweens();
        m_Rewards.Show(loot.Sorted);
        // An item that grows from 5 to 8 to 10 within one call is in grown twice, but the grid
        // shows only the 10.
        foreach (var slot in m_Rewards.Shown.Where(slot => grown.Contains(slot.GetSlotData()!)))
        {
            var shake = new Shake(new Vector3(m_fShakeItemStrength, m_fShakeItemStrength, 0));
            m_lstTweenSlot.Add(slot.Object.ShakePosition(m_fShakeItemDuration, shake));
            m_lstTweenSlot.Add(slot.Object.PunchScale(new(m_fPunchItemScale, m_fPunchItemScale, 0), m_fPunchItemDuration));
        }
    }

    /// <returns>Whether a slot was still moving.</returns>
    bool CompleteSlotTweens()
    {
        // Collected before completing, since afterwards none would count as running.
        var running = m_lstTweenSlot.FindAll(static tween => tween.IsRunning);
        running.ForEach(static tween => tween.Complete());
        m_lstTweenSlot.Clear();
        return running.Count > 0;
    }

    void OnStepSkip()
    {
        // Leaps only forward: once the shot has landed, a touch does nothing. The leap satisfies
        // the wait in Play, which then reveals the run.
        if (m_Animator.Current is { Name: "FIGHT" } fight && fight.NormalizedTime < m_fStepSkipAniTime)
        {
            m_Animator.Play("FIGHT", normalizedTime: m_fStepSkipAniTime);
        }
    }

    void OnConfirm()
    {
        if (m_iFightCount < runs.Count)
        {
            // Were Play left running, its next Reveal would push the count past runs.Count.
            StopAllRoutines();
            Reveal(runs.Count - m_iFightCount);
            CompleteSlotTweens();
            m_Animator.Play("END", normalizedTime: 1);
        }
        else if (!CompleteSlotTweens())
        {
            CloseThen(Leave);
        }
    }
}
