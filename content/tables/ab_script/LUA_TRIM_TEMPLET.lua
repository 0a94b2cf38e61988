TRIM_TEMPLET = {}

for trim, place in ipairs {
    { "town_hall", "#5A2446" },
    { "drowned_line", "#14507A" },
    { "waltz_hall", "#4A3A90" },
} do
    TRIM_TEMPLET[trim] = {
        TrimID = trim, TrimDungeonID_1 = 10 * trim + 1, TrimDungeonID_2 = 10 * trim + 2, TrimDungeonID_3 = 10 * trim + 3,
        TrimGroupName = "SI_TRIM_" .. trim .. "_NAME", TrimGroupDesc = "SI_TRIM_" .. trim .. "_DESC",
        TrimGroupBGPrefab = "AB_UI_ZVM_UI_CUTSCEN_BG_" .. place[1]:upper() .. "@AB_UI_ZVM_UI_CUTSCEN_BG_" .. place[1]:upper(), TrimBGColor = place[2],
    }
end
