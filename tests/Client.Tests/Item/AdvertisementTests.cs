/*
 * Feeds the lobby handler an answer about more ship berths and reads the limit from the user's
 * army.
 */
namespace Veltrane.Client.Tests;

public sealed class AdvertisementTests : IDisposable
{
    readonly ShellStage stage = new();

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(ZVM_ERROR_CODE.NEC_OK, 11)]
    [InlineData(ZVM_ERROR_CODE.NEC_FAIL_SHIP_FULL, 10)]
    public void The_room_that_an_advertisement_brings_counts_unless_the_server_refuses(ZVM_ERROR_CODE answer, int berths)
    {
        var user = new ZVMUserData();
        user.m_ArmyData.m_MaxShipCount = 10;
        // The handler works on the manager's user, so the stage is run to the login scene and
        // given this one before the answer arrives.
        stage.UntilScen(ZVM_SCEN_ID.NSI_LOGIN);
        stage.Manager.SetMyUserData(user);

        ZVCPacketHandlersLobby.OnRecv(
            new ClientPacket.Event.ZVMPacket_AD_INVENTORY_EXPAND_ACK
            {
                errorCode = answer,
                inventoryExpandType = ZVM_INVENTORY_EXPAND_TYPE.NIET_SHIP,
                expandedCount = 11,
            }
        );

        // The expandedCount is the new total: 11 replaces 10 and is not added to it. A refusal
        // leaves 10 although the packet also carries 11.
        Assert.Equal(berths, user.m_ArmyData.m_MaxShipCount);
    }
}
