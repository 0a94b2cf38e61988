using System.Collections;

namespace Veltrane.Client;

/// <summary>Skipped runs, shown as the ship's short sorties: each brings its loot to the pile.</summary>
[ScreenLayout(Operations.Bundle, "ZVM_UI_POPUP_OPERATION_SKIP", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupOpSkipProcess : Popup<ZVCPopupOpSkipProcess>
{
    List<ZVMDungeonRewardSet> runs = [];
    SkipLoot loot = new();
    int m_iFightCount;
    float m_fPressSkipTimer;

    public Animator m_Animator = null!;
    public RewardGrid m_Rewards = null!;
    public Label m_lbCount = null!;
    public Image m_imgShip = null!;
    public Image m_imgEnemy = null!;
    public List<Image> m_lstBackground = [];
    public PointerTriggers m_etBG = null!;
    public PointerTriggers m_etPanel = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;
    public float m_fIdleTime = 0.4f;

    /// <summary>The share of a sortie after which its shot lands; a touch leaps there.</summary>
    public float m_fStepSkipAniTime = 0.5f;

    public float PressSkipTime = 0.5f;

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
        SetPictures(ZVMDungeonManager.GetDungeonTempletBase(runs.FirstOrDefault()?.dungeonClearData?.dungeonId ?? 0)?.StageTemplet);
        Reveal(0);
        StartRoutine(Play());
    }

    protected override void InitUI()
    {
        Bind(m_csbtnConfirm, OnConfirm, HotkeyEventType.Confirm);
        ZVCUtil.SetEventTriggerDelegate(m_etBG, OnConfirm);
        ZVCUtil.SetEventTriggerDelegate(m_etPanel, OnStepSkip);
        ZVCUtil.SetScrollHotKey(m_Rewards.m_List, this);
        Object.Hide();
    }

    protected override void OnFrame()
    {
        m_fPressSkipTimer = Input.IsHeld(Key.LeftControl) ? m_fPressSkipTimer + Time.Delta : 0;
        if (m_fPressSkipTimer >= PressSkipTime)
        {
            m_fPressSkipTimer = 0;
            OnConfirm();
        }
    }

    /// <summary>The squad screen has done its work, and leads back to the stages.</summary>
    static void Leave() => ZVCPopupUserLevelUp.OpenIfLevelChanged(ZVCUIManager.OnBackButton);

    void SetPictures(ZVMStageTemplet? stage)
    {
        var deck = Operations.Manager.Get_SCEN_DUNGEON_ATK_READY()!.GetLastDeckIndex();
        var army = Operations.User?.m_ArmyData;
        var ship = army?.GetShipFromUID(army.GetDeckData(deck)?.m_ShipUID ?? 0) ?? army?.m_dicMyShip.Values.FirstOrDefault();
        SetImageSprite(m_imgShip, ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, ship), true);
        SetImageSprite(m_imgEnemy, stage?.Icon, bDisableIfSpriteNull: true);
        m_lstBackground.ForEach(image => image.Sprite = stage?.Still);
    }

    IEnumerator Play()
    {
        m_Animator.Play("BASE");
        yield return Wait.Seconds(m_fIdleTime);
        while (m_iFightCount < runs.Count)
        {
            m_Animator.Play("FIGHT");
            yield return Wait.NextFrame;
            yield return Wait.Until(() => m_Animator.Current.NormalizedTime >= m_fStepSkipAniTime);
            Reveal(1);
            yield return Wait.Until(() => m_Animator.Current.HasEnded);
        }

        m_Animator.Play("END");
    }

    void Reveal(int count)
    {
        var grown = runs.Skip(m_iFightCount).Take(count).SelectMany(run => loot.Add(run.dungeonClearData)).ToList();
        m_iFightCount += count;
        m_lbCount.Object.SetActive(m_iFightCount < runs.Count);
        m_lbCount.Text = ZVCStringTable.GetString("SI_DP_OPERATION_SKIP_COUNT", m_iFightCount, runs.Count);
        m_Rewards.Show(loot.Sorted);
        foreach (var slot in m_Rewards.Shown.Where(slot => grown.Contains(slot.GetSlotData()!)))
        {
            Tweens.Complete(slot.Object);
            slot.Object.PunchScale(new(0.15f, 0.15f, 0), 0.25f);
        }
    }

    void OnStepSkip()
    {
        if (m_Animator.Current is { Name: "FIGHT" } fight && fight.NormalizedTime < m_fStepSkipAniTime)
        {
            m_Animator.Play("FIGHT", normalizedTime: m_fStepSkipAniTime);
        }
    }

    void OnConfirm()
    {
        StopAllRoutines();
        if (m_iFightCount < runs.Count)
        {
            Reveal(runs.Count - m_iFightCount);
            m_Animator.Play("END", normalizedTime: 1);
        }
        else
        {
            CloseThen(Leave);
        }
    }
}
