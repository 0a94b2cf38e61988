namespace Veltrane.Model;

/// <summary>One thing that the molds of a reward group can give.</summary>
public sealed class ZVCRandomMoldBoxTemplet : IZVMTemplet
{
    public int index;
    public int m_RewardGroupID;
    public ZVM_REWARD_TYPE m_reward_type;
    public int m_RewardID;

    public int Key => index;

    public static ZVCRandomMoldBoxTemplet? LoadFromLUA(ZVMLua cZVMLua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(cZVMLua))
        {
            return null;
        }

        var templet = new ZVCRandomMoldBoxTemplet();
        var complete =
            cZVMLua.GetData("IDX", ref templet.index)
            & cZVMLua.GetData("m_RewardGroupID", ref templet.m_RewardGroupID)
            & cZVMLua.GetData("m_RewardType", out templet.m_reward_type)
            & cZVMLua.GetData("m_RewardID", ref templet.m_RewardID);
        if (!complete)
        {
            Log.ErrorAndExit($"ZVCRandomMoldBoxTemplet 정보를 읽어오지 못하였습니다. index : {templet.index}");
        }

        templet.CheckValidation();
        return templet;
    }

    public void CheckValidation()
    {
        if (m_reward_type == ZVM_REWARD_TYPE.RT_EQUIP && ZVMItemManager.GetEquipTemplet(m_RewardID) is null)
        {
            Log.ErrorAndExit(
                $"[RandomMoldBox] 보상 정보가 존재하지 않음 m_RewardGroupID : {m_RewardGroupID}, m_reward_type : {m_reward_type}, m_RewardID : {m_RewardID}"
            );
        }
    }
}
