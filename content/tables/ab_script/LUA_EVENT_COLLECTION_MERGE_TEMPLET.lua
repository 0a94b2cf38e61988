EVENT_COLLECTION_MERGE_TEMPLET = {
    { CollectionMergeID = 1, MergeRecipeGroupID = 1, MergeInputGrade = "NUG_SR", MergeInputGradeGroupID = 1, MergeInputValue = 4,
        MergeOutputGradeGroupID = 2, MergeOutputValue = 1, MergeOutputIconBundleName = "", MergeOutputIconAssetName = "" },
}
