-- Units that ask for a raise in the same way share their lines.
local function speech(unit, manner)
	return {
		m_UnitID = unit,
		m_NegoStanby = "SI_NEGOTIATE_" .. manner .. "_READY",
		m_NegoGreatSuccess = "SI_NEGOTIATE_" .. manner .. "_DELIGHTED",
		m_NegoSuccess = "SI_NEGOTIATE_" .. manner .. "_CONTENT",
	}
end

m_NegoSpeech = {
	speech(1001, "DRY"),
	speech(1003, "ROUGH"),
	speech(1004, "DRY"),
	speech(1005, "POLITE"),
	speech(1006, "BRIGHT"),
	speech(1007, "ROUGH"),
	speech(1008, "BRIGHT"),
	speech(1009, "POLITE"),
	speech(1010, "MACHINE"),
	speech(1011, "MACHINE"),
	speech(1012, "MACHINE"),
	speech(1013, "POLITE"),
	speech(1014, "DRY"),
	speech(1015, "ROUGH"),
	speech(1016, "BRIGHT"),
	speech(1017, "ROUGH"),
	speech(1018, "POLITE"),
	speech(1019, "ROUGH"),
	speech(1020, "MACHINE"),
	speech(1021, "BRIGHT"),
}
