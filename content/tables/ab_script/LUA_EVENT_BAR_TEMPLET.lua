local FESTIVAL_TOKEN, COFFEE, TONIC, NIGHTCAP, FOG_LAMP = 601, 1031, 611, 612, 613

local function cocktail(item, coffee, tonic, technique)
    return { m_EventID = 12, RewardItemID = item, ManufacturingTechnique = technique,
        MaterialID_1 = COFFEE, MaterialValue_1 = coffee, MaterialID_2 = TONIC, MaterialValue_2 = tonic,
        DeliveryLimitValue = 5, DeliveryValue = 2, DeliveryRewardItemID = FESTIVAL_TOKEN, DeliveryRewardValue = 40 }
end

EVENT_BAR_TEMPLET = {
    cocktail(NIGHTCAP, 2, 1, "stir"),
    cocktail(FOG_LAMP, 1, 2, "shake"),
}
