using System.Collections;

namespace Veltrane.Client;

/// <summary>The party itself: a picture of it, and one after the other what it brings.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_POPUP_OFFICE_PARTY_START", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupOfficePartyStart : Popup<ZVCUIPopupOfficePartyStart>
{
    const string ANIMATOR_TRIGGER = "PARTY_OVER";

    /// <param name="party">None if there was nothing to show.</param>
    public delegate void OnClose(ZVCOfficePartyTemplet? party);

    OnClose? dOnClose;
    ZVCOfficePartyTemplet? m_partyTemplet;
    ZVCAssetInstanceData? m_objIllust;
    Routine? process;
    int m_activeRewardCount;
    bool m_bProgress;
    float m_fTotalTime;
    float m_fCurrentTime;

    public SceneObject m_trIllustRoot = null!;
    public Label m_lbProgress = null!;
    public Image m_imgProgress = null!;
    public List<ZVCUISlot> m_lstSlotReward = [];
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Animator m_Animator = null!;
    public Label m_lbLoyalty = null!;
    public float m_fTimeBeforeFirstReward = 1;
    public float m_fTimePerReward = 0.25f;
    public float m_fTimeAfterLastReward = 1;
    public float m_fTimeAfterFinishAnimation = 1;
    public float m_fSlotAnimTime = 0.5f;
    public Ease m_fSlotAnimEase = Ease.OutBack;
    public float m_fSlotScale = 0.75f;

    public void Open(ZVMRewardData? rewardData, List<ZVMUnitData> guests, OnClose? onClose)
    {
        m_partyTemplet = ZVCOfficePartyTemplet.GetRandomTemplet();
        m_Animator.ResetTrigger(ANIMATOR_TRIGGER);
        if (m_partyTemplet is null)
        {
            Log.Error("party templet not loaded!");
            Object.Hide();
            onClose?.Invoke(null);
            return;
        }

        dOnClose = onClose;
        SetIllust(m_partyTemplet.IllustName, guests);
        SetReward(rewardData);
        m_lbLoyalty.Text = ZVCStringTable.GetString("SI_OFFICE_PARTY_LOYALTY", LoyaltyFor(guests));
        UIOpened();
        process = StartRoutine(Process());
    }

    /// <summary>The first step back only skips to the end.</summary>
    public override void OnBackButton()
    {
        if (m_bProgress)
        {
            Finish();
        }
        else
        {
            Close();
        }
    }

    public override void CloseInternal()
    {
        StopRoutine(process);
        m_bProgress = false;
        m_Animator.ResetTrigger(ANIMATOR_TRIGGER);
        base.CloseInternal();
        PutIllustAway();
        var told = dOnClose;
        dOnClose = null;
        told?.Invoke(m_partyTemplet);
    }

    public override void OnCloseInstance() => PutIllustAway();

    protected override void InitUI()
    {
        m_lstSlotReward.ForEach(static slot => slot.Init());
        Bind(m_csbtnClose, OnBackButton);
    }

    /// <summary>In percent, as everybody in the room has gained it.</summary>
    static int LoyaltyFor(List<ZVMUnitData> guests) =>
        guests is [var guest, ..]
        && ZVCScenManager.CurrentUserData()?.OfficeData.GetOfficeRoom(guest.officeRoomId) is { } room
        && ZVMOfficeGradeTemplet.Find(room.grade) is { } grade
            ? grade.PartyRewardLoyalty / ZVMConst.Unit.LoyaltyPerPoint
            : 0;

    void SetIllust(ZVMAssetName name, List<ZVMUnitData> guests)
    {
        PutIllustAway();
        m_objIllust = ZVCAssetResourceManager.OpenInstance<Layout>(name, parent: m_trIllustRoot);
        m_objIllust?.m_Instant?.GetComponent<PartyGuests>()?.Show(guests);
    }

    void PutIllustAway()
    {
        ZVCAssetResourceManager.CloseInstance(m_objIllust);
        m_objIllust = null;
    }

    void SetReward(ZVMRewardData? rewardData)
    {
        var entries = ZVCUISlot.MakeSlotDataListFromReward(rewardData);
        m_activeRewardCount = Math.Min(entries.Count, m_lstSlotReward.Count);
        foreach (var (slot, entry) in m_lstSlotReward.Zip(entries))
        {
            slot.SetData(entry, bShowName: false, bShowNumber: true, bEnableLayoutElement: false, null);
        }
    }

    IEnumerator Process()
    {
        m_fTotalTime =
            m_fTimeBeforeFirstReward + (m_fTimePerReward * m_activeRewardCount) + m_fTimeAfterLastReward + m_fTimeAfterFinishAnimation;
        (m_bProgress, m_fCurrentTime) = (true, 0);
        m_lstSlotReward.ForEach(static slot => slot.SetActive(false));
        yield return WaitTime(m_fTimeBeforeFirstReward);
        foreach (var slot in m_lstSlotReward.Take(m_activeRewardCount))
        {
            slot.SetActive(true);
            slot.Object.LocalScale = default;
            slot.Object.TweenScale(m_fSlotScale, m_fSlotAnimTime).Eased(m_fSlotAnimEase);
            yield return WaitTime(m_fTimePerReward);
        }

        yield return WaitTime(m_fTimeAfterLastReward);
        m_Animator.SetTrigger(ANIMATOR_TRIGGER);
        yield return WaitTime(m_fTimeAfterFinishAnimation);
        Finish();
    }

    /// <summary>Whoever holds something down waits half as long.</summary>
    IEnumerator WaitTime(float seconds)
    {
        for (var elapsed = 0f; elapsed < seconds; )
        {
            var step = Time.Delta * (Input.IsAnyHeld ? 2 : 1);
            elapsed += step;
            m_fCurrentTime += step;
            SetProgress(Math.Min(1, m_fCurrentTime / m_fTotalTime));
            yield return null;
        }
    }

    void SetProgress(float progress)
    {
        m_imgProgress.FillAmount = progress;
        m_lbProgress.Text = $"{progress:0.00%}";
    }

    void Finish()
    {
        StopRoutine(process);
        SetProgress(1);
        foreach (var (place, slot) in m_lstSlotReward.Index())
        {
            Tweens.Stop(slot.Object);
            slot.SetActive(place < m_activeRewardCount);
            slot.Object.LocalScale = new(m_fSlotScale);
        }

        m_Animator.SetTrigger(ANIMATOR_TRIGGER);
        m_bProgress = false;
    }
}
