/*
 * Shows one step on the way of season points: a reward that is ahead, ready to claim or claimed,
 * or the bare start of the way. ZVCUISeasonPoint calls SetData and then SetGaugeProgress when it
 * fills a cell. SetData derives the whole look from the two point totals, and a click on a ready
 * reward hands the step's data to the given callback, which has to do the claiming.
 */
namespace Veltrane.Client;

/// <summary>One reward on a season's way.</summary>
public sealed class ZVCUISeasonPointSlot : Component
{
    public delegate void OnClickSlot(SeasonPointSlotData slotData);

    public ZVCUISlot m_slot = null!;
    public SceneObject m_objNormal = null!;
    public SceneObject m_objClear = null!;
    public SceneObject m_objComplete = null!;
    public Label m_lbScore = null!;
    public SceneObject m_objGauge = null!;
    public Image m_imgGauge = null!;

    SeasonPointSlotData data = SeasonPointSlotData.MakeEmptyData();
    OnClickSlot? m_dOnClickSlot;
    /// <summary>
    /// Cells are reused, so the reward slot is initialised at the first SetData and not again.
    /// </summary>
    bool isPrepared;

    /// <summary>From the claim until the slot is filled again, or for good where there is no reward.</summary>
    bool m_bBtnLocked;

    public void SetData(
        SeasonPointSlotData slotData,
        int myPoint,
        int receivedPoint,
        bool bIsFinalSlot,
        bool dimsAhead,
        OnClickSlot? dOnClickSlot
    )
    {
        if (!isPrepared)
        {
            isPrepared = true;
            m_slot.Init();
        }

        (data, m_dOnClickSlot, m_bBtnLocked) = (slotData, dOnClickSlot, slotData.ID == 0);
        // With SlotPoint 300, 350 points and 200 received, the step is reached but not claimed, so
        // m_objClear shows; once 300 is received, m_objComplete does.
        var (isReached, isClaimed) = (myPoint >= slotData.SlotPoint, receivedPoint >= slotData.SlotPoint);
        m_slot.Object.SetActive(!m_bBtnLocked);
        m_lbScore.Object.SetActive(!m_bBtnLocked);
        // The gauge runs to the next step, so the last reward has none.
        m_objGauge.SetActive(m_bBtnLocked || !bIsFinalSlot);
        m_objNormal.SetActive(!m_bBtnLocked && !isReached && !isClaimed);
        m_objClear.SetActive(!m_bBtnLocked && isReached && !isClaimed);
        m_objComplete.SetActive(!m_bBtnLocked && isClaimed);
        if (!m_bBtnLocked)
        {
            m_lbScore.Text = $"{slotData.SlotPoint:N0}";
            var reward = ZVCUISlot.SlotData.MakeRewardTypeData(slotData.RewardType, slotData.RewardID, slotData.RewardCount);
            m_slot.SetData(reward, bEnableLayoutElement: true, OnClickBtn);
            m_slot.SetCompleteMark(isClaimed);
            // A taken reward is darkened by its mark already.
            m_slot.SetDisable(dimsAhead && !isReached);
            m_slot.SetEventGet(isReached && !isClaimed);
            m_slot.SetRewardFx(isReached && !isClaimed);
        }
    }

    public void SetGaugeProgress(float fill) => m_imgGauge.FillAmount = fill;

    public int GetSlotScore() => data.SlotPoint;

    void OnClickBtn(ZVCUISlot.SlotData? slotData, bool locked)
    {
        // Locking before the callback keeps a second click from claiming again; that click opens
        // the item box instead, until SetData unlocks the slot.
        if (m_objClear.ActiveSelf && !m_bBtnLocked)
        {
            m_bBtnLocked = true;
            m_dOnClickSlot?.Invoke(data);
        }
        else if (slotData is not null)
        {
            m_slot.OpenItemBox(slotData, locked);
        }
    }

    /// <param name="ID">The board or group of the reward; 0 for the beginning of the way.</param>
    public sealed record SeasonPointSlotData(int ID, int SlotPoint, ZVM_REWARD_TYPE RewardType, int RewardID, int RewardCount)
    {
        /// <summary>
        /// ID 0 is what SetData takes as the start of the way: it hides the reward and locks the
        /// click.
        /// </summary>
        public static SeasonPointSlotData MakeEmptyData() => new(0, 0, ZVM_REWARD_TYPE.RT_NONE, 0, 0);

        public static SeasonPointSlotData MakeSeasonPointSlotData(ZVMRaidSeasonRewardTemplet step) =>
            new(step.RewardBoardId, step.RaidPoint, step.RewardType, step.RewardId, step.RewardValue);

        public static SeasonPointSlotData MakeSeasonPointSlotData(GuildSeasonRewardTemplet step) =>
            new(step.SeasonRewardGroup, step.RewardCountValue, step.RewardItemType, step.RewardItemId, step.RewardItemValue);
    }
}
