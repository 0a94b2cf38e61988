/*
 * Holds one merge recipe: how many units of an input grade group go in and how many of an output
 * group come out. The constructor reads the columns, Join turns the grade name into its enum
 * value, and Validate checks the amounts. ZVMEventCollectionMergeTemplet calls both and passes its
 * own key, which the recipe does not store and needs only for its messages.
 */
namespace Veltrane.Model;

/// <summary>So many collected units of one grade group become so many of another.</summary>
public sealed class ZVMEventCollectionMergeRecipeTemplet(ZVMLua lua) : IComparable<ZVMEventCollectionMergeRecipeTemplet>
{
    /// <summary>
    /// Stays text until Join, where a wrong name can be reported together with the merge id.
    /// </summary>
    readonly string? mergeInputGrade = lua.GetString("MergeInputGrade");

    public int MergeRecipeGroupId { get; } = lua.GetInt32("MergeRecipeGroupID");
    /// <summary>
    /// Has the enum's default value until Join has run.
    /// </summary>
    public ZVM_UNIT_GRADE MergeInputUnitGrade { get; private set; }
    public int MergeInputGradeGroupId { get; } = lua.GetInt32("MergeInputGradeGroupID");
    public int MergeInputValue { get; } = lua.GetInt32("MergeInputValue");
    public int MergeOutputGradeGroupId { get; } = lua.GetInt32("MergeOutputGradeGroupID");
    public int MergeOutputValue { get; } = lua.GetInt32("MergeOutputValue");
    public string? MergeOutputBundleName { get; } = lua.GetString("MergeOutputIconBundleName");
    public string? MergeOutputAssetName { get; } = lua.GetString("MergeOutputIconAssetName");

    public void Join(int mergeId)
    {
        Require(
            Enum.TryParse(mergeInputGrade, out ZVM_UNIT_GRADE grade),
            mergeId,
            $"소비 등급의 대상이 올바르지 않음. mergeInputGrade:{mergeInputGrade}"
        );
        MergeInputUnitGrade = grade;
    }

    public void Validate(int mergeId)
    {
        Require(MergeInputValue >= 1, mergeId, $"MergeInputValue에 올바르지 않은 값이 입력됨. mergeInputValue:{MergeInputValue}");
        Require(MergeOutputValue >= 1, mergeId, $"MergeOutputValue에 올바르지 않은 값이 입력됨. mergeOutputValue:{MergeOutputValue}");
    }

    /// <summary>
    /// Orders by input group alone, so two recipes with the same input compare as equal even if
    /// their outputs differ. A null sorts first.
    /// </summary>
    public int CompareTo(ZVMEventCollectionMergeRecipeTemplet? other) =>
        other is null ? 1 : MergeInputGradeGroupId.CompareTo(other.MergeInputGradeGroupId);

    void Require(bool holds, int mergeId, string message) =>
        ZVMTempletError.Require(holds, $"[ZVMEventCollectionMergeTemplet:{mergeId}:{MergeRecipeGroupId}] {message}");
}
