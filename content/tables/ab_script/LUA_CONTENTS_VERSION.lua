ContentsVersion = "1.0.a"

-- The server hands these out. A contents tag decides which rows the tables have, an open tag which features are offered.
ContentsTag = { "GLOBAL", "OPERATOR", "LANGUAGE_ENG", "LANGUAGE_KOR", "VOICE_KOR" }
OpenTag = { "SHIP_LIMITBREAK", "SHIP_COMMANDMODULE", "EQUIP_POTENTIAL", "KILL_COUNT_EVENT",
    "EPISODE_TAB_DAILY", "EPISODE_TAB_SUPPLY", "EPISODE_TAB_SIDESTORY", "EPISODE_TAB_VELTRANECASE", "EPISODE_TAB_FIELD",
    "EPISODE_TAB_EVENT", "EPISODE_TAB_CHALLENGE",
    "PVP_REPLAY", "REPLAY_HIDE_NICKCNAME", "PVP_PRIVATE_OBSERVE_MODE" }
