/*
 * Reads a badge frame's image name through the reader shared by badge parts and finds loaded
 * frames by id in the templet container.
 */
namespace Veltrane.Model;

/// <summary>A frame for a guild's badge.</summary>
public sealed class ZVMGuildBadgeFrameTemplet : GuildBadgePart, IZVMTemplet
{
    public string BadgeFrameImg => Look;

    public static ZVMGuildBadgeFrameTemplet? Find(int id) => ZVMTempletContainer<ZVMGuildBadgeFrameTemplet>.Find(id);

    public static ZVMGuildBadgeFrameTemplet? LoadFromLUA(ZVMLua lua) => Read<ZVMGuildBadgeFrameTemplet>(lua, "m_BadgeFrameImg");
}
