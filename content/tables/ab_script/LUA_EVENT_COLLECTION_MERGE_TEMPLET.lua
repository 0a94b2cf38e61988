-- So many trophies of one grade become one of the next. A recipe's id is the grade group that goes in.
local function recipe(grade, input, icon)
    return { CollectionMergeID = 1, MergeRecipeGroupID = input, MergeInputGrade = grade, MergeInputGradeGroupID = input, MergeInputValue = 3,
        MergeOutputGradeGroupID = input + 1, MergeOutputValue = 1,
        MergeOutputIconBundleName = "AB_INVEN_ICON_UNIT", MergeOutputIconAssetName = "INVEN_ICON_" .. icon }
end

EVENT_COLLECTION_MERGE_TEMPLET = {
    recipe("NUG_N", 100101, "CASE_FILE"),
    recipe("NUG_R", 100102, "FIELD_REPORT"),
    recipe("NUG_SR", 100103, "SEALED_ARCHIVE"),
    recipe("NUG_SSR", 100104, "FIRST_PAGE"),
}
