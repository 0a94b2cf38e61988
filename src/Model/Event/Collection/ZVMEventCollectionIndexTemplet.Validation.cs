/*
 * Checks one collection event against the tables it refers to: merge recipes, collected units,
 * contract and the dates of the other events. Validate looks up the recipes and the units, reports
 * a missing one, and compares the two only if both were found. All those tables must be loaded
 * before it runs, and so must the intervals, because ValidateDates reads them for this event and
 * for the others.
 */
namespace Veltrane.Model;

public sealed partial class ZVMEventCollectionIndexTemplet
{
    public void Validate()
    {
        var merge = ZVMEventCollectionMergeTemplet.Find(CollectionMergeId);
        var collection = ZVMEventCollectionTemplet.Find(EventCollectionGroupId);
        Require(CollectionMergeId >= 1, $"CollectionMergeId가 비정상 CollectionMergeId:{CollectionMergeId}");
        Require(
            merge is not null,
            $"CollectionMergeId를 키로 가진 ZVMEventCollectionMergeTemplet가 없음 CollectionMergeId:{CollectionMergeId}"
        );
        Require(EventCollectionGroupId >= 1, $"EventCollectionGroupId가 비정상 EventCollectionGroupId:{EventCollectionGroupId}");
        Require(
            collection is not null,
            $"EventCollectionGroupId를 키로 가진 ZVMEventCollectionTemplet가 없음 EventCollectionGroupId:{EventCollectionGroupId}"
        );
        // The recipes can be held against the units only when both lookups succeeded. The missing
        // one has its own message above.
        if (merge is not null && collection is not null)
        {
            ValidateRecipes(merge, collection);
        }

        ValidateDates();
        ZVMTempletError.Require(
            ContractTempletV2.Find(EventContractId) is not null,
            $"[ZVMEventCollectionTemplet:{Key}] 채용 템플릿 정보가 없음. EventContractId:{EventContractId}"
        );
    }

    void ValidateRecipes(ZVMEventCollectionMergeTemplet merge, ZVMEventCollectionTemplet collection)
    {
        foreach (var recipe in merge.RecipeTemplets)
        {
            var (input, output) = (recipe.MergeInputGradeGroupId, recipe.MergeOutputGradeGroupId);
            // Both ends of a recipe must exist in this event's collection: a recipe from grade
            // group 1 to grade group 2 needs at least one unit in each.
            Require(
                collection.HasGradeGroup(input) && collection.HasGradeGroup(output),
                $"collectionTemplet에 합성 재료/결과에 사용되는 gradeGroupId가 없음. collectionGroupId:{collection.Key} mergeId:{merge.Key} "
                    + $"mergeInputGroupId:{input} mergeOutputGroupId:{output}"
            );
        }
    }

    // Only one such event runs at a time. One may begin at the moment when another ends.
    void ValidateDates()
    {
        // Without dates of its own this event has nothing to compare. It is not reported here, but
        // by the loop of another event that does have dates.
        if (Intervaltemplet is not { } own)
        {
            return;
        }

        // Compares with the other events only. When each event is validated, an overlapping pair
        // is seen from both sides and reported twice.
        foreach (var other in Values.Where(row => row != this))
        {
            if (other.Intervaltemplet is not { } theirs)
            {
                ZVMTempletError.Add($"[[ZVMEventCollectionIndexTemplet:{other.Key}] intervaltemplet이 존재하지 않음.]");
            }
            else if (own.StartDate < theirs.EndDate && theirs.StartDate < own.EndDate)
            {
                // Two spans overlap when each starts before the other ends. The 1st to the 10th
                // overlaps the 5th to the 12th, but not the 10th to the 20th, because 10 < 10 is
                // false.
                ZVMTempletError.Add(
                    $"[ZVMEventCollectionTemplet:{Key}] 진행 일시가 중복되는 경우가 존재. eventId:{other.Key} eventStart:{theirs.StartDate:s} eventEnd:{theirs.EndDate:s}"
                );
            }
        }
    }

    void Require(bool holds, string message) => ZVMTempletError.Require(holds, $"[ZVMEventCollectionIndexTemplet:{Key}] {message}");
}
