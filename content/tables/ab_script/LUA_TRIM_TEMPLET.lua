TRIM_TEMPLET = {
    { TrimID = 1, TrimDungeonID_1 = 11, TrimDungeonID_2 = 12, TrimDungeonID_3 = 13,
        TrimGroupName = "SI_TRIM_1_NAME", TrimGroupDesc = "SI_TRIM_1_DESC", TrimBGColor = "#1C2639" },
}
