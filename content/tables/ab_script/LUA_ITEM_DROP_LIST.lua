ItemDropList = {
	{ ItemID = 1, DropContent = "WorldMapMission", ID = 0 },
	{ ItemID = 1, DropContent = "UnitDismiss", ID = 0 },
	{ ItemID = 2, DropContent = "WorldMapMission", ID = 0 },
}
