namespace Veltrane.LocalServer.Tests;

public class GrantsTests
{
    [Fact]
    public void An_overfull_room_refuses_only_what_would_go_there()
    {
        var user = new ZVMUserData();
        user.m_ArmyData.m_MaxUnitCount = -1;
        Assert.True(Grants.HasRoom(user, [Grants.Of(ZVM_REWARD_TYPE.RT_MISC, 1, 100), Grants.Of(ZVM_REWARD_TYPE.RT_SHIP, 1, 1)]));
        Assert.False(Grants.HasRoom(user, [Grants.Of(ZVM_REWARD_TYPE.RT_UNIT, 1, 1)]));
    }
}
