/*
 * Builds the side menu out of m_dicStory: a slot for a category that has episodes, a child for
 * each of those, and a last slot for skins if they have stories. Open must fill m_dicStory first,
 * because the locks depend on the open stories in it. Slots and children are remembered in two
 * lists, through which Clear destroys them.
 */
using static Veltrane.Client.ZVCCollectionManager;

namespace Veltrane.Client;

public sealed partial class ZVCUICollectionStory
{
    readonly List<ZVCSideMenuSlotChild> m_lstChildren = [];

    void CreatSideMenu()
    {
        for (var category = COLLECTION_STORY_CATEGORY.MAINSTREAM; category < COLLECTION_STORY_CATEGORY.Count; category++)
        {
            CreateSideMenu(category);
        }

        if (GetSkinStoryData().Count > 0)
        {
            // This slot gets no children, so selecting it runs the callback instead of sliding
            // entries open.
            CreatSideMenuSlot(ZVCUtilString.GET_STRING_COLLECTION_SKIN_SLOT_NAME).SetCallBackFunction(UpdateSkinCutscenSlot);
        }
    }

    void CreateSideMenu(COLLECTION_STORY_CATEGORY category)
    {
        var stories = m_dicStory.Values.Where(story => story.Episode.m_Category == category).ToList();
        if (stories.Count == 0)
        {
            return;
        }

        // Only the first story's index decides: if it is 0, the category keeps the order of
        // m_dicStory.
        if (category == COLLECTION_STORY_CATEGORY.SIDESTORY && stories[0].Episode.m_SortIndex > 0)
        {
            stories = [.. stories.OrderBy(static story => story.Episode.m_SortIndex)];
        }

        var slot = CreatSideMenuSlot(ZVCUtilString.GetCollectionStoryCategory(category));
        foreach (var (episode, open) in stories)
        {
            var child = m_pfbSideMenuSlotChild.Copy(m_objMenu);
            child.Init(ZVCStringTable.GetString(episode.m_EpisodeTitle), KeyOf(episode.m_EpisodeID), OnClicked);
            child.Lock(open.Count == 0);
            m_lstChildren.Add(child);
            slot.AddSubSlot(child);
        }

        // Side stories and dives follow their content's unlock, events need one open story, and
        // other categories stay unlocked even if their entries are locked.
        slot.Lock(
            category switch
            {
                COLLECTION_STORY_CATEGORY.SIDESTORY => !ZVCContentManager.IsContentsUnlocked(ContentsType.SIDESTORY),
                COLLECTION_STORY_CATEGORY.WORLDMAP => !ZVCContentManager.IsContentsUnlocked(ContentsType.DIVE),
                COLLECTION_STORY_CATEGORY.EVENT => stories.TrueForAll(static story => story.Open.Count == 0),
                _ => false,
            }
        );
    }

    ZVCSideMenuSlot CreatSideMenuSlot(string title)
    {
        var slot = m_pfbSideMenuSlot.Copy(m_objMenu);
        slot.Init(title, m_MenuGroup);
        m_lstSideMenuSlot.Add(slot);
        return slot;
    }
}
