namespace Veltrane.Model;

/// <summary>Everything that one action of the server granted. Counts are amounts gained, not totals.</summary>
public sealed partial class ZVMRewardData : ISerializable
{
    public int userExp;
    public int bonusRatioOfUserExp;
    public List<ZVMUnitData> unitDataList = [];
    public List<ZVMItemMiscData> miscItemDataList = [];
    public List<ZVMEquipItemData> equipItemDataList = [];
    public List<ZVMRewardUnitExpData> unitExpDataList = [];
    public HashSet<int> skinIdList = [];
    public List<ZVMMoldItemData> moldItemDataList = [];
    public List<ZVMCompanyBuffData> companyBuffDataList = [];
    public HashSet<int> emoticonList = [];
    public int dailyMissionPoint;
    public int weeklyMissionPoint;
    public List<ZVMBingoTile> bingoTileList = [];
    public long achievePoint;
    public List<ZVMOperator> operatorList = [];
    public List<MiscContractResult> contractList = [];
    public List<ZVMInteriorData> interiors = [];

    /// <summary>Not sent with the rest: the few replies that can bring such a reward have a field of their own for it.</summary>
    [NotWired]
    public ZVMAdditionalReward Additional { get; private set; } = new();

    public void Serialize(IPacketStream stream)
    {
        stream.PutOrGet(ref userExp);
        stream.PutOrGet(ref bonusRatioOfUserExp);
        stream.PutOrGet(ref unitDataList);
        stream.PutOrGet(ref miscItemDataList);
        stream.PutOrGet(ref equipItemDataList);
        stream.PutOrGet(ref unitExpDataList);
        stream.PutOrGet(ref skinIdList);
        stream.PutOrGet(ref moldItemDataList);

        // The list travels twice in a row; reading replaces it, so the second copy is what remains.
        stream.PutOrGet(ref companyBuffDataList);
        stream.PutOrGet(ref companyBuffDataList);

        stream.PutOrGet(ref emoticonList);
        stream.PutOrGet(ref dailyMissionPoint);
        stream.PutOrGet(ref weeklyMissionPoint);
        stream.PutOrGet(ref bingoTileList);
        stream.PutOrGet(ref achievePoint);
        stream.PutOrGet(ref operatorList);
        stream.PutOrGet(ref contractList);
        stream.PutOrGet(ref interiors);
    }
}
