namespace Veltrane.Client;

/// <summary>A picture of an office party, and how the guests leave it.</summary>
public sealed class ZVCOfficePartyTemplet : IZVMTemplet
{
    public int IDX;
    public string IllustID = "";
    public int IllustRatio;
    public List<string> PartyEndAni = [];

    public int Key => IDX;

    public ZVMAssetName IllustName => ZVMAssetName.ParseBundleName(IllustID, IllustID);

    public static ZVCOfficePartyTemplet? Find(int id) => ZVMTempletContainer<ZVCOfficePartyTemplet>.Find(id);

    public static ZVCOfficePartyTemplet? GetRandomTemplet() =>
        ZVCTempletUtility.PickRatio(ZVMTempletContainer<ZVCOfficePartyTemplet>.Values, static party => party.IllustRatio);

    public static ZVCOfficePartyTemplet? LoadFromLUA(ZVMLua lua)
    {
        if (!ZVMContentsVersionManager.CheckContentsVersion(lua))
        {
            return null;
        }

        var row = new ZVCOfficePartyTemplet();
        var isComplete =
            lua.GetData("IDX", ref row.IDX)
            & lua.GetData("IllustID", ref row.IllustID)
            & lua.GetData("IllustRatio", ref row.IllustRatio)
            & lua.GetDataList("PartyEndAni", out row.PartyEndAni);
        return lua.Whole(isComplete, row);
    }
}
