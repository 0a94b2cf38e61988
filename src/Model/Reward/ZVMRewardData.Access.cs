/*
 * Opens the contents of a reward bundle for reading and lets some of them be replaced. The list
 * and set properties hand out the bundle's own collections, so adding to one of them changes the
 * bundle. The setters overwrite what was there, while methods such as Upsert and Add merge into
 * it.
 */
namespace Veltrane.Model;

public sealed partial class ZVMRewardData
{
    public int UserExp => userExp;

    public int BonusRatioOfUserExp => bonusRatioOfUserExp;

    public List<ZVMUnitData> UnitDataList => unitDataList;

    public List<ZVMOperator> OperatorList => operatorList;

    public List<ZVMItemMiscData> MiscItemDataList => miscItemDataList;

    public List<ZVMEquipItemData> EquipItemDataList => equipItemDataList;

    public List<ZVMRewardUnitExpData> UnitExpDataList => unitExpDataList;

    /// <summary>
    /// A set, so a skin that is granted twice is listed once.
    /// </summary>
    public HashSet<int> SkinIdList => skinIdList;

    public List<ZVMMoldItemData> MoldItemDataList => moldItemDataList;

    public List<ZVMCompanyBuffData> CompanyBuffDataList => companyBuffDataList;

    public HashSet<int> EmoticonList => emoticonList;

    public List<ZVMBingoTile> BingoTileList => bingoTileList;

    public List<ZVMInteriorData> Interiors => interiors;

    public List<MiscContractResult> ContractList => contractList;

    public int DailyMissionPoint => dailyMissionPoint;

    public int WeeklyMissionPoint => weeklyMissionPoint;

    /// <summary>
    /// Has no setter here; it grows through AddAchievePoint and the merging methods.
    /// </summary>
    public long AchievePoint => achievePoint;

    public void SetUnitData(List<ZVMUnitData> units) => unitDataList = units;

    public void SetOperatorList(List<ZVMOperator> operators) => operatorList = operators;

    /// <summary>
    /// Keeps the caller's list without copying it, so a later Upsert changes that list and the
    /// counts of its entries.
    /// </summary>
    public void SetMiscItemData(List<ZVMItemMiscData> items) => miscItemDataList = items;

    public void SetUserExp(int exp) => userExp = exp;

    public void SetBonusRatioOfUserExp(int bonusRatio) => bonusRatioOfUserExp = bonusRatio;

    public void SetDailyMissionPoint(int point) => dailyMissionPoint = point;

    public void SetWeeklyMissionPoint(int point) => weeklyMissionPoint = point;
}
