/*
 * Reads one row of the battle table. Rows with the same group form the chain of one palace, which
 * ZVMShadowPalaceManager finds through the palace's BATTLE_GROUP_ID.
 */
namespace Veltrane.Model;

/// <summary>One battle of a palace.</summary>
public sealed class ZVMShadowBattleTemplet : IZVMTemplet
{
    public int BATTLE_GROUP;

    /// <summary>From 1.</summary>
    public int BATTLE_ORDER;

    public PALACE_BATTLE_TYPE PALACE_BATTLE_TYPE;
    public int DUNGEON_ID;

    /// <summary>The face card of its enemy.</summary>
    public string PALACE_BATTLE_IMG = "";

    /// <summary>
    /// The group, not the single battle, so several rows share one key.
    /// </summary>
    public int Key => BATTLE_GROUP;

    public static ZVMShadowBattleTemplet? LoadFromLUA(ZVMLua lua)
    {
        var battle = new ZVMShadowBattleTemplet();
        // The version is tested first, and the first missing column ends the reading: the row then
        // gives null.
        return
            ZVMContentsVersionManager.CheckContentsVersion(lua)
            && lua.GetData("BATTLE_GROUP", ref battle.BATTLE_GROUP)
            && lua.GetData("BATTLE_ORDER", ref battle.BATTLE_ORDER)
            && lua.GetData("PALACE_BATTLE_TYPE", out battle.PALACE_BATTLE_TYPE)
            && lua.GetData("DUNGEON_ID", ref battle.DUNGEON_ID)
            && lua.GetData("PALACE_BATTLE_IMG", ref battle.PALACE_BATTLE_IMG)
            ? battle
            : null;
    }
}
