namespace Veltrane.Model;

public static partial class ZVMShadowPalaceManager
{
    /// <summary>By group, in the order of the table.</summary>
    public static Dictionary<int, List<ZVMShadowBattleTemplet>> dicShadowBattleTemplet = [];

    public static ZVMShadowPalaceTemplet? GetPalaceTemplet(int palaceId) => ZVMShadowPalaceTemplet.Find(palaceId);

    /// <summary>Null for an unknown palace, or one without battles.</summary>
    public static List<ZVMShadowBattleTemplet>? GetBattleTemplets(int palaceId) =>
        GetPalaceTemplet(palaceId) is { } palace ? dicShadowBattleTemplet.GetValueOrDefault(palace.BATTLE_GROUP_ID) : null;
}
