using System.Numerics;
using static Veltrane.Client.ZVCStringTable;

namespace Veltrane.Client;

// What the levels bring, on two tracks. Everybody has the first; the core pass opens the second.
public sealed partial class ZVCUIEventPass
{
    /// <summary>How many levels stay in sight before the present one: what has just been won often waits there.</summary>
    const int LevelsBeforePresent = 3;

    CellPool<ZVCUIEventPassRewardSlot> rewardCells = null!;

    public ZVCUIEventPassRewardSlot m_pfbRewardSlot = null!;
    public SceneObject m_objRewardListPanel = null!;
    public LoopingList m_LoopRewardScrollRect = null!;

    /// <summary>The last level's rewards float over the list until that level comes into view.</summary>
    public Animator m_aniFinalReward = null!;
    public ZVCUISlot m_finalNormalRewardSlot = null!;
    public ZVCUISlot m_finalCoreRewardSlot = null!;
    public Label m_lbFinalRewardLevel = null!;
    public Color m_colFinalRewardFontColor;
    public int m_iFinalRewardFontSize;

    public void OnRecv(ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_ACK sPacket)
    {
        RefreshScrollRect(initScrollPosition: false);
        ZVCUIResult.Instance?.OpenRewardGain(sPacket.rewardData, null, GetString("SI_DP_RESULT_MISSION"));
    }

    static void ShowFinal(ZVCUISlot slot, ZVM_REWARD_TYPE type, int id, int count)
    {
        var data = ZVCUISlot.SlotData.MakeRewardTypeData(type, id, count);
        slot.SetData(data, bShowName: false, ZVCUISlot.WillShowCount(data), bEnableLayoutElement: false, onClick: null);
    }

    void InitRewards()
    {
        rewardCells = new(m_LoopRewardScrollRect, m_pfbRewardSlot, ProvideRewardData, static cell => cell.Init());
        ZVCUtil.SetScrollHotKey(m_LoopRewardScrollRect, this);
        m_LoopRewardScrollRect.ValueChanged.Add(OnRewardScrollValueChanged);
        m_finalNormalRewardSlot.Init();
        m_finalCoreRewardSlot.Init();
    }

    void OnToggleRewardPanel(bool on)
    {
        if (!on)
        {
            return;
        }

        m_objRewardListPanel.Show();
        m_objMissionListPanel.Hide();
        if (IsEventTime(activateAlarm: true))
        {
            RefreshScrollRect(initScrollPosition: true);
        }
    }

    void SetMaxLevelRewardFloatingUI(ZVMEventPassTemplet pass)
    {
        if (ZVMEventPassRewardTemplet.GetRewardTemplet(pass.PassRewardGroupId, pass.PassMaxLevel) is not { } last)
        {
            return;
        }

        ShowFinal(m_finalNormalRewardSlot, last.NormalRewardItemType, last.NormalRewardItemId, last.NormalRewardItemCount);
        ShowFinal(m_finalCoreRewardSlot, last.CoreRewardItemType, last.CoreRewardItemId, last.CoreRewardItemCount);
        m_lbFinalRewardLevel.Text = GetString(
            "SI_DP_EVENT_PASS_LEVEL_FINAL_REWARD",
            m_iFinalRewardFontSize,
            m_colFinalRewardFontColor.ToHex(),
            pass.PassMaxLevel
        );
    }

    void OnRewardScrollValueChanged(Vector2 position)
    {
        var hidden = m_LoopRewardScrollRect.TotalCount - rewardCells.Shown.Count;
        var isAtEnd = hidden <= 0 || position.X > 1 - (1f / hidden);
        m_aniFinalReward.ResetTrigger(isAtEnd ? "in" : "out");
        m_aniFinalReward.SetTrigger(isAtEnd ? "out" : "in");
    }

    void RefreshRewards(bool initScrollPosition)
    {
        m_objLevelFullMissionDisable.Hide();
        if (
            m_ZVCEventPassDataManager is not { } data
            || Pass is not { } pass
            || ZVMEventPassRewardTemplet.GetRewardGroupTemplet(pass.PassRewardGroupId) is not { } rows
        )
        {
            return;
        }

        m_LoopRewardScrollRect.TotalCount = rows.Count;
        m_LoopRewardScrollRect.StopMovement();
        if (initScrollPosition)
        {
            var reached = Math.Max(Math.Max(data.NormalRewardLevel, data.CoreRewardLevel), UserPassLevel);
            m_LoopRewardScrollRect.JumpTo(Math.Clamp(reached - 1 - LevelsBeforePresent, 0, rows.Count - 1));
            // Near the end of the season the list opens there, and nobody scrolls.
            OnRewardScrollValueChanged(m_LoopRewardScrollRect.NormalizedPosition);
        }
        else
        {
            m_LoopRewardScrollRect.Refresh();
        }

        UpdateRewardRedDot();
        SetMissionRedDot(DailyMissionRedDot, WeeklyMissionRedDot);
    }

    void ProvideRewardData(ZVCUIEventPassRewardSlot cell, int index)
    {
        if (m_ZVCEventPassDataManager is { } data && Pass is { } pass)
        {
            cell.SetData(
                ZVMEventPassRewardTemplet.GetRewardTemplet(pass.PassRewardGroupId, index + 1),
                UserPassLevel,
                data.CorePassPurchased,
                data.NormalRewardLevel,
                data.CoreRewardLevel,
                OnClickGetPassLevelReward
            );
        }
    }

    /// <summary>All that waits is claimed at once, whichever level was clicked.</summary>
    void OnClickGetPassLevelReward()
    {
        if (IsEventTime(activateAlarm: true))
        {
            ZVCPacketSender.Send_ZVMPacket_EVENT_PASS_LEVEL_COMPLETE_REQ();
        }
    }

    void UpdateRewardRedDot() =>
        RewardRedDot =
            m_ZVCEventPassDataManager is { } data
            && (data.NormalRewardLevel < UserPassLevel || (data.CorePassPurchased && data.CoreRewardLevel < UserPassLevel));
}
