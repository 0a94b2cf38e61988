namespace Veltrane.Model;

/// <summary>A colour for the frame or the mark of a guild's badge.</summary>
public sealed class ZVMGuildBadgeColorTemplet : GuildBadgePart, IZVMTemplet
{
    public string BadgeColorCode => "#" + Look;

    public static ZVMGuildBadgeColorTemplet? Find(int id) => ZVMTempletContainer<ZVMGuildBadgeColorTemplet>.Find(id);

    public static ZVMGuildBadgeColorTemplet? LoadFromLUA(ZVMLua lua) => Read<ZVMGuildBadgeColorTemplet>(lua, "m_BadgeColorCode");
}
