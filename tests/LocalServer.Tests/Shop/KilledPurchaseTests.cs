using ClientPacket.Shop;

namespace Veltrane.LocalServer.Tests;

public class KilledPurchaseTests
{
    /// <summary>Each life ends with purchases under way. However many came through, the goods are those that were paid for.</summary>
    [Fact]
    public async Task A_killed_server_has_charged_and_delivered_or_neither()
    {
        var folder = Directory.CreateTempSubdirectory("veltrane").FullName;
        var purchase = new ZVMPacket_SHOP_FIX_SHOP_BUY_REQ { productID = 3003, productCount = 1 };
        const int Price = 60;
        const int Goods = 10_000;
        ZVMInventoryData first;
        using (var server = new RunningServer(folder))
        {
            using var client = await server.Join();
            await server.With("mara", static player => player.Grant(ZVM_REWARD_TYPE.RT_MISC, ZVMMain.IMI_QUARTZ, 100_000));
            first = await server.With("mara", static player => player.User.m_InventoryData);
        }

        var answered = 0;
        for (var life = 0; life < 4; life++)
        {
            using var server = new ServerProgram(folder);
            using var client = new TestClient(server.Port);
            var now = (await client.Join((await client.Login()).accessToken)).userData!.m_InventoryData;
            var paid = first.GetCountMiscItem(ZVMMain.IMI_QUARTZ) - now.GetCountMiscItem(ZVMMain.IMI_QUARTZ);
            var received = now.GetCountMiscItem(ZVMMain.IMI_CREDIT) - first.GetCountMiscItem(ZVMMain.IMI_CREDIT);
            Assert.Equal(paid * Goods, received * Price);
            Assert.True(paid >= answered * Price);

            Enumerable.Range(0, 20).ToList().ForEach(_ => client.Send(purchase));
            while (await client.Next() is not ZVMPacket_SHOP_FIX_SHOP_BUY_ACK { errorCode: ZVM_ERROR_CODE.NEC_OK }) { }

            answered++;
        }

        Directory.Delete(folder, recursive: true);
    }
}
