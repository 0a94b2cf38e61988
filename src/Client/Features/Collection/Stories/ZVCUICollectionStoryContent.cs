/*
 * Lays out an episode as act headers, each followed by its stories. Init supplies the play action
 * that SetData hands to the lines. SetData keeps its copies in two lists and can be called again
 * for another episode. Headers and lines share a parent, so their order comes from moving each to
 * the end in turn.
 */
using static Veltrane.Client.ZVCCollectionManager;
using static Veltrane.Client.ZVCUICollectionStory;

namespace Veltrane.Client;

/// <summary>An episode's stories, by act.</summary>
public sealed class ZVCUICollectionStoryContent : Component
{
    /// <summary>Acts from here on are extras, and count from the beginning again.</summary>
    const int ExtraActDivision = 100;

    readonly List<ZVCUICollectionStorySlot> lines = [];
    readonly List<ZVCUICollectionStorySubTitle> headers = [];
    ZVCUICollectionStorySlot.OnPlayCutScene? dOnPlayCutScene;

    public Label m_lbTitle = null!;
    public Label m_lbName = null!;
    public ScrollView m_Scroll = null!;
    public SceneObject m_objLines = null!;
    public ZVCUICollectionStorySlot m_pfbSlot = null!;
    public ZVCUICollectionStorySubTitle m_pfbSubTitle = null!;

    public void Init(ZVCUICollectionStorySlot.OnPlayCutScene play)
    {
        dOnPlayCutScene = play;
        ZVCUtil.SetScrollHotKey(m_Scroll);
    }

    public void SetData(EpData episode, List<EpSlotData> stories)
    {
        m_lbTitle.Text = ZVCStringTable.GetString(episode.m_EpisodeTitle);
        // Dives come with an empty name, which is not looked up.
        m_lbName.Text = episode.m_EpisodeName.Length > 0 ? ZVCStringTable.GetString(episode.m_EpisodeName) : "";
        var acts = stories.ConvertAll(static story => story.m_ActID).Distinct().ToList();
        headers.ShowCopies(acts.Count, m_pfbSubTitle, m_objLines);
        lines.ShowCopies(stories.Count, m_pfbSlot, m_objLines);
        foreach (var (act, header) in acts.Zip(headers))
        {
            header.Object.MakeLast();
            // Find cannot fail here, because the act was taken from these same stories.
            header.SetTitle(TitleOf(episode, stories.Find(story => story.m_ActID == act)!));
            // Pairing comes before filtering, so a story keeps the line of its own position: with
            // acts 1, 1, 2 the third story uses the third line under the second header.
            foreach (var (story, line) in stories.Zip(lines).Where(pair => pair.First.m_ActID == act))
            {
                line.Object.MakeLast();
                // Act 103 is numbered 3, and act 5 stays 5.
                line.SetData(story, story.m_ActID % ExtraActDivision, dOnPlayCutScene);
            }
        }

        m_Scroll.NormalizedPosition = new(0, 1);
    }

    static string TitleOf(EpData episode, EpSlotData first) =>
        episode.m_Category == COLLECTION_STORY_CATEGORY.WORLDMAP
            ? ZVMDiveTemplet.Find(first.m_UnlockReqList[0].Value)?.Get_STAGE_NAME() ?? ""
        : first.m_ActID < ExtraActDivision ? ZVCStringTable.GetString("SI_DP_COLLECTION_STORY_SUB_TITLE_ONE_PARAM", first.m_ActID)
        : $"Extra. {first.m_ActID % ExtraActDivision}";
}
