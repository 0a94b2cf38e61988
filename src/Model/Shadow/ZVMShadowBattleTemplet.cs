namespace Veltrane.Model;

/// <summary>One battle of a palace.</summary>
public sealed partial class ZVMShadowBattleTemplet
{
    public int BATTLE_GROUP;
    public int DUNGEON_ID;
}
