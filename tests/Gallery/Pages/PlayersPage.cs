using ClientPacket.Common;

namespace Veltrane.Gallery;

/// <summary>Players in short, as others see them: with frame and guild, with a frame, with neither.</summary>
sealed class PlayersPage : GalleryPage
{
    public override string Name => "PLAYERS";

    public override void Show(SceneObject stage)
    {
        AddRows();
        Add(stage, 200, "Tess Vanterpool", 41, 3002, new ZVMGuildSimpleData { guildUid = 7, guildName = "The Long Way Home" });
        Add(stage, 0, "Marlow", 12, 3001, null);
        Add(stage, -200, "Company 1882", 1, 0, null);
    }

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
                    mainUnitId = 1,
                    frameId = frame,
                },
                guild
            );
    }

    static void AddRows()
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.SetForTest(1, new() { m_UnitID = 1, m_InvenIconName = "INVEN_ICON_MAREN" });
        foreach (var (id, name) in new[] { (3001, "LAMPLIGHT"), (3002, "NIGHT_SHIFT") })
        {
            ZVMTempletContainer<ZVMItemMiscTemplet>.SetForTest(
                id,
                new()
                {
                    m_ItemMiscID = id,
                    m_ItemMiscIconName = "ICON_ITEM_MISC_FRAME_" + name,
                    m_ItemMiscType = ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME,
                }
            );
        }
    }
}
