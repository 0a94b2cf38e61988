/*
 * Fills a line with a story's number, its title and up to two buttons that play scenes. SetData
 * brings stories of episodes and of dives into the same StoryScenes form, and Show sets labels and
 * buttons from that.
 */
using static Veltrane.Client.ZVCUICollectionStory;

namespace Veltrane.Client;

/// <summary>A story with its scenes: before the battle, and after it.</summary>
public sealed class ZVCUICollectionStorySlot : Component
{
    public Label m_lbActMission = null!;
    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_btnBefore = null!;
    public ZVCUIComStateButton m_btnAfter = null!;

    public delegate void OnPlayCutScene(string name, int stageID);

    public void SetData(EpSlotData story, int act, OnPlayCutScene? play)
    {
        if (story.DiveScene is { } scene)
        {
            // A dive's scene takes the place of the one before the battle, so only that button
            // shows. Mission index 2 gives a title ending in "-2".
            var dive = ZVMDiveTemplet.Find(story.m_UnlockReqList[0].Value)?.Get_STAGE_NAME();
            Show("", $"{dive}-{story.m_MissionIndex}", new(0, "", scene, ""), play);
        }
        else if (story.Scenes is { } scenes)
        {
            Show($"{act}-{story.m_MissionIndex}", scenes.Name, scenes, play);
        }
    }

    void Show(string number, string title, StoryScenes scenes, OnPlayCutScene? play)
    {
        (m_lbActMission.Text, m_lbTitle.Text) = (number, title);
        // Dives pass an empty number, which hides this label.
        m_lbActMission.Object.SetActive(number.Length > 0);
        m_btnBefore.Object.SetActive(scenes.Before.Length > 0);
        m_btnAfter.Object.SetActive(scenes.After.Length > 0);
        ZVCUtil.SetBindFunction(m_btnBefore, () => play?.Invoke(scenes.Before, scenes.StageID));
        ZVCUtil.SetBindFunction(m_btnAfter, () => play?.Invoke(scenes.After, scenes.StageID));
    }
}
