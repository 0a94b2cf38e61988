-- A row for each unit to collect; the first row of a group also describes the group.
local function unit(id, name, gradeGroup, ratio)
    return { EventCollectionGroupID = 1, OpenTag = "COLLECTION_EVENT", CollectionMergeID = 1, CollectionGradeGroupID = gradeGroup,
        CollectionGoodsID = id, CollectionGoodsStrID = "ZVM_UNIT_" .. name, CollectionGoodsType = "NUST_COUNTER",
        CollectionGoodsEffect = gradeGroup == 2, CollectionGoodsRatio = ratio }
end

EVENT_COLLECTION_TEMPLET = { unit(1007, "PIKE", 1, 50), unit(1008, "WREN", 1, 50), unit(1006, "SUNA", 2, 100) }
