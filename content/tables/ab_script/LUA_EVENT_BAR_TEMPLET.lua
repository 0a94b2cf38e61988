local FESTIVAL_TOKEN, COFFEE = 601, 1031
local TONIC, RUM, ANISE, CREAM, GIN, OLIVES, LEMON, ROSE, ICE = 611, 621, 622, 623, 624, 625, 626, 627, 628

-- The guests ask for them in this order, from Sunday on.
local function cocktail(item, technique, first, second)
    return { m_EventID = 12, RewardItemID = item, ManufacturingTechnique = technique,
        MaterialID_1 = first, MaterialValue_1 = 1, MaterialID_2 = second, MaterialValue_2 = 1,
        DeliveryLimitValue = 3, DeliveryValue = 2, DeliveryRewardItemID = FESTIVAL_TOKEN, DeliveryRewardValue = 40 }
end

EVENT_BAR_TEMPLET = {
    cocktail(612, "stir", RUM, ANISE), -- Nightcap
    cocktail(613, "shake", TONIC, CREAM), -- Fog Lamp
    cocktail(614, "stir", GIN, OLIVES), -- Last Tram
    cocktail(615, "shake", GIN, LEMON), -- Pier Nine
    cocktail(616, "shake", ROSE, ICE), -- Rosy Dawn
    cocktail(617, "stir", COFFEE, RUM), -- Closing Time
}
