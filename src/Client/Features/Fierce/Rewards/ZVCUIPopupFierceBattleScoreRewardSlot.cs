/*
 * Shows one point step, its rewards and whether it can be claimed. SetData keeps the step's key in
 * m_iTargetPointRewardID, and the handler bound in Init reads that field when pressed, so a
 * recycled cell sends the key of the step it now shows.
 */
namespace Veltrane.Client;

/// <summary>A step of the season's points, and what it gives.</summary>
public sealed class ZVCUIPopupFierceBattleScoreRewardSlot : Component
{
    int m_iTargetPointRewardID;

    public Label m_Desc = null!;
    public List<ZVCUISlot> m_lstRewardSlot = [];
    public ZVCUIComStateButton m_BUTTON_COMPLETE = null!;
    public SceneObject m_COMPLETE_LINE = null!;
    public SceneObject m_BUTTON_COMPLETE_GET = null!;
    public SceneObject m_BUTTON_COMPLETE_DISABLE = null!;

    public void Init()
    {
        m_lstRewardSlot.ForEach(static slot => slot.Init());
        ZVCUtil.SetBindFunction(
            m_BUTTON_COMPLETE,
            () => ZVCPacketSender.Send_ZVMPacket_FIERCE_COMPLETE_POINT_REWARD_REQ(m_iTargetPointRewardID)
        );
    }

    public void SetData(ZVMFiercePointRewardTemplet templet, int totalPoint, bool isTaken)
    {
        m_iTargetPointRewardID = templet.Key;
        m_Desc.Text = ZVCStringTable.GetString(templet.PointDescStrID, $"{templet.Point:N0}");
        m_lstRewardSlot.Show(templet.Rewards);
        // Just one of three states holds. For a step of 1,000 points, a total of 1,200 shows the
        // claim button, 800 the disabled sign, and a taken step the received sign whatever the
        // total.
        var isDue = !isTaken && totalPoint >= templet.Point;
        m_BUTTON_COMPLETE.Object.SetActive(isDue);
        m_COMPLETE_LINE.SetActive(isDue);
        m_BUTTON_COMPLETE_GET.SetActive(isTaken);
        m_BUTTON_COMPLETE_DISABLE.SetActive(!isTaken && !isDue);
    }
}
