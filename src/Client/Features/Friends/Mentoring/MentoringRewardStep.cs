/*
 * Draws one reward step from the number of graduates and sends its required count as the claim
 * when a due reward is clicked.
 */
namespace Veltrane.Client;

/// <summary>One of a mentor's rewards, at its place on the bar.</summary>
public sealed class MentoringRewardStep : Component
{
    public ZVCUISlot m_slot = null!;
    public SceneObject m_objReached = null!;
    public Label m_lbCount = null!;

    public void Show(ZVMMentoringRewardTemplet step, int graduates, bool isClaimed)
    {
        var count = step.InviteSuccessRequireCnt;
        // The exact count is enough: a step of 3 is reached with 3 graduates.
        var (isReached, reward) = (
            graduates >= count,
            ZVCUISlot.SlotData.MakeRewardTypeData(step.RewardType, step.RewardId, step.RewardCount)
        );
        // Reached and not yet claimed; otherwise the slot gets no click handler, so a claim cannot
        // be sent from it.
        var isDue = isReached && !isClaimed;
        m_slot.SetData(reward, bEnableLayoutElement: false, isDue ? (_, _) => Claim(count) : null);
        m_slot.SetRewardFx(isDue);
        m_slot.SetDisable(isReached && isClaimed);
        m_slot.SetCompleteMark(isReached && isClaimed);
        m_objReached.SetActive(isReached);
        m_lbCount.Text = $"{count}";
        Object.Name = $"Step{count}";
    }

    static void Claim(int count) => ZVCPacketSender.Send_ZVMPacket_MENTORING_COMPLETE_INVITE_REWARD_REQ(count);
}
