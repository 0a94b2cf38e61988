-- Game-wide numbers. Percentages are whole percents unless a value is below 1; times are in the unit their name gives.

m_SystemData = {
    m_fConstEvade = 1000,
    m_fConstHit = 1000,
    m_fConstCritical = 2000,
    m_fConstDef = 1000,
    m_fConstEvadeDamage = 0.75,
    m_fLONG_RANGE = 800,
    m_fPercentPerBanLevel = 0.2,
    m_fMaxPercentPerBanLevel = 0.8,
    m_fPercentPerUpLevel = 0.1,
    m_fMaxPercentPerUpLevel = 0.2,
    m_fDEFENDER_PROTECT_RATE = 0.05,
    m_fDEFENDER_PROTECT_RATE_MAX = 0.5,
    ROLE_TYPE_BONUS_FACTOR = 0.3,
    ROLE_TYPE_REDUCE_FACTOR = 0.3,
}

UNIT_ENHANCE_DATA = {
    ENHANCE_CREDIT_COST_PER_UNIT = 300,
    ENHANCE_CREDIT_COST_FACTOR = 0.05,
    ENHANCE_EXP_BONUS_FACTOR = 0.05,
}

-- In quartz. Whoever comes back has full supplies: that must not be cheaper than a resupply.
Warfare = { RecoverCost = 30 }

Dive = {
    ArtifactReturnItemId = 1,
    -- DiveStorm is the jump to the boss; the factors count for each column left out. The item here is only what the
    -- screen shows: the price is taken in the item that the dive itself costs.
    DiveStormCostMiscId = 3,
    DiveStormCostMultiply = 2,
    DiveStormRewardMiscId = 1,
    DiveStormRewardMultiply = 2000,
}

Negotiation = {
    MaxMaterialUsageLimit = 100,
    Materials = {
        { ItemId = 1031, Exp = 200, Loyalty = 20, Credit = 500 },
        { ItemId = 1032, Exp = 1000, Loyalty = 60, Credit = 2500 },
        { ItemId = 1033, Exp = 5000, Loyalty = 150, Credit = 12500 },
    },
    Selections = {
        Passion = { CreditDecreasePercent = 30 },
        Normal = { ResultSuccessPercent = 15 },
        Bonus = { CreditIncreasePercent = 30, LoyaltyIncreasePercent = 20, ResultSuccessPercent = 35 },
    },
    ResultOptions = { SuccessAdditionalExpPercent = 50, PermanentDealExpBonusPercent = 20 },
}

Guild = {
    Creation = { UserMinLevel = 10, ReqMiscItems = { { ItemId = 1, ItemCount = 100000 } } },
    ClosingDelayHour = 24,
    AttendanceExp = 10,
    ExitPenaltyHour = 24,
    MaxJoinRequestCount = 5,
    MaxInviteCount = 20,
    MaxStaffCount = 5,
    DailyDonationCount = 3,
    WelfarePointBuyAmount = 10,
    WelfarePointBuyLimit = 10000,
    WelfarePointPrice = 5,
    ChatComplainCountToBlock = 10,
    ChatAutoBlockHour = 24,
    MasterMigration = { ReceiverPrecondition_LoginDays = 7, AutoMigrationDuration_LoginDays = 14 },
    NotifyMailText = {
        PromotionTitle = "SI_MAIL_GUILD_PROMOTION_TITLE",
        PromotionMessage = "SI_MAIL_GUILD_PROMOTION_DESC",
        DemotionTitle = "SI_MAIL_GUILD_DEMOTION_TITLE",
        DemotionMessage = "SI_MAIL_GUILD_DEMOTION_DESC",
        MasterMigrationTitle = "SI_MAIL_GUILD_MASTER_TITLE",
        MasterMigrationMessage = "SI_MAIL_GUILD_MASTER_DESC",
        BanTitle = "SI_MAIL_GUILD_BAN_TITLE",
        BanMessage = "SI_MAIL_GUILD_BAN_DESC",
        AutoMigrationNewMasterTitle = "SI_MAIL_GUILD_NEW_MASTER_TITLE",
        AutoMigrationNewMasterMessage = "SI_MAIL_GUILD_NEW_MASTER_DESC",
        AutoMigrationOldMasterTitle = "SI_MAIL_GUILD_OLD_MASTER_TITLE",
        AutoMigrationOldMasterMessage = "SI_MAIL_GUILD_OLD_MASTER_DESC",
    },
    NotifyChatText = {
        MessageJoin = "SI_GUILD_CHAT_JOIN",
        MessageExit = "SI_GUILD_CHAT_EXIT",
        MessageBan = "SI_GUILD_CHAT_BAN",
        MessagePromotion = "SI_GUILD_CHAT_PROMOTION",
        MessageLevelUp = "SI_GUILD_CHAT_LEVEL_UP",
        MessageMasterMigration = "SI_GUILD_CHAT_MASTER",
    },
    FirstJoinReward = {
        MiscItemId = 101,
        MiscItemCount = 100,
        PostTitle = "SI_MAIL_GUILD_FIRST_JOIN_TITLE",
        PostContent = "SI_MAIL_GUILD_FIRST_JOIN_DESC",
        PostExpireDay = 7,
    },
}

REWARD_MULTIPLY = {
    General = { MiscItemId = 3, MiscItemCount = 0 },
    ShadowPalace = { MiscItemId = 19, MiscItemCount = 0 },
}

SUBSCRIPTION_DATA = { BUY_CRITERIA_DATE = 3 }

MENTORING_DATA = {
    MENTEE_ADD_LIMIT_LEVEL = 1,
    MENTOR_ADD_LIMIT_LEVEL = 25,
    MENTEE_INVITE_LIMIT_COUNT = 20,
    MENTEE_DELETION_AFTER_DAYS = 3,
    MENTEE_LIMIT_BELONG_COUNT = 30,
    MENTORING_SEASON_INIT_MINUTES = 10,
    INVITATION_EXPIRE_DAYS = 7,
    MENTORING_ADD_LIMIT_ACTIVE_DAYS = 3,
}

FIERCE_DATA = {
    MAX_BOSS_RANKING_COUNT = 50,
    MAX_TOTAL_RANKING_COUNT = 100,
    RANKING_INTERVAL_MINUTES = 10,
    PROFILE_INTERVAL_MINUTES = 30,
}

Operater = {
    OPERATOR_SKILL_STOP_TIME = 1.0,
    OPERATOR_SKILL_DELAY_START_TIME = 1.0,
    MaterialUnit = {
        { m_ZVM_UNIT_GRADE = "NUG_N", LevelUpSuccessRatePercent = 20, TransportSuccessRatePercent = 10 },
        { m_ZVM_UNIT_GRADE = "NUG_R", LevelUpSuccessRatePercent = 40, TransportSuccessRatePercent = 25 },
        { m_ZVM_UNIT_GRADE = "NUG_SR", LevelUpSuccessRatePercent = 70, TransportSuccessRatePercent = 50 },
        { m_ZVM_UNIT_GRADE = "NUG_SSR", LevelUpSuccessRatePercent = 100, TransportSuccessRatePercent = 100 },
    },
    HostUnit = {
        { m_ZVM_UNIT_GRADE = "NUG_N", ItemId = 1, ItemCount = 5000 },
        { m_ZVM_UNIT_GRADE = "NUG_R", ItemId = 1, ItemCount = 10000 },
        { m_ZVM_UNIT_GRADE = "NUG_SR", ItemId = 1, ItemCount = 20000 },
        { m_ZVM_UNIT_GRADE = "NUG_SSR", ItemId = 1, ItemCount = 40000 },
    },
    Negotiation = {
        MaxMaterialUsageLimit = 200,
        Materials = {
            { ItemId = 1031, Exp = 200, Credit = 500 },
            { ItemId = 1032, Exp = 1000, Credit = 2500 },
            { ItemId = 1033, Exp = 5000, Credit = 12500 },
        },
    },
    Const = { MaximumLevel = 100 },
}

GUILD_DUNGEON = {
    SESSION_REWARD_LIMIT = { { ITEM_ID = 1, ITEM_LIMIT_VALUE = 1000000 } },
    BASIC_CONST = {
        ARENA_TICKET_BUY_COUNT = 1,
        ARENA_PLAY_COUNT_BASIC = 3,
        BOSS_PLAY_COUNT_BASIC = 1,
        ARTIFACT_FULIFICATION_COUNT = 10,
        TICKET_COST = 50,
    },
}

EVENT_PASS_DATA = { FREE_MISSION_REROLL_COUNT = 3, PAY_MISSION_REROLL_COUNT = 5 }

EQUIP_PRESET = {
    EQUIP_PRESET_BASIC_COUNT = 20,
    EQUIP_PRESET_MAX_COUNT = 100,
    EQUIP_PRESET_EXPAND_COST_ITEM_ID = 101,
    EQUIP_PRESET_EXPAND_COST_VALUE = 50,
    EQUIP_PRESET_NAME_MAX_LENGTH = 15,
}

SHOP = { FeaturedListExhibitCount = 8, FeaturedListTotalPaymentThreshold = 119000 }

Zeroduze_Recharge = { Recharge_Time = 600 }

EVENT_RACE = { RACE_PLAY_COUNT = 3 }

Skip = { MiscItemId = 3, MiscItemCount = 0 }

EXTRACT_BONUS = {
    MaxExtractUnitSelect = 5,
    ExtractBonusRatePercent_Awaken = 80,
    ExtractBonusRatePercent_SSR = 20,
    ExtractBonusRatePercent_SR = 5,
}

-- Read only while the open tag EQUIP_IMPRINT is open.
IMPRINT_STAT = {
    IEP_WEAPON_MAIN_OPTION_MAIN_STAT = 1.5,
    IEP_WEAPON_MAIN_OPTION_SUB_STAT = 1.2,
    IEP_DEFENCE_MAIN_OPTION_MAIN_STAT = 1.5,
    IEP_DEFENCE_MAIN_OPTION_SUB_STAT = 1.2,
    IEP_ACC_MAIN_OPTION_MAIN_STAT = 1.5,
    IEP_ACC_MAIN_OPTION_SUB_STAT = 1.2,
    IEP_IMPRINT_COST_ITEM_ID = 1,
    IEP_IMPRINT_COST_ITEM_COUNT = 300000,
    IEP_RE_IMPRINT_COST_ITEM_ID = 1,
    IEP_RE_IMPRINT_COST_ITEM_COUNT = 500000,
}

Office = {
    OfficeDefaultBackground = 210001,
    OfficeDefaultWall = 210002,
    OfficeDefaultFloor = 210003,
    OfficeNamingLimit = 12,
    OfficeHostNameCard = { ItemId = 8, ItemValue = 10, DayLimit = 20 },
    OfficeInteraction = {
        ActInteriorRatePercent = 20,
        ActInteriorCoolTime = 18,
        ActUnitRatePercent = 18,
        ActUnitCoolTime = 20,
        ActSoloUnitRatePercent = 10,
        ActSoloUnitCoolTime = 16,
        RoomEnterActRatePercent = 50,
    },
    OfficeUserPreset = { FREE_PRESET = 3, MAX_PRESET = 20, PRESET_PRICE_QUARTZ = 50 },
    OfficeParty = { UseResourceId = 1050, MaxCount = 5 },
}

ITEM_CONVERT = {
    NotifyMailText = {
        ConvertTitle = "SI_MAIL_ITEM_CONVERT_TITLE",
        ConvertMessage = "SI_MAIL_ITEM_CONVERT_DESC",
        DeleteTitle = "SI_MAIL_ITEM_DELETE_TITLE",
        DeleteMessage = "SI_MAIL_ITEM_DELETE_DESC",
    },
}

ITEM_DROP_INFO_MAX_COUNT = {
    SHOP_CASH_TEMPLET = 10,
    -- They all lead to the same map.
    WORLDMAP_MISSION_TEMPLET = 4,
    RAID_TEMPLET = 4,
    SHADOW_PALACE = 10,
    DIVE_TEMPLET = 10,
    FIERCE_POINT_REWARD = 10,
    RANDOM_MOLD_BOX = 10,
    UNIT_DISMISS = 10,
    UNIT_EXTRACT = 10,
    TRIM_DUNGEON = 10,
}

ITEM_DROP_INFO_EPISODE_MAX_COUNT = {
    EC_MAINSTREAM = 10,
    EC_SUPPLY = 10,
    EC_DAILY = 10,
    EC_SIDESTORY = 10,
    EC_CHALLENGE = 10,
    EC_VELTRANECASE = 10,
    EC_FIELD = 10,
    EC_EVENT = 10,
}

Dungeon = { PaybackRatio = 0.5 }

-- The places that an advertisement brings, once for each kind.
INVENTORY_AD_EXPAND = {
    INVENTORY_UNIT_EXPAND_COUNT = 5,
    INVENTORY_EQUIP_EXPAND_COUNT = 5,
    INVENTORY_SHIP_EXPAND_COUNT = 1,
    INVENTORY_OPERATOR_EXPAND_COUNT = 5,
}

GAME = {
    VALID_LAND_PVE = { 0.4, 0.6, 0.8 },
    VALID_LAND_PVP = { 0.4, 0.6, 0.8 },
    PVE_SUMMON_MIN_POS = 0,
    PVP_SUMMON_MIN_POS = 250,
}

SHIP_LIMITBREAK = { ShipLimitBreakItemCount = 3, ModuleReqItemCount = 4 }

RECALL = { RECALL_REWARD_UNIT_PIECE_TO_POINT = 16.67 }
