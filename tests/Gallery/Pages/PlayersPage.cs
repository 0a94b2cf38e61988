/*
 * Shows three player cards one above the other, all created by Add from the same layout. The calls
 * differ in name, level, frame and guild, and so cover the cases with and without the last two.
 */
using ClientPacket.Common;

namespace Veltrane.Gallery;

/// <summary>Players in short, as others see them: with frame and guild, with a frame, with neither.</summary>
sealed class PlayersPage : GalleryPage
{
    public override string Name => "PLAYERS";

    public override void Show(SceneObject stage)
    {
        Add(stage, 200, "Tess Vanterpool", 41, 3002, new ZVMGuildSimpleData { guildUid = 7, guildName = "The Long Way Home" });
        Add(stage, 0, "Marlow", 12, 3001, null);
        Add(stage, -200, "Company 1882", 1, 0, null);
    }

    /// <summary>
    /// A frame of 0 and a null guild stand for having none. The friend code is derived from the
    /// level, so different levels give different codes: level 41 gives 10,000,000 + 324,679 =
    /// 10,324,679.
    /// </summary>
    static void Add(SceneObject stage, float height, string name, int level, int frame, ZVMGuildSimpleData? guild)
    {
        var shown = AssetSource.Load<Layout>("kit", "PLAYER")!.Create(stage);
        shown.AnchoredPosition = new(0, height);
        shown
            .GetComponent<ZVCUIComUserSimpleInfo>()!
            .SetData(
                new ZVMCommonProfile
                {
                    nickname = name,
                    level = level,
                    friendCode = 10_000_000 + (level * 7919),
                    mainUnitId = ZVMUnitManager.GetUnitID("ZVM_UNIT_MAREN"),
                    frameId = frame,
                },
                guild
            );
    }
}
