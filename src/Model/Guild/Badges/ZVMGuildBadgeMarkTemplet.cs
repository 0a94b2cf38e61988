namespace Veltrane.Model;

/// <summary>A mark for the middle of a guild's badge.</summary>
public sealed class ZVMGuildBadgeMarkTemplet : GuildBadgePart, IZVMTemplet
{
    public string BadgeMarkImg => Look;

    public static ZVMGuildBadgeMarkTemplet? Find(int id) => ZVMTempletContainer<ZVMGuildBadgeMarkTemplet>.Find(id);

    public static ZVMGuildBadgeMarkTemplet? LoadFromLUA(ZVMLua lua) => Read<ZVMGuildBadgeMarkTemplet>(lua, "m_BadgeMarkImg");
}
