namespace Veltrane.Client.Tests;

public class StageEntryTests
{
    [Fact]
    public void A_side_case_opens_once_for_its_information()
    {
        var user = new ZVMUserData { m_UserLevel = 5 };
        var stage = new ZVMStageTemplet { m_StageReqItemCount = 30, m_UnlockInfo = new(STAGE_UNLOCK_REQ_TYPE.SURT_PLAYER_LEVEL, 6) };
        var dungeon = new ZVMDungeonTempletBase { m_DungeonID = 9001 };
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_LOCKED_EPISODE, ZVMDungeonManager.CanVeltraneCaseUnlock(user, dungeon));
        dungeon.StageTemplet = stage;
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_LOCKED_EPISODE, ZVMDungeonManager.CanVeltraneCaseUnlock(user, dungeon));
        user.m_UserLevel = 6;
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_INSUFFICIENT_INFORMATION, ZVMDungeonManager.CanVeltraneCaseUnlock(user, dungeon));
        user.m_InventoryData.AddItemMisc(ZVMMain.IMI_INFORMATION, 30, 0);
        Assert.Equal(ZVM_ERROR_CODE.NEC_OK, ZVMDungeonManager.CanVeltraneCaseUnlock(user, dungeon));
        user.AddVeltraneCaseData(9001, unlocked: true);
        Assert.Equal(ZVM_ERROR_CODE.NEC_FAIL_VELTRANECASE_ALREADY_UNLOCKED, ZVMDungeonManager.CanVeltraneCaseUnlock(user, dungeon));
    }
}
