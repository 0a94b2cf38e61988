/*
 * Finds the pictures that stand for a mission or its tab. The overloads that take a mission first
 * turn it into a tab ID through PicturedTab, then use the overload for IDs. A growth icon is found
 * by the last two characters of the tab's icon name: a name ending in 07 leads to
 * ZVM_UI_COMMON_ICON_GROWTH_07.
 */
namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>
    /// Gives null for an unknown tab or an empty banner name, without looking for a sprite.
    /// </summary>
    public static Sprite? GetMissionThumbnailSprite(int tabID) =>
        ZVMMissionManager.GetMissionTabTemplet(tabID) is { m_SlotBannerName.Length: > 0 } tab
            ? MissionSprites.Get(tab.m_SlotBannerName, tab.IsGuide ? "ui_mission_guide_texture" : "AB_UI_ZVM_UI_MISSION_TEXTURE")
            : null;

    public static Sprite? GetMissionThumbnailSprite(ZVMMissionTemplet missionTemplet) =>
        GetMissionThumbnailSprite(PicturedTab(missionTemplet));

    /// <summary>The guide's chapters have their tab's icon, others one that is numbered like it.</summary>
    public static Sprite? GetGrowthMissionHamburgerIconSprite(int tabID) =>
        ZVMMissionManager.GetMissionTabTemplet(tabID) switch
        {
            { IsGuide: true } chapter => MissionSprites.Get(chapter.m_MissionTabIconName, MissionSprites.GuideBundle),
            { m_MissionType: ZVM_MISSION_TYPE.GROWTH, m_MissionTabIconName: { Length: >= 2 } icon } => Find(
                "AB_UI_ZVM_UI_POPUP_OK_CANCEL_BOX_SPRITE",
                $"ZVM_UI_COMMON_ICON_GROWTH_{icon[^2..]}"
            ),
            _ => null,
        };

    /// <summary>
    /// For a closing mission the tab is that of the mission it requires, or 0 if that one is not
    /// found.
    /// </summary>
    public static Sprite? GetGrowthMissionHamburgerIconSprite(ZVMMissionTemplet missionTemplet) =>
        GetGrowthMissionHamburgerIconSprite(PicturedTab(missionTemplet));

    /// <summary>A mission that closes a chain bears the pictures of that chain.</summary>
    static int PicturedTab(ZVMMissionTemplet mission) =>
        mission.m_TabTemplet.m_MissionType == ZVM_MISSION_TYPE.GROWTH_COMPLETE
            ? ZVMMissionManager.GetMissionTemplet(mission.m_MissionRequire)?.m_MissionTabId ?? 0
            : mission.m_MissionTabId;
}
