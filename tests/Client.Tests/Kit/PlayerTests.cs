/*
 * Fills the player panel from the common kit with profiles and guild data and reads back its texts
 * and the visibility of its parts. The constructor enters a unit and two items in the static
 * templet tables, because a profile refers to its unit and frame by id only. Profile builds the
 * same player each time and varies only the frame. Dispose empties the tables before it closes the
 * stage.
 */
using ClientPacket.Common;
using Veltrane.Model;

namespace Veltrane.Client.Tests;

public sealed class PlayerTests : IDisposable
{
    const int Frame = 7;
    /// <summary>
    /// An item that exists but is registered without the selfie frame type, so it must not be
    /// accepted as a frame.
    /// </summary>
    const int NoFrame = 8;

    readonly UiStage stage = new();
    readonly ZVCUIComUserSimpleInfo player = AssetSource
        .Load<Layout>("kit", "PLAYER")!
        .Create(UiStage.Common)
        .GetComponent<ZVCUIComUserSimpleInfo>()!;

    public PlayerTests()
    {
        ZVMTempletContainer<ZVMUnitTempletBase>.SetForTest(1, new() { m_UnitID = 1 });
        ZVMTempletContainer<ZVMItemMiscTemplet>.SetForTest(
            Frame,
            new()
            {
                m_ItemMiscID = Frame,
                m_ItemMiscType = ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME,
                m_ItemMiscIconName = "GOLD",
            }
        );
        ZVMTempletContainer<ZVMItemMiscTemplet>.SetForTest(NoFrame, new() { m_ItemMiscID = NoFrame });
    }

    public void Dispose()
    {
        // The tables are static and would carry these entries into other tests.
        ZVMTempletContainer<ZVMUnitTempletBase>.Drop();
        ZVMTempletContainer<ZVMItemMiscTemplet>.Drop();
        stage.Dispose();
    }

    [Fact]
    public void A_player_is_shown_with_what_he_has()
    {
        player.SetData(Profile(Frame), new ZVMGuildSimpleData { guildUid = 3, guildName = "Owls" });
        Assert.Equal(
            ("Tess", "Lv. 12", "#123", "Owls"),
            (player.m_lbName!.Text, player.m_lbLevel!.Text, player.m_lbUID!.Text, player.m_lbGuildName!.Text)
        );
        Assert.True(player.m_objGuildName!.ActiveSelf && player.m_Slot!.m_imgBorder!.Object.ActiveSelf);

        // The same panel is filled again, so what the first call switched on has to be switched
        // off: frame 0 hides the border and a guild without data hides the guild name.
        player.SetData(Profile(0), new ZVMGuildSimpleData());
        Assert.False(player.m_objGuildName.ActiveSelf || player.m_Slot.m_imgBorder.Object.ActiveSelf);

        // Null empties the texts and hides the slot instead of leaving the former player in place.
        player.SetData(null, null);
        Assert.Equal(("", "", false), (player.m_lbName.Text, player.m_lbUID.Text, player.m_Slot.Object.ActiveSelf));
    }

    [Fact]
    public void A_press_tells_the_frame_and_no_other_item_becomes_one()
    {
        var pressed = -1;
        player.Init();
        player.m_Slot!.SetProfiledata(Profile(Frame), (_, frame) => pressed = frame);
        // Frame 7 comes with the profile, then item 8 is offered as a frame. The border goes off,
        // but the press still reports 7, the frame of the profile.
        player.m_Slot.SetProfileFrame(NoFrame);
        UiStage.Frame();
        UiStage.Click(player.m_Slot);

        Assert.Equal((Frame, false), (pressed, player.m_Slot.m_imgBorder!.Object.ActiveSelf));
    }

    static ZVMCommonProfile Profile(int frame) =>
        new()
        {
            nickname = "Tess",
            level = 12,
            friendCode = 123,
            mainUnitId = 1,
            frameId = frame,
        };
}
