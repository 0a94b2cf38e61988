/*
 * Draws a guild badge from four ids. The overloads unpack a badge id or a GuildBadgeInfo and end
 * in the one with four numbers, which looks up the templets and draws frame and mark separately.
 * SpriteOf is shared with the slots of the badge popup, so both take their pictures from the same
 * bundle.
 */
namespace Veltrane.Client;

/// <summary>A guild's badge: a mark on a frame, each in a colour.</summary>
public sealed class ZVCUIGuildBadge : Component
{
    public Image m_imgFrame = null!;
    public Image m_imgMark = null!;

    public void InitUI() => SetData(0);

    public void SetData(long badgeId) => SetData(new GuildBadgeInfo(badgeId));

    public void SetData(long badgeId, bool bOpponent) => SetData(new GuildBadgeInfo(badgeId), bOpponent);

    /// <summary>Hides the badge if a player who streams wants that.</summary>
    public void SetData(GuildBadgeInfo info, bool bOpponent)
    {
        // Whether to hide depends on whose badge it is, so the caller has to say if it is the
        // opponent's.
        if (ZVCUtilString.IsHiddenInStream(bOpponent))
        {
            SetDataHide();
        }
        else
        {
            SetData(info);
        }
    }

    public void SetData(GuildBadgeInfo info) => SetData(info.FrameId, info.FrameColorId, info.MarkId, info.MarkColorId);

    public void SetData(int frameId, int frameColorId, int markId, int markColorId)
    {
        Draw(m_imgFrame, ZVMGuildBadgeFrameTemplet.Find(frameId)?.BadgeFrameImg, frameColorId);
        Draw(m_imgMark, ZVMGuildBadgeMarkTemplet.Find(markId)?.BadgeMarkImg, markColorId);
    }

    public void SetDataHide() => SetData(0, 0, 0, 0);

    internal static Sprite? SpriteOf(string name) =>
        ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UI_ZVM_UI_CONSORTIUM_Mark", name);

    /// <summary>
    /// Sprite and colour are handled independently. An id without a templet leaves that part of the
    /// image as it was, so a reused badge can keep its former picture or colour.
    /// </summary>
    static void Draw(Image image, string? sprite, int colorId)
    {
        if (sprite is not null)
        {
            image.Sprite = SpriteOf(sprite);
        }

        if (ZVMGuildBadgeColorTemplet.Find(colorId) is { } color)
        {
            image.Color = ZVCUtil.GetColor(color.BadgeColorCode);
        }
    }
}
