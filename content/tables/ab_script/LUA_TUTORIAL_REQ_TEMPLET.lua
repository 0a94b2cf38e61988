-- Where each tutorial is offered. Of those that are due at one point, the first plays. The events are in LUA_GAME_EVENT_TEMPLET.
m_TutorialReqTable = {}

local FRONT_DOOR, FIRST_JOB, SECOND_JOB, THIRD_JOB = "ZVM_DUNGEON_PROLOGUE_HOME", "ZVM_DUNGEON_LAST_TRAM", "ZVM_DUNGEON_WET_STREETS", "ZVM_DUNGEON_ROOF_BIRDS"

-- Places are { point, event }. They offer the step from when the one before it is done, and the dungeon, if any, is won.
local function offer(step, after, dungeon, places)
    for _, place in ipairs(places) do
        table.insert(m_TutorialReqTable, { EventID = place[2], Step = step, EventPoint = place[1], Req = after and "EventClear",
            ReqValue = after, Req2 = dungeon and "DungeonClear", Req2Value = dungeon })
    end
end

offer("NicknameChange", nil, FRONT_DOOR, { { "Episode", 999 }, { "Lobby", 9991 } })
offer("NicknameChange", nil, nil, { { "Lobby", 9992 }, { "Operation", 9993 }, { "Episode", 9994 } })
offer("LobbyInfo", "NicknameChange", nil, { { "Lobby", 810 } })
offer("MainstreamGuide", "LobbyInfo", nil, { { "Lobby", 1001 }, { "Operation", 1002 }, { "Episode", 1003 }, { "TeamSetting", 100 } })
offer("NextMission", "MainstreamGuide", FIRST_JOB, { { "Episode", 105 } })
offer("Contract", "MainstreamGuide", FIRST_JOB, { { "Lobby", 1801 }, { "Contract", 180 } })
offer("NextMission", "MainstreamGuide", nil, { { "Lobby", 1051 }, { "Operation", 1052 }, { "Episode", 1053 } })
offer("NewbieContract", "MainstreamGuide", nil, { { "ContractSelection", 850 } })

-- From here on a job lies between two lessons, and each teaches what the next job asks for.
offer("DeckSetup", "Contract", SECOND_JOB, { { "Episode", 1302 }, { "Lobby", 1301 } })
table.insert(m_TutorialReqTable, { EventID = 130, Step = "DeckSetup", EventPoint = "Team", Req = "DungeonClear", ReqValue = SECOND_JOB,
    Req2 = "DeckUnits", Req2Value = "0,1007,-1004" }) -- with Pike and without Ilse
offer("DeckSetup", "Contract", SECOND_JOB, { { "Team", 1303 } })
offer("TutorialNextStep1", "Contract", nil, { { "Lobby", 3801 }, { "Operation", 3802 }, { "Episode", 380 } })
offer("Achieventment", "DeckSetup", nil, { { "Lobby", 1201 }, { "Achieventment", 120 } })
offer("HRNegotiate", "Achieventment", THIRD_JOB, { { "Episode", 2703 }, { "Lobby", 2701 }, { "UnitInfo", 2702 }, { "UnitNegotiate", 270 } })

-- The first visit to each mode. The world map offers its list of raids and the squads for them only to whoever has had the lesson about raids.
offer("Daily", nil, nil, { { "DailyEpisode", 340 } })
offer("OfficeDormitory", nil, nil, { { "OfficeMiniMap", 780 } })
offer("OfficeRoom", nil, nil, { { "OfficeRoom", 790 } })
offer("WorldMap", nil, nil, { { "WorldMap", 290 } })
offer("RaidEvent", nil, nil, { { "RaidWarning", 510 }, { "RaidReady", 5101 } })
offer("Gauntlet", nil, nil, { { "Gauntlet", 300 } })
offer("GauntletAsync", nil, nil, { { "GauntletLobby", 305 } })
offer("GauntletLeague", nil, nil, { { "GauntletLobbyLeague", 308 } })
offer("DiveEvent", nil, nil, { { "DiveReady", 500 } })
offer("ShadowPalace", nil, nil, { { "ShadowPalace", 550 } })
offer("Consortium2", nil, nil, { { "ConsortiumDungeon", 580 } })
offer("FierceLobby", nil, nil, { { "FierceLobby", 600 } })
offer("DimensionTrim", nil, nil, { { "TrimEntry", 660 } })
offer("WarfarePlay", nil, nil, { { "Warfare", 110 } })
offer("WarfareSupply", "WarfarePlay", nil, { { "WarfareStart", 360 } })

-- When a city has grown for the first time.
table.insert(m_TutorialReqTable, { EventID = 560, Step = "WorldmapBuilding", EventPoint = "WorldMap", Req = "WorldMapCityLevel", ReqValue = "2" })

-- The first visit to each room of the headquarters, and to what stands in it. A unit's file has the laboratory's tools, too.
offer("OfficeFactory", nil, nil, { { "OfficeFactory", 760 } })
offer("FactoryCraft", nil, nil, { { "FactoryCraft", 310 } })
offer("FactoryEnchant", nil, nil, { { "FactoryEnchant", 320 } })
offer("FactoryTuning", nil, nil, { { "FactoryTuning", 520 } })
offer("FactoryHiddenOption", nil, nil, { { "FactoryHiddenOption", 325 } })
offer("FactoryUpgrade", nil, nil, { { "FactoryUpgrade", 315 } })
offer("OfficeShipyard", nil, nil, { { "OfficeHangar", 770 } })
offer("HangerBuild", nil, nil, { { "HangerBuild", 200 } })
offer("HangerShipyard", nil, nil, { { "ShipOverhaul", 210 } })
offer("ShipLimitBreak", nil, nil, { { "ShipLimitBreak", 860 } })
offer("ShipModule", nil, nil, { { "ShipModule", 865 } })
offer("OfficeLab", nil, nil, { { "OfficeLab", 750 } })
offer("LabSkill", nil, nil, { { "UnitSkillTraining", 250 } })
offer("LabLimitBreak", nil, nil, { { "UnitLimitBreak", 260 }, { "LabLimitBreak", 2601 } })
offer("OfficeRearm", nil, nil, { { "Rearm", 650 } })
offer("OfficeExtract", nil, nil, { { "Extract", 655 } })
offer("OfficePersonnal", nil, nil, { { "Scout", 730 } })
offer("OperatorInfo", nil, nil, { { "OperatorList", 640 } })
offer("OperatorEnhance", nil, nil, { { "OperatorEnhance", 645 } })
offer("Shop", nil, nil, { { "Shop", 530 } })

offer("DeckSetupUnit", nil, "ZVM_DUNGEON_TOLL_BRIDGE", { { "UnitInfo", 150 } })
offer("Consortium1", nil, nil, { { "ConsortiumMain", 570 } })
