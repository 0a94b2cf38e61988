-- A row for each trophy to collect; the first row of a group also describes the group. Grade groups: 100101 is N, then R, SR, SSR, awakened.
local function trophy(id, name, gradeGroup, ratio)
    return { EventCollectionGroupID = 1, OpenTag = "COLLECTION_EVENT", CollectionMergeID = 1, CollectionGradeGroupID = gradeGroup,
        CollectionGoodsID = id, CollectionGoodsStrID = "ZVM_UNIT_" .. name, CollectionGoodsType = "NUST_TRAINER",
        CollectionGoodsEffect = gradeGroup > 100103, CollectionGoodsRatio = ratio }
end

EVENT_COLLECTION_TEMPLET = {
    trophy(1101, "MEMO", 100101, 50), trophy(1105, "RECEIPT", 100101, 50),
    trophy(1102, "CASE_FILE", 100102, 50), trophy(1106, "TELEGRAM", 100102, 50),
    trophy(1103, "FIELD_REPORT", 100103, 50), trophy(1107, "FLOOR_PLAN", 100103, 50),
    trophy(1104, "SEALED_ARCHIVE", 100104, 100),
    trophy(1108, "FIRST_PAGE", 100105, 100),
}
