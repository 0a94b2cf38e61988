/*
 * Loads the missions of a group or tab and shows them in a list that can slide out before it is
 * hidden. Open shows the object, Close starts the SlideOut routine that hides it at the end, and
 * CloseImmediately hides it at once. They share the field outro, which marks a slide under way and
 * makes IsOpened false although the object is still active.
 */
using System.Collections;

namespace Veltrane.Client;

/// <summary>A list of missions that slides in beside a screen: those of a group, or of a tab.</summary>
public sealed class ZVCUIEventBarMissionGroupList : Component
{
    public OpacityGroup m_canvasGroup = null!;
    public LoopingList m_LoopScrollRect = null!;
    public ZVCUIEventBarMissionGroupListSlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Animator? m_animator;
    public string m_outroAnimation = "OUTRO";

    /// <summary>Taken when it first opens, and kept.</summary>
    List<ZVMMissionTemplet> m_missionTempletList = [];
    Routine? outro;

    public enum MissionType
    {
        MissionGroupId,
        MissionTabId,
    }

    public bool IsOpened => Object.ActiveSelf && outro is null;

    /// <summary>True also while the list slides out.</summary>
    public bool IsClosed => !IsOpened;

    public void Init()
    {
        _ = new CellPool<ZVCUIEventBarMissionGroupListSlot>(
            m_LoopScrollRect,
            m_pfbSlot,
            (row, index) => row.SetData(m_missionTempletList[index]),
            static row => row.Init()
        );
        ZVCUtil.SetBindFunction(m_csbtnClose, Close);
    }

    public void Open(MissionType type, int id)
    {
        // Close turns this off for the slide, so an opening has to turn it on again.
        m_canvasGroup.CatchesHits = true;
        StopOutro();
        // Once missions are found, type and id have no effect on later openings. An empty result
        // is not kept and is looked up again next time.
        if (m_missionTempletList.Count == 0)
        {
            m_missionTempletList =
                type == MissionType.MissionTabId
                    ? ZVMMissionManager.GetMissionTempletListByTabID(id)
                    : ZVMMissionManager.GetMissionTempletListByGroupID(id);
        }

        if (m_missionTempletList.Count > 0)
        {
            // Hiding first makes an object that is still visible, say halfway through its slide,
            // go through activation again.
            Object.Hide();
            Object.Show();
            m_LoopScrollRect.TotalCount = m_missionTempletList.Count;
            m_LoopScrollRect.JumpTo(0);
        }
    }

    public void Close()
    {
        // A second press during the slide is ignored, so only one routine runs.
        if (IsOpened)
        {
            // Keeps presses from landing on a list that is on its way out.
            m_canvasGroup.CatchesHits = false;
            outro = StartRoutine(SlideOut());
        }
    }

    public void CloseImmediately()
    {
        StopOutro();
        Object.Hide();
    }

    public void Refresh() => m_LoopScrollRect.Refresh();

    /// <summary>A screen that closes takes the movement with it.</summary>
    protected override void OnDeactivated() => outro = null;

    void StopOutro()
    {
        StopRoutine(outro);
        outro = null;
    }

    IEnumerator SlideOut()
    {
        if (m_animator is { } animator)
        {
            animator.Play(m_outroAnimation);
            // Hiding waits for the end of the animation; without an animator the routine goes
            // straight on to it.
            yield return Wait.Until(() => animator.Current.HasEnded);
        }

        outro = null;
        Object.Hide();
    }
}
