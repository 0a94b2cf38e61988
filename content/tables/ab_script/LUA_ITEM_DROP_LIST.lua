-- Where items can be had, besides stages, the shop, moulds and dismissed units: the client finds those in their own tables.
ItemDropList = {
	{ ItemID = 1, DropContent = "WorldMapMission", ID = 0 },
	{ ItemID = 2, DropContent = "WorldMapMission", ID = 0 },
	{ ItemID = 1013, DropContent = "Trim", ID = 1 },
	{ ItemID = 20, DropContent = "Shadow", ID = 1001 },
	{ ItemID = 20, DropContent = "Shadow", ID = 1002 },
	{ ItemID = 20, DropContent = "Shadow", ID = 1003 },
}
