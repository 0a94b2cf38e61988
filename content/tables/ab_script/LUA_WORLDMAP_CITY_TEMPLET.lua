local function city(id, name, kind)
    local key = "SI_CITY_" .. name
    return {
        m_CityID = id, m_CityStrID = "CITY_" .. name, m_CityType = kind, m_MaxLevel = 10,
        m_CityName = key, m_CityNameEng = key .. "_LATIN", m_Title = key .. "_TITLE", m_Description = key .. "_DESC",
    }
end

m_WorldmapCityTemplet = {
    city(1, "SALTMOUTH", "CT_RELAY"),
    city(2, "COLDHEARTH", "CT_MINING"),
    city(3, "WATCHFORD", "CT_DEFENCE"),
    city(4, "GLASSWICK", "CT_MINING"),
    city(5, "FAIRWHEEL", "CT_RELAY"),
    city(6, "MILLRACE", "CT_DEFENCE"),
}
