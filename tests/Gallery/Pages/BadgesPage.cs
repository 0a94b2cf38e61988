/*
 * Fills the shelf with a badge for each league tier, then begins a new row with one guild badge
 * per mark and a last badge in its hidden state.
 */
namespace Veltrane.Gallery;

/// <summary>The badge of every league, and guilds' badges with every frame and mark.</summary>
sealed class BadgesPage : CardShelf
{
    public override string Name => "BADGES";

    protected override void Fill()
    {
        for (var tier = LEAGUE_TIER_ICON.LTI_BRONZE; tier <= LEAGUE_TIER_ICON.LTI_CHALLENGER; tier++)
        {
            // The number runs through 1 to 3 with the tier's value, so a value of 4 gives 2.
            Add<ZVCUILeagueTier>("LEAGUE_TIER").SetUI(tier, ((int)tier % 3) + 1);
        }

        NextRow();
        var (frames, colors) = (ZVCGuildManager.m_lstFrameTemplet.ToList(), ZVCGuildManager.m_lstBadgeColorTemplet.ToList());
        foreach (var (i, mark) in ZVCGuildManager.m_lstMarkTemplet.Index())
        {
            // Frames and colours wrap round when marks outnumber them. With 8 colours, mark 6 gets
            // colours 6 and 1.
            Add<ZVCUIGuildBadge>("GUILD_BADGE")
                .SetData(frames[i % frames.Count].ID, colors[i % colors.Count].ID, mark.ID, colors[(i + 3) % colors.Count].ID);
        }

        Add<ZVCUIGuildBadge>("GUILD_BADGE").SetDataHide();
    }
}
