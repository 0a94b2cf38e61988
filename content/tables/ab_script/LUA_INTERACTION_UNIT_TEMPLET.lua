INTERACTION_UNIT_TEMPLET = {
    { UnitActID = 1, UnitActStrID = "LOOK_AROUND", UnitType1 = "Group", UnitID1 = { "ALL" } },
    { UnitActID = 2, UnitActStrID = "CHEER", UnitType1 = "Unit", UnitID1 = { "1006" }, UnitActStrID2 = "CHEER", UnitType2 = "Unit", UnitID2 = { "1008" },
        AlignUnit = true, ActRange = 300 },
}
